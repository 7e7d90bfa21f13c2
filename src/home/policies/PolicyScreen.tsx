/*
 * Lists the policies as rows to press, in the order of policyRows. The screen knows nothing of
 * where a row leads: it translates the row's title, hands the event name to Touchable and, on a
 * press, calls the row's open with the current language. A new policy therefore needs a new row
 * there and no change here.
 */
import { Image, StyleSheet } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import { useWindowTitle } from '../../components/navBar/useWindowTitle';
import Page from '../../components/page/Page';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { policyRows } from './policyRows';

/** The menu of the service's policies and terms. */
export default function PolicyScreen() {
  // The language goes along with the press because the rows are built once, outside React, and
  // can't read it through a hook.
  const { t, language } = useTexts();
  const { Fonts } = useTheme();
  useWindowTitle(t('privacy_policy'));

  // The titles serve as keys, so no two rows may share one. The line between rows is drawn on top
  // of each row but the first.
  return (
    <Page>
      <Text style={[Fonts.text28Semi, styles.heading]} role="heading" aria-level={1}>
        {t('privacy_policy')}
      </Text>
      {policyRows.map(({ title, eventName, open }, index) => (
        <Touchable
          key={title}
          style={[styles.row, index > 0 && styles.further]}
          onPress={() => open(language)}
          eventName={eventName}
        >
          <Text style={[Fonts.text16Semi, styles.title]}>{t(title)}</Text>
          <Image source={Images.IC_ARROW} />
        </Touchable>
      ))}
    </Page>
  );
}

/**
 * A minimum height instead of a fixed one lets a long translation wrap. The title takes the free
 * width, which keeps the arrow at the right edge.
 */
const styles = StyleSheet.create({
  heading: { marginTop: scale(4), marginBottom: scale(12) },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: scale(60), paddingVertical: scale(12) },
  further: { borderTopWidth: 1, borderTopColor: Colors.whiteSmokeF0 },
  title: { flex: 1, marginRight: scale(16) },
});

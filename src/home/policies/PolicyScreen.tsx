import { Image, StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import PageScroll from '../../components/lists/PageScroll';
import NavBar from '../../components/navBar/NavBar';
import { useWindowTitle } from '../../components/navBar/useWindowTitle';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { policyRows } from './policyRows';

/** The menu of the service's policies and terms. */
export default function PolicyScreen() {
  const { t, language } = useTexts();
  const { Common, Fonts } = useTheme();
  useWindowTitle(t('privacy_policy'));

  return (
    <View style={styles.page}>
      <NavBar />
      <PageScroll contentContainerStyle={Common.viewContent} showsVerticalScrollIndicator={false}>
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
      </PageScroll>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  heading: { marginTop: scale(4), marginBottom: scale(12) },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: scale(60), paddingVertical: scale(12) },
  further: { borderTopWidth: 1, borderTopColor: Colors.whiteSmokeF0 },
  title: { flex: 1, marginRight: scale(16) },
});

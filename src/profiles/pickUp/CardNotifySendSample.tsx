/*
 * Draws a card with a heading, a sentence and a button whose press is handed to the caller. It
 * decides nothing itself: whether the card is shown and what the press opens lie with PickUpCard.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import Button from '../../components/elements/Button';
import Text from '../../components/elements/Text';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

interface Props {
  onPress?: () => void;
  /** The newer home page stands closer. */
  access_new_homepage?: boolean;
}

/** Reminds of samples that wait at home. */
function CardNotifySendSample({ onPress, access_new_homepage }: Props) {
  const { t } = useTexts();
  const { Common, Fonts } = useTheme();
  // The gap below is 30 before scaling with access_new_homepage, and 50 when it is false or left
  // out.
  return (
    <View
      style={[Common.shadowReport, styles.card, { marginBottom: scale(access_new_homepage ? 30 : 50) }]}
      testID="pick-up"
    >
      <View style={styles.head}>
        <View style={styles.bar} />
        <Text role="heading" aria-level={2} style={[Fonts.text18Semi, styles.title]}>
          {t('homepage.sent_sample_to_tessaron')}
        </Text>
      </View>
      <Text style={[Fonts.text14, Fonts.textDavyGrey, styles.text]}>{t('homepage.user_receive_sampe_success')}</Text>
      <Button
        title={t('homepage.noti_tessaron_receive_sampe')}
        onPress={onPress}
        eventName={AnalyticTracking.home.CLICK_NOTI_TESSARON_RECEIVE_SAMPE}
        style={styles.button}
      />
    </View>
  );
}

/**
 * memo skips drawing again as long as both props are the same, which needs an onPress that keeps
 * its identity between renders.
 */
export default memo(CardNotifySendSample);

/**
 * Read while drawing, by which time the module has run through, so it may stand below the
 * component. The title takes the width left beside the bar, so a long one wraps within the row.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: percentOfWidth(5.33),
    padding: scale(16),
    borderRadius: scale(10),
    backgroundColor: Colors.white,
  },
  head: { flexDirection: 'row' },
  bar: { width: 3, height: scale(24), marginRight: scale(12), borderRadius: 2, backgroundColor: Colors.lightBlue },
  title: { flex: 1 },
  text: { marginTop: scale(8) },
  button: { minHeight: scale(44), marginTop: scale(16) },
});

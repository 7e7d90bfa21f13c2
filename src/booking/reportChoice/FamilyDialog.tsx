import { Image, StyleSheet, View } from 'react-native';
import Dialog from '../../components/dialog/Dialog';
import HtmlParagraph from '../../components/richText/HtmlParagraph';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { useTexts } from '../../foundation/texts/useTexts';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

interface Props {
  isOpen: boolean;
  onClose: () => void;
  onAgree: () => void;
}

/** What a family session means, before the wizard turns to one. */
export default function FamilyDialog({ isOpen, onClose, onAgree }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const facts = [
    [Images.IC_HOURGLASS_BOOKING, t('booking.maximum_length_allowed_for_family')],
    [Images.IC_SESSIONS_BOOKING, t('booking.family_session_consumed')],
    [Images.IC_CALENDAR_BOOKING, t('booking.reports_not_being_used')],
  ] as const;
  return (
    <Dialog
      isOpen={isOpen}
      title={t('booking.family_booking')}
      onClose={onClose}
      testID="family-dialog"
      buttons={[
        { title: t('back'), kind: 'outline', onPress: onClose },
        {
          title: t('booking.acknowledge_continue'),
          onPress: onAgree,
          eventName: AnalyticTracking.booking.SWITCH_FAMILY_BOOKING,
        },
      ]}
    >
      {facts.map(([icon, text]) => (
        <View key={text} style={styles.fact}>
          <Image source={icon} style={styles.icon} resizeMode="contain" alt="" />
          <HtmlParagraph htmlContent={text} FontStyle={Fonts.text14} containerStyle={styles.text} />
        </View>
      ))}
    </Dialog>
  );
}

const styles = StyleSheet.create({
  fact: { flexDirection: 'row', alignItems: 'center', marginTop: scale(12) },
  icon: { width: scale(32), height: scale(32), marginRight: scale(14) },
  text: { flex: 1 },
});

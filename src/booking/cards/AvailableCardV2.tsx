import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import type { BookableProfile } from '../../core/booking/records';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { useTexts } from '../../foundation/texts/useTexts';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

interface Props {
  listAvailable?: readonly BookableProfile[];
  onPress?: () => void;
  /** Stands on a report, not on the home page. */
  fromReport?: boolean;
  containerItem?: StyleProp<ViewStyle>;
}

const { booking } = AnalyticTracking;

/** Invites to a consultation for which the user owns or buys time. */
export default function AvailableCardV2(props: Props) {
  const { listAvailable = [], onPress = () => undefined, fromReport, containerItem } = props;
  const { t } = useTexts();
  const { Common, Fonts } = useTheme();
  const isInRange = listAvailable.some(({ test_reports_in_range }) => test_reports_in_range?.length);
  if (!fromReport && !isInRange) return null;

  return (
    <View style={[Common.shadowReport, Common.backgroundWhite, styles.card, containerItem]}>
      <Text style={Fonts.text16Semi}>{t('booking.your_report_available')}</Text>
      {fromReport && (
        <Text nOfLines={2} style={[Fonts.text14, Fonts.textDavyGrey, styles.body]}>
          {listAvailable[0]?.test_reports?.[0]?.special_report_content || t('booking.you_have_a_question')}
        </Text>
      )}
      <View style={styles.buttons}>
        <Touchable
          style={[Common.button.buttonOutline, styles.button]}
          onPress={onPress}
          eventName={
            fromReport ? booking.BOOKING_CLICK_BOOK_FROM_REPORT_DETAIL : booking.BOOKING_CLICK_BOOK_FROM_HOMESCREEN
          }
        >
          <Text style={[Fonts.text14Semi, Fonts.textBlue]}>{t('booking.book')}</Text>
        </Touchable>
        {!fromReport && (
          <Touchable
            style={[Common.button.buttonBottom, styles.button]}
            onPress={() => NavigationHelper.navigate('TabProfiles')}
            eventName={booking.BOOKING_CLICK_VIEW_REPORT_FROM_HOMESCREEN}
          >
            <Text style={[Fonts.text14Semi, Fonts.textWhite]}>{t('booking.view_report')}</Text>
          </Touchable>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { alignSelf: 'center', width: percentOfWidth(89.33), padding: scale(16), borderRadius: scale(10) },
  body: { marginTop: scale(8) },
  buttons: { flexDirection: 'row', gap: scale(12), marginTop: scale(16) },
  button: { flex: 1, height: scale(40) },
});

import { Image, StyleSheet, View } from 'react-native';
import Card from '../../components/elements/Card';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import { Fading, Media } from '../../components/skeletons/blocks';
import { useNow } from '../../components/useNow';
import { buysTime } from '../../core/booking/buysTime';
import { isStillOn } from '../../core/booking/isStillOn';
import type { BookableProfile, Bookings } from '../../core/booking/records';
import { minutesFor } from '../../core/booking/sessionReports';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import type { TestReport } from '../../core/reports/records';
import { useAppSelector } from '../../core/store/hooks';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { arrayFormat } from '../../foundation/formats/lists';
import { useFormats } from '../../foundation/formats/useFormats';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import AvailableCardV2 from './AvailableCardV2';
import ConsultationItem from './ConsultationItem';
import { reportsAtHand } from './consultationTexts';

interface Props {
  /** What concerns this one report. */
  listBooking: Bookings | undefined;
  /** Its place is kept. */
  isLoading?: boolean;
  dataReport: TestReport;
}

/** The consultations of a report: those that are booked, else those that can be. */
export default function ConsultationReport({ listBooking, isLoading, dataReport }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { getSessionBookingTime } = useFormats();
  const isBought = useAppSelector(buysTime);
  const now = useNow(listBooking);
  const booked = arrayFormat(listBooking?.incoming).filter((session) => isStillOn(session, now));
  const inDepth = arrayFormat(listBooking?.available);
  const forQuestions = arrayFormat(listBooking?.available_q_and_a);

  const book = (entry: BookableProfile, isQNA: boolean) =>
    NavigationHelper.navigate('AppointmentBooking', {
      dataReport: entry,
      ...(isQNA && { type_of_consultation: 'Q_AND_A' as const }),
      testReportIds: [dataReport.id],
      fromReport: true,
    });
  const offer = (isQNA: boolean) => (entry: BookableProfile, index: number) => {
    const reports = reportsAtHand(entry as Omit<BookableProfile, 'id'>, true, dataReport);
    const length = minutesFor(reports, isQNA) ? getSessionBookingTime(reports, isQNA) : undefined;
    const facts = [t(isQNA ? 'booking.for_questions' : 'booking.in_depth'), length];
    return (
      <Touchable
        key={`${isQNA} ${index}`}
        style={styles.offer}
        onPress={() => book(entry, isQNA)}
        eventName={AnalyticTracking.booking.CLICK_BOOK_CONSULTATION}
        testID={isQNA ? 'book-questions' : 'book-in-depth'}
      >
        <Text style={[Fonts.text16Semi, styles.words]}>{facts.filter(Boolean).join(', ')}</Text>
        <Image source={Images.IC_RIGHT_CHEVRON} style={styles.chevron} resizeMode="contain" />
      </Touchable>
    );
  };

  if (booked.length) {
    return (
      <View style={styles.cards}>
        {booked.map((session, index) => (
          <ConsultationItem key={index} fromReport dataReport={dataReport} item={session} />
        ))}
      </View>
    );
  }
  if (inDepth.length && !forQuestions.length && isBought) {
    return (
      <AvailableCardV2
        fromReport
        listAvailable={inDepth}
        onPress={() => NavigationHelper.navigate('ConsultationAppointmentBook', { report: dataReport })}
      />
    );
  }
  if (isLoading) {
    return (
      <Card style={styles.card}>
        <Fading aria-hidden>
          <Text style={Fonts.text14}> </Text>
          {['in depth', 'questions'].map((offer) => (
            <View key={offer} style={styles.offer}>
              <Media style={styles.place} />
            </View>
          ))}
        </Fading>
      </Card>
    );
  }
  if (!inDepth.length && !forQuestions.length) return null;
  return (
    <Card style={styles.card}>
      <Text style={[Fonts.text14, Fonts.textDavyGrey]}>{t('free_consult_available')}</Text>
      {inDepth.map(offer(false))}
      {forQuestions.map(offer(true))}
    </Card>
  );
}

const styles = StyleSheet.create({
  cards: { gap: scale(16) },
  card: { marginBottom: 0, paddingBottom: scale(6) },
  offer: { flexDirection: 'row', alignItems: 'center', minHeight: scale(44) },
  words: { flex: 1, color: Colors.cyanBlue },
  chevron: { width: scale(12), height: scale(12), marginLeft: scale(12) },
  place: { width: '50%', height: scale(16) },
});

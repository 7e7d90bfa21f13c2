import { StyleSheet, View } from 'react-native';
import { useNow } from '../../components/useNow';
import { buysTime } from '../../core/booking/buysTime';
import { isStillOn } from '../../core/booking/isStillOn';
import type { BookableProfile, Bookings } from '../../core/booking/records';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import type { TestReport } from '../../core/reports/records';
import { useAppSelector } from '../../core/store/hooks';
import { TypeConsultationView } from '../../foundation/constants/booking';
import { arrayFormat } from '../../foundation/formats/lists';
import { scale } from '../../foundation/theme/sizes';
import AvailableCardV2 from './AvailableCardV2';
import ConsultationItem from './ConsultationItem';

interface Props {
  /** What concerns this one report. */
  listBooking: Bookings | undefined;
  dataReport: TestReport;
  genericReport?: boolean;
}

/** The consultations of a report: those that are booked, else those that can be. */
export default function ConsultationReport({ listBooking, dataReport, genericReport }: Props) {
  const isBought = useAppSelector(buysTime);
  const now = useNow(listBooking);
  const booked = arrayFormat(listBooking?.incoming).filter((session) => isStillOn(session, now));
  const inDepth = arrayFormat(listBooking?.available);
  const forQuestions = arrayFormat(listBooking?.available_q_and_a);
  const card = { fromReport: true, dataReport, genericReport } as const;

  const book = (entry: BookableProfile, isQNA: boolean) =>
    NavigationHelper.navigate('AppointmentBooking', {
      dataReport: entry,
      ...(isQNA && { type_of_consultation: 'Q_AND_A' as const }),
      testReportIds: [dataReport.id],
      fromReport: true,
    });
  const offer = (isQNA: boolean) => (entry: BookableProfile, index: number) => (
    <ConsultationItem
      key={`${isQNA} ${index}`}
      {...card}
      item={entry as Omit<BookableProfile, 'id'>}
      type={TypeConsultationView.NEW}
      isQNA={isQNA}
      onPress={() => book(entry, isQNA)}
    />
  );

  if (booked.length) {
    return (
      <View style={styles.cards}>
        {booked.map((session, index) => (
          <ConsultationItem key={index} {...card} item={session} />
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
  if (!inDepth.length && !forQuestions.length) return null;
  return (
    <View style={styles.cards}>
      {inDepth.map(offer(false))}
      {forQuestions.map(offer(true))}
    </View>
  );
}

const styles = StyleSheet.create({ cards: { alignItems: 'center', gap: scale(16) } });

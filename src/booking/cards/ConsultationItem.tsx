import { StyleSheet, View } from 'react-native';
import { sessionNames } from '../../core/booking/sessionNames';
import { minutesFor } from '../../core/booking/sessionReports';
import type { TestReport } from '../../core/reports/records';
import { TypeConsultationView } from '../../foundation/constants/booking';
import { useFormats } from '../../foundation/formats/useFormats';
import { useTexts } from '../../foundation/texts/useTexts';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import BookedSession from './BookedSession';
import { type Consultation, reportNames, reportsAtHand } from './consultationTexts';
import FreeSession from './FreeSession';

interface Props {
  item: Consultation;
  /** `NEW` offers a free session; without it the session is booked. */
  type?: number;
  isQNA?: boolean;
  fromReport?: boolean;
  /** The report on which the card stands. */
  dataReport?: TestReport;
  onPress?: () => void;
}

/** One consultation. */
export default function ConsultationItem(props: Props) {
  const { item, type, isQNA, fromReport, dataReport, onPress } = props;
  const { t } = useTexts();
  const { Common } = useTheme();
  const { convertMinutesToHour } = useFormats();
  const isOffer = type === TypeConsultationView.NEW;
  const reports = reportsAtHand(item, isOffer, dataReport);
  const reportText = reportNames(item, reports) ?? t('booking.family_session');
  const isForQuestions = isQNA || item.type_of_consultation === 'Q_AND_A';
  const minutes = minutesFor(reports, isForQuestions);

  return (
    <View
      style={[
        Common.shadowReport,
        Common.backgroundWhite,
        styles.card,
        // On a report it fills its column
        !fromReport && { width: percentOfWidth(89) },
      ]}
    >
      {isOffer ? (
        <FreeSession
          {...sessionNames(item, dataReport)}
          reportText={reportText}
          isForAll={!fromReport && reports.length > 1}
          isForQuestions={isForQuestions}
          isFamily={Boolean(item.is_family)}
          time={minutes ? convertMinutesToHour(minutes) : undefined}
          onPress={onPress}
        />
      ) : (
        <BookedSession {...sessionNames(item, dataReport)} item={item} reportText={reportText} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ card: { padding: scale(16), borderRadius: scale(10) } });

import { StyleSheet, View } from 'react-native';
import TickBox from '../../components/choices/TickBox';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import type { BookableReport } from '../../core/booking/records';
import { minutesFor } from '../../core/booking/sessionReports';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { useFormats } from '../../foundation/formats/useFormats';
import { inOnePiece } from '../../foundation/formats/words';
import { Colors } from '../../foundation/theme/Colors';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

interface Props {
  report: BookableReport;
  isForQuestions: boolean;
}

/** "Whole life (2 hours)": the length stays together. */
export function ReportWithLength({ report, isForQuestions, isSemi = false }: Props & { isSemi?: boolean }) {
  const { Fonts } = useTheme();
  const { convertMinutesToHour } = useFormats();
  const minutes = minutesFor([report], isForQuestions);
  return (
    <Text style={isSemi ? Fonts.text16Semi : Fonts.text16}>
      {`${report.name ?? ''} `}
      {minutes !== undefined && (
        <Text style={[Fonts.text14, Fonts.textDavyGrey]}>{`(${inOnePiece(convertMinutesToHour(minutes))})`}</Text>
      )}
    </Text>
  );
}

interface RowProps extends Props {
  isChosen: boolean;
  onPress: () => void;
}

/** A report to tick. */
export default function ReportLine({ report, isForQuestions, isChosen, onPress }: RowProps) {
  return (
    <Touchable
      style={styles.row}
      onPress={onPress}
      role="checkbox"
      aria-checked={isChosen}
      eventName={AnalyticTracking.booking.CLICK_SELECT_SERVICE}
      eventParams={{ service: report.name, isSelect: !isChosen }}
      testID={`report-${report.id}`}
    >
      <TickBox isTicked={isChosen} style={styles.box} />
      <View style={styles.words}>
        <ReportWithLength report={report} isForQuestions={isForQuestions} isSemi={isChosen} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: scale(60) },
  box: { marginRight: scale(14) },
  words: {
    flex: 1,
    alignSelf: 'stretch',
    justifyContent: 'center',
    paddingVertical: scale(8),
    borderTopWidth: 1,
    borderTopColor: Colors.whisperGrey,
  },
});

import { StyleSheet, View } from 'react-native';
import TickBox from '../../components/choices/TickBox';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { useFormats } from '../../foundation/formats/useFormats';
import { type Id, sameId } from '../../foundation/id';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import type { ReportChoice } from '../paidBooking/paidWizard';

interface Props {
  reports: ReportChoice[];
  chosen: Id[];
  onPress: (id: Id) => void;
}

/** Which reports the session is about, of everybody. */
export function ReportEditor({ reports, chosen, onPress }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  return (
    <>
      <Text style={[Fonts.text14, Fonts.textDavyGrey]}>{t('booking.you_can_select_multible_reports')}</Text>
      {reports.map((report, index) => {
        const isChosen = chosen.some((id) => sameId(id, report.id));
        return (
          <Touchable
            key={report.id}
            style={styles.row}
            onPress={() => onPress(report.id)}
            role="checkbox"
            aria-checked={isChosen}
            eventName={AnalyticTracking.booking.BOOKING_SELECT_REPORT}
            eventParams={{ service: report.name, id: report.id, isSelected: !isChosen }}
            testID={`report-item${index}`}
          >
            <TickBox isTicked={isChosen} style={styles.mark} />
            <View style={[styles.words, index > 0 && styles.line]}>
              <Text style={[Fonts.text14Semi, styles.report]}>{report.name}</Text>
              <Text style={[Fonts.text14, Fonts.textDavyGrey]}>{report.customer?.name}</Text>
            </View>
          </Touchable>
        );
      })}
    </>
  );
}

export function ReportSummary({ reports }: { reports: ReportChoice[] }) {
  const { Fonts } = useTheme();
  const { pluralizeString } = useFormats();
  return (
    <>
      <Text style={[Fonts.text14, Fonts.textDavyGrey]}>
        {pluralizeString(reports.length, 'booking.selected_report_in_session', 'booking.selected_reports_in_session')}
      </Text>
      {reports.map((report) => (
        <View key={report.id} style={styles.summary}>
          <Text style={[Fonts.text14, styles.report]}>{report.name}</Text>
          <Text style={[Fonts.text14, Fonts.textDavyGrey]}>{report.customer?.name}</Text>
        </View>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: scale(52) },
  mark: { marginRight: scale(14) },
  // Without room for both the person stands below the report
  words: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    alignSelf: 'stretch',
    columnGap: scale(12),
    paddingVertical: scale(8),
  },
  line: { borderTopWidth: 1, borderTopColor: Colors.whisperGrey },
  report: { flexGrow: 1 },
  summary: { flexDirection: 'row', flexWrap: 'wrap', columnGap: scale(12), marginTop: scale(8) },
});

/*
 * Loads a stroke report and draws its sections inside the frame of RiskReportPage, which calls
 * back with the report to show. Sections lines up all parts in a fixed order and lets useOneByOne
 * decide how many of them are drawn so far. A missing template puts a retry in place of the score,
 * and a locked score takes away the parts that would explain it.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';
import { useOneByOne } from '../../../components/lists/useOneByOne';
import TryAgain from '../../../components/loading/TryAgain';
import type { RouteParams } from '../../../core/navigation/routes';
import type { TestReport } from '../../../core/reports/records';
import { riskScore } from '../../../core/reports/risks';
import { type LoadedReport, useReport } from '../../../core/reports/useReport';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import ReportActionComponent from '../../framework/reportActions/ReportActionComponent';
import AssociatedVariantsResult from './AssociatedVariantsResult';
import ClinicalSummaryView from './ClinicalSummaryView';
import GenericRiskCoreComponent from './GenericRiskCoreComponent';
import MoreInformationView from './MoreInformationView';
import RiskCoreRecommendation from './RiskCoreRecommendation';
import RiskReportPage from './RiskReportPage';
import TVasoSuggestionView from './TVasoSuggestionView';

/**
 * Kept outside the component so that useReport gets the same function on each render.
 */
const templateCode = () => 'NEW_STROKE_REPORT';

/** A report on the risk of a stroke. */
export default function TVasoReportDetail({ route }: NativeStackScreenProps<RouteParams, 'TVasoReportDetail'>) {
  const { report, isSample } = route.params;
  // The report from the route starts the load; the sections draw the one that the page hands back.
  const loaded = useReport(report, { templateCode, isSample });
  return (
    <RiskReportPage loaded={loaded} isSample={isSample}>
      {(shown) => <Sections report={shown} loaded={loaded} isSample={isSample} />}
    </RiskReportPage>
  );
}

/** What the first view holds comes at once. */
const AT_ONCE = 2;

function Sections({ report, loaded, isSample }: { report: TestReport; loaded: LoadedReport; isSample?: boolean }) {
  const { template } = loaded;
  // A score of -1 stands for locked. It removes the summary and the advice, while the score, the
  // actions and the variants stay.
  const isLocked = riskScore(report) === -1;
  // Always seven places: a part left out is false or undefined, which React draws as nothing but
  // which still counts in the length. Being in an array, each element needs its own key.
  const sections = [
    template ? (
      <GenericRiskCoreComponent key="score" dataReport={report} staticContent={template} />
    ) : (
      <TryAgain key="failed" onPress={loaded.refresh} />
    ),
    !isSample && (
      <View key="actions" style={styles.actions}>
        <ReportActionComponent report={report} loaded={loaded} />
      </View>
    ),
    !isLocked && <ClinicalSummaryView key="summary" dataReport={report} />,
    !isLocked && <RiskCoreRecommendation key="advice" dataReport={report} />,
    <AssociatedVariantsResult key="variants" dataReport={report} staticContent={template} />,
    template && <TVasoSuggestionView key="test" staticContent={template} />,
    template && (
      <MoreInformationView key="more" staticContent={template} reference_sources={report.reference_sources} />
    ),
  ];
  // Counts places, not visible parts. At the start the slice holds the score and the actions; in a
  // sample the second place is empty, so the score stands alone.
  const drawn = useOneByOne(sections.length, AT_ONCE);
  return <View style={styles.page}>{sections.slice(0, drawn)}</View>;
}

const styles = StyleSheet.create({
  page: { paddingTop: scale(10) },
  actions: { marginBottom: scale(20), paddingHorizontal: percentOfWidth(5) },
});

import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';
import { useOneByOne } from '../../../components/lists/useOneByOne';
import TryAgain from '../../../components/loading/TryAgain';
import type { RouteParams } from '../../../core/navigation/routes';
import { verdictOf } from '../../../core/reports/findings';
import type { TestReport } from '../../../core/reports/records';
import { cancerTemplate } from '../../../core/reports/templateCodes';
import { type LoadedReport, useReport } from '../../../core/reports/useReport';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import ReportActionComponent from '../../framework/reportActions/ReportActionComponent';
import ReportBlocks from '../../framework/reportPage/ReportBlocks';
import ReportPage from '../../framework/reportPage/ReportPage';
import AboutCancerView from '../aboutCancer/AboutCancerView';
import MoreInformationReport from '../aboutCancer/MoreInformationReport';
import VariantsAssociated from '../variants/VariantsAssociated';
import Band from './Band';
import CancerInfoHeader, { verdictColours } from './CancerInfoHeader';
import EnvironmentalRisk from './EnvironmentalRisk';
import GeneticRiskComponent from './GeneticRiskComponent';

/** A report on inherited cancers. */
export default function CancerReportDetail({ route }: NativeStackScreenProps<RouteParams, 'CancerReportDetail'>) {
  const { report, isSample } = route.params;
  const loaded = useReport(report, { templateCode: cancerTemplate, isSample });
  const colour = loaded.report && verdictColours[verdictOf(loaded.report)];
  return (
    <ReportPage
      loaded={loaded}
      bar={{ title: loaded.known.service?.name, ...(colour && { titleColor: Colors.white, barTintColor: colour }) }}
      loading={<ReportBlocks blocks={['banner', 'heading', 'curve', 'card']} />}
      isSample={isSample}
    >
      {(shown) => <Sections report={shown} loaded={loaded} isSample={isSample} />}
    </ReportPage>
  );
}

/** What the first view holds comes at once. */
const AT_ONCE = 2;

function Sections({ report, loaded, isSample }: { report: TestReport; loaded: LoadedReport; isSample?: boolean }) {
  const { template } = loaded;
  const content = { dataReport: report, overViewContent: template };
  const hasTexts = Object.keys(template ?? {}).length > 0;
  const sections = [
    <CancerInfoHeader key="verdict" {...content} />,
    report.rsc_chart_data && (
      <Band key="genetic">
        <GeneticRiskComponent dataReport={report} />
      </Band>
    ),
    !isSample && (
      <View key="actions" style={styles.actions}>
        <ReportActionComponent report={report} loaded={loaded} />
      </View>
    ),
    <Band key="variants">
      <VariantsAssociated {...content} />
    </Band>,
    ...(hasTexts
      ? [
          <Band key="environmental">
            <EnvironmentalRisk {...content} />
          </Band>,
          <Band key="about">
            <AboutCancerView overViewContent={template} />
          </Band>,
          <Band key="more">
            <MoreInformationReport overViewContent={template} />
          </Band>,
        ]
      : []),
    !template && <TryAgain key="failed" onPress={loaded.refresh} />,
  ];
  const drawn = useOneByOne(sections.length, AT_ONCE);
  return <>{sections.slice(0, drawn)}</>;
}

const styles = StyleSheet.create({
  actions: { paddingTop: scale(6), paddingBottom: scale(16), paddingHorizontal: percentOfWidth(5) },
});

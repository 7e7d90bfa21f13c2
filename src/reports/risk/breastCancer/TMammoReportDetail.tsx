import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useOneByOne } from '../../../components/lists/useOneByOne';
import TryAgain from '../../../components/loading/TryAgain';
import PageTitle from '../../../components/titles/PageTitle';
import type { RouteParams } from '../../../core/navigation/routes';
import { verdictOf } from '../../../core/reports/findings';
import type { TestReport } from '../../../core/reports/records';
import { isUntold } from '../../../core/reports/templates';
import { type LoadedReport, useReport } from '../../../core/reports/useReport';
import { genesOf, variantsOf } from '../../../core/reports/variants';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import ReportActionComponent from '../../framework/reportActions/ReportActionComponent';
import ReportBlocks from '../../framework/reportPage/ReportBlocks';
import ReportPage from '../../framework/reportPage/ReportPage';
import IncreasedRiskOfCancer from '../lifetimeRisk/IncreasedRiskOfCancer';
import RiskOfCancerComponent from '../lifetimeRisk/RiskOfCancerComponent';
import AssociatedVariants from '../variants/AssociatedVariants';
import CancerInfoComponent from './CancerInfoComponent';
import FactorsOfCancer from './FactorsOfCancer';
import GeneAnalyzed from './GeneAnalyzed';
import ModalReference from './ModalReference';
import WhatCanIDoView from './WhatCanIDoView';

const templateCode = () => 'T_MAMMO_REPORT';

/** A report on breast cancer, told as one page to read. */
export default function TMammoReportDetail({ route }: NativeStackScreenProps<RouteParams, 'TMammoReportDetail'>) {
  const { report, isSample } = route.params;
  const loaded = useReport(report, { templateCode, isSample });
  return (
    <ReportPage
      loaded={loaded}
      bar={{ subtitle: loaded.known.customer?.name }}
      loading={
        <>
          <Head report={loaded.known} />
          <ReportBlocks blocks={['card', 'text', 'card', 'card']} />
        </>
      }
      isSample={isSample}
      menu={false}
      ground={Colors.white}
    >
      {(shown) => <Sections report={shown} loaded={loaded} isSample={isSample} />}
    </ReportPage>
  );
}

const Head = ({ report: { service } }: { report: Partial<TestReport> }) => (
  <View style={styles.side}>
    <PageTitle title={service?.name ?? ''} />
  </View>
);

const WOMAN = 2;
/** What the first view holds comes at once. */
const AT_ONCE = 2;

function Sections({ report, loaded, isSample }: { report: TestReport; loaded: LoadedReport; isSample?: boolean }) {
  const [hasReferences, showReferences] = useState(false);
  const { template } = loaded;
  // Else they were headings above nothing
  const hasTexts = !isUntold(template);
  const verdict = verdictOf(report);
  const hasMutation = verdict === 'positive';
  const average = report.test_sections?.[0]?.health_test_items?.[0]?.category;
  const ethnicity = report.customer?.ethnicity_type;

  const texts = template
    ? [
        hasMutation && (
          <IncreasedRiskOfCancer
            key="increased"
            cancer_average_person_risk_female={average?.cancer_average_person_risk_female}
            isBreastFemale={report.customer?.gender === WOMAN}
            genes={genesOf(variantsOf('pathogenic', report.rsc_detail_items))}
            overViewContent={template}
          />
        ),
        hasTexts && <GeneAnalyzed key="genes" ethnicity_type={ethnicity} overViewContent={template} />,
        hasTexts && hasMutation && <WhatCanIDoView key="advice" overViewContent={template} />,
        verdict === 'negative' && (
          <RiskOfCancerComponent
            key="risk"
            risk_male={average?.cancer_average_person_risk_male}
            risk_female={average?.cancer_average_person_risk_female}
            gender={report.customer?.gender}
            ethnicity_type={ethnicity}
            overViewContent={template}
          />
        ),
        hasTexts && (
          <FactorsOfCancer key="factors" overViewContent={template} showRefModal={() => showReferences(true)} />
        ),
      ]
    : [<TryAgain key="failed" onPress={loaded.refresh} />];
  const sections = [<AssociatedVariants key="variants" dataReport={report} />, ...texts];
  const drawn = useOneByOne(sections.length, AT_ONCE);

  return (
    <>
      <Head report={report} />
      <View style={styles.side}>
        {verdict !== 'unknown' && (
          <CancerInfoComponent dataReport={report} has_mutation={hasMutation} overViewContent={template} />
        )}
      </View>
      {!isSample && (
        <View style={styles.actions}>
          <ReportActionComponent report={report} loaded={loaded} />
        </View>
      )}
      <View style={styles.side}>{sections.slice(0, drawn)}</View>
      {template && (
        <ModalReference
          has_mutation={hasMutation}
          overViewContent={template}
          showModalRef={hasReferences}
          hideRefModal={() => showReferences(false)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  side: { paddingHorizontal: percentOfWidth(5) },
  actions: {
    marginTop: scale(24),
    paddingVertical: scale(16),
    paddingHorizontal: percentOfWidth(5),
    backgroundColor: Colors.azure,
  },
});

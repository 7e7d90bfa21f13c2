import { View } from 'react-native';
import HtmlParagraph from '../../../components/richText/HtmlParagraph';
import SectionTitle from '../../../components/titles/SectionTitle';
import type { OverviewTemplate } from '../../../core/reports/records';
import { useTemplate } from '../../../core/reports/useTemplate';
import { useTexts } from '../../../foundation/texts/useTexts';
import { scale } from '../../../foundation/theme/sizes';
import RiskBar from './RiskBar';

interface Props {
  /** The lifetime risk of an average woman, per cent. */
  cancer_average_person_risk_female?: number | null;
  /** The figures are those of women. */
  isBreastFemale: boolean;
  /** The genes in which a variant was found. */
  genes: readonly string[];
  overViewContent?: OverviewTemplate;
}

/** By the age of 70, in families of Hong Kong. */
const WITH_BRCA1 = 53.7;

/** How much more often women get breast cancer who carry a variant. */
export default function IncreasedRiskOfCancer(props: Props) {
  const { t } = useTexts();
  const { text } = useTemplate(props.overViewContent);
  return (
    <View>
      <SectionTitle place="report" title={t('test_report.increased_cancer')} style={{ marginBottom: scale(2) }} />
      {props.isBreastFemale && (
        <>
          <RiskBar label={t('test_report.average_asian_woman')} percent={props.cancer_average_person_risk_female} />
          {props.genes.includes('BRCA1') && (
            <RiskBar label={t('test_report.asian_woman_with_brca1')} percent={WITH_BRCA1} />
          )}
        </>
      )}
      <HtmlParagraph htmlContent={text('INCEASED_')} containerStyle={{ marginTop: scale(12) }} />
    </View>
  );
}

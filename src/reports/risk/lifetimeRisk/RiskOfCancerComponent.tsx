import { StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import HtmlParagraph from '../../../components/richText/HtmlParagraph';
import SectionTitle from '../../../components/titles/SectionTitle';
import type { OverviewTemplate } from '../../../core/reports/records';
import { fitEthnicity, templateSuffix } from '../../../core/reports/templates';
import { useTemplate } from '../../../core/reports/useTemplate';
import { useTexts } from '../../../foundation/texts/useTexts';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import { renderTextRiskofCancer } from './renderTextRiskofCancer';

interface Props {
  /** The lifetime risk of an average man and woman, per cent. */
  risk_male?: number | null;
  risk_female?: number | null;
  /** The reader's. */
  gender?: number;
  ethnicity_type?: number;
  overViewContent?: OverviewTemplate;
}

/** As it stands in the middle of a sentence. */
const BREAST_CANCER = { EN: 'breast cancer', VN: 'ung thư vú' };

/** How often people get breast cancer, whatever their genes. */
export default function RiskOfCancerComponent(props: Props) {
  const { risk_male, risk_female, gender, ethnicity_type, overViewContent } = props;
  const { t, language } = useTexts();
  const { Fonts } = useTheme();
  const overall = fitEthnicity(useTemplate(overViewContent).text('OVERALL_RISK_'), ethnicity_type);
  const sentences = renderTextRiskofCancer({
    male: risk_male,
    female: risk_female,
    gender,
    name: BREAST_CANCER[templateSuffix(language)],
    language,
    ethnicity: ethnicity_type,
  });
  if (!sentences) return null;
  return (
    <View>
      <SectionTitle place="report" title={t('test_report.risk_of_cancer')} />
      {overall !== '' && <Text style={[Fonts.text16, styles.overall]}>{overall}</Text>}
      <HtmlParagraph htmlContent={sentences} />
    </View>
  );
}

const styles = StyleSheet.create({ overall: { marginBottom: scale(12), lineHeight: scale(24) } });

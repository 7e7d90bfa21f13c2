import { StyleSheet } from 'react-native';
import Button from '../../../components/elements/Button';
import Text from '../../../components/elements/Text';
import { NavigationHelper } from '../../../core/navigation/NavigationHelper';
import { variantLine } from '../../../core/reports/findings';
import type { OverviewTemplate, TestReport } from '../../../core/reports/records';
import { useTemplate } from '../../../core/reports/useTemplate';
import { useTexts } from '../../../foundation/texts/useTexts';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import VariantSentence from '../variants/VariantSentence';
import StrokeCard from './StrokeCard';
import { strokeColours, strokeKinds } from './strokeKinds';

interface Props {
  dataReport: TestReport;
  staticContent?: OverviewTemplate;
}

/** How many variants a stroke report tells of, kind by kind. */
export default function AssociatedVariantsResult({ dataReport, staticContent }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const text = useTemplate(staticContent).text('ASSOCIATED_VARIANTS_CONTENT_');
  return (
    <StrokeCard title={t('test_report.detail_result')}>
      {text !== '' && <Text style={[Fonts.text16, styles.text]}>{text}</Text>}
      {strokeKinds.map((kind) => (
        <VariantSentence key={kind} line={variantLine(kind, dataReport, strokeColours)} />
      ))}
      <Button
        title={t('test_report.view_detail_result')}
        style={styles.button}
        onPress={() => NavigationHelper.navigate('ScientificDetailScreen', { dataReport, staticContent })}
        testID="detail-result"
      />
    </StrokeCard>
  );
}

const styles = StyleSheet.create({
  text: { marginBottom: scale(12), lineHeight: scale(24) },
  button: { minHeight: scale(45), marginTop: scale(16) },
});

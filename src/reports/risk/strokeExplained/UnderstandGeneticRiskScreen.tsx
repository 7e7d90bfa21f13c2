import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import Page from '../../../components/page/Page';
import PageTitle from '../../../components/titles/PageTitle';
import type { RouteParams } from '../../../core/navigation/routes';
import { riskEstimate } from '../../../core/reports/risks';
import { useTemplate } from '../../../core/reports/useTemplate';
import { useTexts } from '../../../foundation/texts/useTexts';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

/** What the estimate of a stroke report says, and what it doesn't. */
export default function UnderstandGeneticRiskScreen({
  route,
}: NativeStackScreenProps<RouteParams, 'UnderstandGeneticRiskScreen'>) {
  const { dataReport, staticContent } = route.params;
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const note = useTemplate(staticContent).text('RISK_ESTIMATE_NOTE_');

  const { figure, unit } = riskEstimate(dataReport);
  const value = unit === 'times' ? figure : undefined;
  const heading = [Fonts.text16Semi, styles.heading];
  return (
    <Page bar={{ subtitle: dataReport.customer?.name }}>
      <PageTitle title={t('test_report.understand_risk')} style={styles.title} />
      <View style={styles.row}>
        <Text style={[Fonts.text16Semi, styles.label]}>{t('test_report.your_risk_estimate')}</Text>
        <Text style={Fonts.text20Semi}>{value ? t('canner_report.risk_time').replace('1.0', value) : figure}</Text>
      </View>
      {value && (
        <>
          <Text role="heading" aria-level={2} style={heading}>
            {t('test_report.interpretation')}
          </Text>
          <Text style={[Fonts.text16, styles.text]}>{t('test_report.genetic_risk_of_stroke', { value })}</Text>
        </>
      )}
      {note !== '' && (
        <>
          <Text role="heading" aria-level={2} style={heading}>
            {t('affiliate.note')}
          </Text>
          <Text style={[Fonts.text16, styles.text]}>{note}</Text>
        </>
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: 0 },
  row: { flexDirection: 'row', alignItems: 'center', marginTop: scale(15) },
  label: { flex: 1, marginRight: scale(12) },
  heading: { marginTop: scale(20) },
  text: { marginTop: scale(10), lineHeight: scale(24) },
});

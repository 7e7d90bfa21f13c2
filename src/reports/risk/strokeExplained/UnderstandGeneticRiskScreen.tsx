import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import PageScroll from '../../../components/lists/PageScroll';
import NavBar from '../../../components/navBar/NavBar';
import { useWindowTitle } from '../../../components/navBar/useWindowTitle';
import type { RouteParams } from '../../../core/navigation/routes';
import { estimateText } from '../../../core/reports/risks';
import { useTemplate } from '../../../core/reports/useTemplate';
import { useTexts } from '../../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

/** What the estimate of a stroke report says, and what it doesn't. */
export default function UnderstandGeneticRiskScreen({
  route,
}: NativeStackScreenProps<RouteParams, 'UnderstandGeneticRiskScreen'>) {
  const { dataReport, staticContent } = route.params;
  const { t } = useTexts();
  const { Common, Fonts } = useTheme();
  const note = useTemplate(staticContent).text('RISK_ESTIMATE_NOTE_');
  const title = t('test_report.understand_risk');
  useWindowTitle(title);

  const estimate = estimateText(dataReport);
  const value = estimate.endsWith('x') ? estimate.slice(0, -1) : undefined;
  const heading = [Fonts.text16Semi, styles.heading];
  return (
    <View style={styles.page}>
      <NavBar subtitle={dataReport.customer?.name} />
      <PageScroll showsVerticalScrollIndicator={false} contentContainerStyle={[Common.viewContent, styles.content]}>
        <Text role="heading" aria-level={1} style={Fonts.text20Semi}>
          {title}
        </Text>
        <View style={styles.row}>
          <Text style={[Fonts.text16Semi, styles.label]}>{t('test_report.your_risk_estimate')}</Text>
          <Text style={Fonts.text20Semi}>{value ? t('canner_report.risk_time').replace('1.0', value) : estimate}</Text>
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
      </PageScroll>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { paddingTop: scale(8) },
  row: { flexDirection: 'row', alignItems: 'center', marginTop: scale(15) },
  label: { flex: 1, marginRight: scale(12) },
  heading: { marginTop: scale(20) },
  text: { marginTop: scale(10), lineHeight: scale(24) },
});

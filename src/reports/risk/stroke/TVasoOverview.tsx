/*
 * Sums up a stroke report in one card that can be tapped: the curve if there is one, the score
 * beside the estimate, and a sentence for each kind of variant. All of it is worked out from the
 * report passed in, and nothing is loaded or kept here. A tap hands that same report on to
 * NewReportDetailScreen.
 */
import { StyleSheet, View } from 'react-native';
import Card from '../../../components/elements/Card';
import Text from '../../../components/elements/Text';
import { NavigationHelper } from '../../../core/navigation/NavigationHelper';
import { variantLine } from '../../../core/reports/findings';
import type { TestReport } from '../../../core/reports/records';
import { estimateText, riskScore } from '../../../core/reports/risks';
import { riskScoreColor } from '../../../core/reports/scores';
import { countText } from '../../../core/reports/values';
import { Values } from '../../../foundation/constants/reports';
import { useTexts } from '../../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import LineChartItem from '../../framework/scores/LineChartItem';
import VariantSentence from '../variants/VariantSentence';

interface Props {
  dataReport: TestReport;
  isSample?: boolean;
}

/**
 * The sentences appear in this order. The const assertion keeps the literal types, which lets each
 * kind index the palette. The last kind is called "uncertain" here, where strokeKinds has "vus".
 */
const kinds = ['pathogenic', 'harmful', 'protective', 'uncertain'] as const;
/**
 * Needs a colour for each entry of kinds, so the two change together. The pathogenic colour
 * differs from the one in strokeColours; the other three are the same.
 */
const palette = { pathogenic: '#fc1553', harmful: '#E4583A', protective: '#36BF70', uncertain: '#2B3E64' };

/** The risk of a stroke in a report that tells of other things, too. It opens as a report of its own. */
export default function TVasoOverview({ dataReport: report, isSample }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  // Can be undefined, and then the " /10" is left out so that it does not follow a missing number.
  // The same value picks the colour of the figure, which keeps number and colour in step.
  const score = riskScore(report);
  // The sample flag goes along so that the opened report is still treated as a sample. The id is
  // passed on its own as well as inside the report.
  const open = () =>
    NavigationHelper.navigate('NewReportDetailScreen', { dataReport: report, isSample, id: report.id });

  // The curve needs DATA_SERIES; without it the card starts with the figures and leaves no gap, as
  // the chart's margins belong to the wrapper that is left out too.
  return (
    <Card style={styles.card} onPress={open} testID="stroke-overview">
      {report.rsc_chart_data?.DATA_SERIES && (
        <View style={styles.chart}>
          <LineChartItem
            item={report}
            isRiskScore
            testReportsID={Values.T_VASO}
            gender={report.customer?.gender}
            widthChart={percentOfWidth(74)}
            heightChart={percentOfWidth(48)}
          />
        </View>
      )}
      <View style={styles.figures}>
        <View style={styles.figure}>
          <Text style={[Fonts.text12, Fonts.textCenter]}>{t('test_report.risk_core').toUpperCase()}</Text>
          <Text style={[Fonts.text24Semi, { color: riskScoreColor(score) }]}>
            {countText(score)}
            {score !== undefined && <Text style={[Fonts.text12, { color: Colors.darkGray }]}>{' /10'}</Text>}
          </Text>
        </View>
        <View style={[styles.figure, styles.rule]}>
          <Text style={[Fonts.text12, Fonts.textCenter]}>{t('test_report.risk_estimate').toUpperCase()}</Text>
          <Text style={Fonts.text24Semi}>{estimateText(report)}</Text>
        </View>
      </View>
      <Text role="heading" aria-level={3} style={[Fonts.text20Semi, Fonts.textCenter, styles.title]}>
        {t('test_report.stroke_associated_variants')}
      </Text>
      {kinds.map((kind) => (
        <VariantSentence key={kind} line={variantLine(kind, report, palette)} />
      ))}
    </Card>
  );
}

/**
 * The card centres its children, which would shrink the row of figures to its content. Stretching
 * the row gives it the full width, and the two figures then take half each through their equal
 * flex.
 */
const styles = StyleSheet.create({
  card: { alignItems: 'center' },
  chart: { marginTop: scale(30), marginBottom: scale(72) },
  figures: { flexDirection: 'row', alignSelf: 'stretch' },
  figure: { flex: 1, alignItems: 'center' },
  rule: { borderLeftWidth: 1, borderLeftColor: Colors.whisperGrey },
  title: { marginTop: scale(20), marginBottom: scale(8) },
});

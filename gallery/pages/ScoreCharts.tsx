/*
 * Draws the line chart in its many variants for the same set of scores, one block per score. The
 * curves are computed once and wrapped by result() for traits or by risk() for risk scores, the
 * two shapes that the chart is given as an item. A final block adds combinations that the loop
 * does not reach, such as a trait where a lower score is better.
 */
import { View } from 'react-native';
import type { Point } from '../../src/core/reports/records';
import { Values } from '../../src/foundation/constants/reports';
import { percentOfWidth, scale } from '../../src/foundation/theme/sizes';
import LineChartItem from '../../src/reports/framework/scores/LineChartItem';
import { State, States } from '../States';

const steps = Array.from({ length: 41 }, (_, step) => step / 4);
const bell: Point[] = steps.map((x) => [x, 10.8 * Math.exp(-((x - 5) ** 2) / 7)]);
/**
 * Climbs from 0.1 at x = 0 over 1.3 at x = 4 to 7.6 at x = 10, so its highest point lies at the
 * edge and not in the middle as with the bell.
 */
const rising: Point[] = steps.map((x) => [x, 0.1 + 0.075 * x ** 2]);

/**
 * Covers both ends of the scale, the middle, a missing score and -1 for a locked one.
 */
const SCORES: (number | undefined)[] = [0, 0.5, 3.7, 5, 7.2, 9.5, 10, undefined, -1];
/**
 * Compares strictly, so that a score of 0 keeps its number and is not taken for a missing one. The
 * names also become keys and must differ.
 */
const nameOf = (score?: number) => (score === undefined ? 'missing' : score === -1 ? 'locked' : score);

const card = { widthChart: percentOfWidth(89), heightChart: percentOfWidth(45) };
const wide = { widthChart: percentOfWidth(82), heightChart: percentOfWidth(49) };
/**
 * Each level starts where the one before it ends, so together they cover 0 to 10 without a gap.
 */
const levels = [
  { start: 0, end: 4, NAME: 'test_report.low', color: '#1E8E4C' },
  { start: 4, end: 6, NAME: 'test_report.medium', color: '#B97A10' },
  { start: 6, end: 10, NAME: 'test_report.high', color: '#E4583A' },
];

const result = (DATA_POINT: number | undefined, higher_is_better = 1, score_mapper_id = 'VitD') => ({
  category: { score_mapper_id },
  higher_is_better,
  bell_curve_data: { DATA_SERIES: bell, DATA_POINT },
  beneficial_variants_count: 2,
  harmful_variants_count: 1,
  risk_variants_count: 0,
});
/**
 * An undefined score leaves the estimate and the level in place, so just the point on the curve is
 * missing.
 */
const risk = (RISK_SCORE: number | undefined, series = bell, type = 5) => ({
  service: { type },
  rsc_chart_data: { DATA_SERIES: series, RISK_SCORE, RISK_ESTIMATE: 37.5, RISK_LEVEL: 3 },
});

/** Each look at the scores where charts go wrong. */
export default function ScoreChartsPage() {
  // Properties after a spread win, which is how the trait chart gets a height of 40 in place of
  // the one from wide. The isTVaso chart is handed the chart data itself as dataChart, without a
  // service around it.
  return (
    <States>
      {SCORES.map((score) => (
        <State key={nameOf(score)} name={`Score: ${nameOf(score)}`}>
          <View style={{ gap: 72, paddingBottom: 72, paddingTop: scale(40), marginLeft: scale(24) }}>
            <LineChartItem {...card} item={result(score)} gender={2} />
            <LineChartItem {...wide} item={risk(score, rising)} isRiskScore testReportsID={Values.T_COVI} />
            <LineChartItem {...wide} item={risk(score)} isRiskScore isCancer testReportsID={Values.T_GASTRO} />
            <LineChartItem {...wide} dataChart={risk(score).rsc_chart_data} isTVaso riskLevels={levels} />
            <LineChartItem {...wide} heightChart={40} item={result(score)} isTrait />
            <LineChartItem widthChart={77} heightChart={39} item={result(score)} isTrait isReportCard />
          </View>
        </State>
      ))}
      <State name="Others">
        <View style={{ gap: 72, paddingBottom: 72, paddingTop: scale(40), marginLeft: scale(24) }}>
          <LineChartItem {...card} item={result(6.4, -1, 'Sweet')} gender={1} />
          <LineChartItem {...card} item={result(3.7, 0)} />
          <LineChartItem {...wide} item={result(7.2)} isTraitDetail testReportsID={Values.T_K_DIABETES} />
          <LineChartItem {...wide} item={risk(6.8)} isRiskScore testReportsID={Values.T_DIABETES} />
          <LineChartItem {...wide} item={risk(9.5)} isRiskScore isCancer testReportsID={Values.T_MAMMO} />
        </View>
      </State>
    </States>
  );
}

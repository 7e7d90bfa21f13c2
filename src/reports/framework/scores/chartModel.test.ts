/*
 * Checks chartModel on a frame of 300 by 120, so that the expected places can be worked out by
 * hand. Small builders make records of a result or a risk, and the cases then cover the axis, the
 * direction, the colours, the place of the score and what stays unmarked.
 */
import type { Point } from '../../../core/reports/records';
import { Values } from '../../../foundation/constants/reports';
import { type ChartSource, chartModel } from './chartModel';

const size = { widthChart: 300, heightChart: 120 };
/**
 * The values are 5, 7.5, 10, 7.5 and 5: highest in the middle, and not 0 at the ends.
 */
const series: Point[] = [0, 2.5, 5, 7.5, 10].map((x) => [x, 10 - Math.abs(x - 5)]);
const result = (DATA_POINT?: number, higher_is_better?: number) => ({
  bell_curve_data: { DATA_SERIES: series, DATA_POINT },
  higher_is_better,
});
const risk = (RISK_SCORE?: number, points = series) => ({ rsc_chart_data: { DATA_SERIES: points, RISK_SCORE } });

// The axis keeps its usual step while the curve fits, and the step doubles until it does. A risk
// usually has six ticks of 2, which reach 12; a value of 14 is above that, so the step becomes 4.
it.each<[string, Partial<ChartSource>, ticks: number[], direction: number, first: string]>([
  ['a good high score', { item: result(5, 1) }, [0, 2.5, 5, 7.5, 10, 12.5], 1, '#E62958'],
  ['neither', { item: result(5) }, [0, 2.5, 5, 7.5, 10, 12.5], 0, '#B03092'],
  ['a trait', { item: result(5, -1), isTrait: true }, [0, 2.5, 5, 7.5, 10, 12.5], -1, '#69bf58'],
  [
    'a risk, whatever its record says',
    { item: { ...risk(5), higher_is_better: 1 }, isRiskScore: true },
    [0, 2, 4, 6, 8, 10],
    -1,
    '#9DC333',
  ],
  ['diabetes', { item: risk(5), isRiskScore: true, testReportsID: Values.T_DIABETES }, [0, 5, 10, 15], -1, '#9DC333'],
  ['a cancer', { item: risk(5), isRiskScore: true, isCancer: true }, [0, 3, 6, 9, 12, 15], -1, '#69bf58'],
  [
    'a curve above the usual axis',
    {
      item: risk(5, [
        [0, 0],
        [10, 14],
      ]),
      isRiskScore: true,
    },
    [0, 4, 8, 12, 16, 20],
    -1,
    '#9DC333',
  ],
])('the chart of %s', (_, source, ticks, direction, first) => {
  const model = chartModel({ ...size, ...source });
  expect(model).toMatchObject({ ticks, direction });
  expect(model?.palette[0]).toBe(first);
});

// A score of 3.3 stands at 300 * 3.3 / 10 = 99. At 10, x is 300 but the curve ends at 298.8, so
// the height comes from its end.
it.each([
  [0, 0],
  [3.3, 99],
  [10, 300],
])('a score of %s stands on the curve', (score, x) => {
  const model = chartModel({ ...size, item: result(score, 1) });
  expect(model?.point?.x).toBeCloseTo(x);
  // The curve runs from 5 at its ends to 10 in the middle, on an axis that ends at 15
  expect(model?.point?.y).toBeGreaterThan(40);
  // The lowest values are drawn 1.2 above the lower edge, at 118.8.
  expect(model?.point?.y).toBeLessThan(119);
  // Six ticks of 2.5 make an axis of 15, so a value of 10 rises 120 * 10 / 15 = 80 and leaves 40
  // above.
  expect(model?.peak).toBeCloseTo(40);
});

it('marks nothing that isn’t known', () => {
  for (const item of [result(), result(-1), result(72)]) {
    expect(chartModel({ ...size, item })).toMatchObject({ score: undefined, point: undefined });
  }
  // The report's own -1 has to win over the 5 that comes with its curve.
  const locked = { ...risk(5), rsc_risk_score: -1 };
  expect(chartModel({ ...size, item: locked, isRiskScore: true })?.point).toBeUndefined();
  expect(chartModel({ ...size, item: { bell_curve_data: { DATA_SERIES: [] } } })).toBeUndefined();
});

it('begins each curve at 0, and leaves the record as it is', () => {
  const late: Point[] = [
    [0.5, 0.4],
    [10, 0.8],
  ];
  // The greatest value, 0.8, counts as 8 here, on an axis of 12. The series starts at 0.5, so a
  // point at 0 has to be put before it.
  const source = { ...size, item: risk(1, late), isRiskScore: true, testReportsID: Values.T_AUTISM };
  const model = chartModel(source);
  expect(model?.path).toMatch(/^M0,/);
  // Ten times as high as on other axes
  expect(model?.peak).toBeCloseTo(120 - (120 * 8) / 12);
  // That point must go into a new array, not into the record.
  expect(late).toHaveLength(2);
});

import type { ChartPoint } from '../../../core/advocate/records';
import { type ChartMonth, makeDatasets } from '../../../foundation/formats/advocateChart';
import { arrayFormat } from '../../../foundation/formats/lists';

export type { ChartMonth, MonthLabel } from '../../../foundation/formats/advocateChart';

/** Statistics without their month have no place in the chart. It may come as a number. */
export const monthsOf = (points: ChartPoint[] | undefined): ChartMonth[] =>
  arrayFormat(points).flatMap(({ month, ...amounts }) => (month ? [{ month: String(month), ...amounts }] : []));

/** The chart's series: revenue, then earnings for whoever may see them. */
export const seriesOf = (months: readonly ChartMonth[], seesEarnings: boolean) => makeDatasets(months, !seesEarnings);

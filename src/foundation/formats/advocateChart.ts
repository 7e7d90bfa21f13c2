import dayjs from 'dayjs';
import { currentLanguage, Language, t } from '../texts/i18n';
import { Colors } from '../theme/Colors';
import { dateFormat } from './dates';
import { readNumber } from './missing';

/** Statistics of one month, "YYYY-MM"; lists of them come oldest first. */
export interface ChartMonth {
  month: string;
  revenue?: number | null;
  earnings?: number | null;
}

export interface MonthLabel<T extends ChartMonth = ChartMonth> {
  label: string;
  data: T | ChartMonth;
}

type List<T> = readonly T[] | null | undefined;

/** The chart is at least this many months wide, before the one that follows the newest. */
const WIDTH = 8;

const currentMonth = (): string => dayjs().format('YYYY-MM');
const moveMonth = (month: string, by: number): string => dayjs(month).add(by, 'month').format('YYYY-MM');
const emptyMonth = (month: string): ChartMonth => ({ month, revenue: 0, earnings: 0 });

/** Empty months that stand before the first one. */
const monthsBefore = (count: number): number => Math.max(WIDTH - count, 1);

/** Points [x, millions of đồng]: x is the position of the month's label in `getListMonth`. */
export function makeDatasets(months: List<ChartMonth>, revenueOnly = false): [number, number][][] {
  const list = months ?? [];
  const series = (key: 'revenue' | 'earnings') =>
    list.map((month, index): [number, number] => [index + monthsBefore(list.length), (month[key] ?? 0) / 1_000_000]);
  return revenueOnly ? [series('revenue')] : [series('revenue'), series('earnings')];
}

/** The months under the chart: those of the data, empty ones before them and one after; without data, this month. */
export function getListMonth<T extends ChartMonth>(months: List<T>): MonthLabel<T>[] {
  const list: (T | ChartMonth)[] = months?.length ? [...months] : [emptyMonth(currentMonth())];
  const first = list[0]?.month ?? currentMonth();
  const last = list.at(-1)?.month ?? first;
  const before = monthsBefore(list.length);
  return [
    ...Array.from({ length: before }, (_, index) => emptyMonth(moveMonth(first, index - before))),
    ...list,
    emptyMonth(moveMonth(last, 1)),
  ].map((data) => ({ label: dateFormat(data.month, currentLanguage() === Language.VN ? '[Th]M' : 'MMM'), data }));
}

interface BranchRevenue {
  total_revenue?: number | null;
  branch?: { name?: string | null; type?: { name?: string | null } | null } | null;
}

interface BranchSlice {
  key: number;
  /** Per cent of the whole revenue. */
  value: number;
  svg: { fill: string };
  arc: { cornerRadius: number };
  name: string;
}

const SLICE_COLORS = [Colors.sunglow, Colors.mediumVioletRed, Colors.wildStrawberry] as const;

/**
 * The pie of revenue by branch: three branches, then the fourth or all others in one slice. No revenue, no pie, and none
 * while that of one isn't known.
 */
export function makeDataBranches(branches: List<BranchRevenue>): BranchSlice[] {
  const list = branches ?? [];
  const revenueOf = (part: readonly BranchRevenue[]) =>
    part.reduce((total, branch) => total + (readNumber(branch.total_revenue) ?? 0), 0);
  const total = revenueOf(list);
  if (total <= 0 || list.some(({ total_revenue }) => readNumber(total_revenue) === undefined)) return [];

  const slice = (part: readonly BranchRevenue[], key: number, name: string | null | undefined): BranchSlice => ({
    key,
    value: (revenueOf(part) * 100) / total,
    svg: { fill: SLICE_COLORS[key] ?? Colors.disable },
    arc: { cornerRadius: 3 },
    name: name ?? '',
  });
  const shown = SLICE_COLORS.length;
  const others = list.slice(shown);
  const slices = list.slice(0, shown).map((branch, index) => slice([branch], index, branch.branch?.name));
  if (others.length === 1) slices.push(slice(others, shown, others[0]?.branch?.name));
  if (others.length > 1) {
    const name = list[0]?.branch?.type?.name;
    slices.push(slice(others, shown, t('affiliate.other_branches', { name, value: others.length })));
  }
  return slices;
}

interface MonthValue {
  month: string;
  value?: number | null;
}

const BARS = 12;

/** The last twelve months for a row's small chart, newest first; months without a record are zero. */
export function getDataMiniChartAdvocate(months: List<MonthValue>): MonthValue[] {
  const byMonth = new Map((months ?? []).map((entry) => [entry.month, entry]));
  const newest = [currentMonth(), ...byMonth.keys()].sort().at(-1) ?? currentMonth();
  return Array.from({ length: BARS }, (_, index) => {
    const month = moveMonth(newest, -index);
    return byMonth.get(month) ?? { month, value: 0 };
  });
}

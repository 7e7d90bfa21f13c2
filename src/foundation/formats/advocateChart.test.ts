import { t } from '../texts/i18n';
import { Colors } from '../theme/Colors';
import { getDataMiniChartAdvocate, getListMonth, makeDataBranches, makeDatasets } from './advocateChart';

let mockLanguage = 'en';
jest.mock('../texts/i18n', () => ({ ...jest.requireActual('../texts/i18n'), currentLanguage: () => mockLanguage }));

beforeAll(() => jest.useFakeTimers({ now: new Date(2024, 4, 31, 12) }));
afterAll(() => jest.useRealTimers());
beforeEach(() => {
  mockLanguage = 'en';
});

const history = (count: number) =>
  Array.from({ length: count }, (_, index) => ({
    month: `202${3 + Math.floor(index / 12)}-${String((index % 12) + 1).padStart(2, '0')}`,
    revenue: (index + 1) * 1_000_000,
    value: index + 1,
  }));

test.each([1, 3, 7, 8, 10])('the points of %i months stand above their labels', (count) => {
  const months = history(count);
  const labels = getListMonth(months);
  expect(labels).toHaveLength(count < 8 ? 9 : count + 2);
  const [revenue = [], earnings = []] = makeDatasets(months);
  expect(revenue.map(([x]) => labels[x]?.data)).toEqual(months);
  expect(revenue.map(([, y]) => y)).toEqual(months.map((_, index) => index + 1));
  expect(earnings.map(([, y]) => y)).toEqual(months.map(() => 0));
  expect(makeDatasets(months, true)).toEqual([revenue]);
});

test('months are named in the language and run without a gap', () => {
  const months = [{ month: '2024-01' }, { month: '2024-02' }];
  const labels = () => getListMonth(months).map(({ label }) => label);
  expect(labels()).toEqual(['Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec', 'Jan', 'Feb', 'Mar']);
  mockLanguage = 'vi';
  expect(labels()).toEqual(['Th7', 'Th8', 'Th9', 'Th10', 'Th11', 'Th12', 'Th1', 'Th2', 'Th3']);
});

test('without data the newest month is this one', () => {
  const labels = getListMonth([]);
  expect(labels).toHaveLength(9);
  expect(labels.at(-2)).toEqual({ label: 'May', data: { month: '2024-05', revenue: 0, earnings: 0 } });
  expect(makeDatasets([])).toEqual([[], []]);
});

test.each<[number, [number, string][]]>([
  [
    2,
    [
      [50, Colors.sunglow],
      [50, Colors.mediumVioletRed],
    ],
  ],
  [
    4,
    [
      [25, Colors.sunglow],
      [25, Colors.mediumVioletRed],
      [25, Colors.wildStrawberry],
      [25, Colors.disable],
    ],
  ],
  [
    8,
    [
      [12.5, Colors.sunglow],
      [12.5, Colors.mediumVioletRed],
      [12.5, Colors.wildStrawberry],
      [62.5, Colors.disable],
    ],
  ],
])('the pie of %i branches', (count, slices) => {
  const branches = Array.from({ length: count }, (_, index) => ({
    total_revenue: 200,
    branch: { name: `Branch ${index}`, type: { name: 'region' } },
  }));
  const pie = makeDataBranches(branches);
  expect(pie.map(({ value, svg }) => [value, svg.fill])).toEqual(slices);
  const others = t('affiliate.other_branches', { name: 'region', value: 5 });
  expect(pie.at(-1)?.name).toBe(count === 8 ? others : `Branch ${count - 1}`);
});

test('branches without revenue give no pie', () => {
  expect(makeDataBranches([{ total_revenue: 0 }])).toEqual([]);
  expect(makeDataBranches([{ total_revenue: 5 }, {}])).toEqual([]);
});

test.each<[string, number, (number | undefined)[]]>([
  ['fifteen months, the last two before this one', 15, [0, 0, 15, 14, 13, 12, 11, 10, 9, 8, 7, 6]],
  ['seventeen months up to this one', 17, [17, 16, 15, 14, 13, 12, 11, 10, 9, 8, 7, 6]],
  ['nothing', 0, Array(12).fill(0)],
])('the small chart of %s shows the last twelve, newest first', (_, count, values) => {
  expect(getDataMiniChartAdvocate(history(count)).map(({ value }) => value)).toEqual(values);
});

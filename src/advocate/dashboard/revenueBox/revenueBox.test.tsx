import { fireEvent, render, screen } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { type ChartMonth, getListMonth } from '../../../foundation/formats/advocateChart';
import { type Point, pointsInView, stepOf } from './monthScale';
import { monthsOf } from './months';
import RevenueBranchComponent from './RevenueBranchComponent';
import { wholeShares } from './wholeShares';

test.each([
  [0, 1],
  [3.2, 1],
  [7.3, 2],
  [10, 2],
  [10.5, 5],
  [12, 5],
  [47, 10],
  [123.4, 25],
])('for %d million at most the grid has steps of %d', (largest, step) => {
  expect(stepOf(largest, 5)).toBe(step);
});

test('only the months in view decide on the scale, or all of them when they are few', () => {
  const points = Array.from({ length: 12 }, (_, index): Point => [index + 1, index]);
  const places = (list: readonly Point[]) => list.map(([place]) => place);
  const view = { width: 375, cell: 50 };
  expect(places(pointsInView(points, { ...view, offset: 0 }))).toEqual([1, 2, 3, 4, 5, 6, 7]);
  expect(places(pointsInView(points, { ...view, offset: 230 }))).toEqual([5, 6, 7, 8, 9, 10, 11, 12]);
  expect(pointsInView(points.slice(0, 7), { ...view, offset: 230 })).toHaveLength(7);
});

test.each([
  [
    [50.5, 49.5],
    [51, 49],
  ],
  [
    [28.6, 28.6, 21.4, 21.4],
    [29, 29, 21, 21],
  ],
  [
    [99.9, 0.1],
    [100, 0],
  ],
  [[], []],
])('the shares %j are told as %j, which are a hundred together', (shares, expected) => {
  expect(wholeShares(shares)).toEqual(expected);
});

test('a month that comes as a number has its place in the chart', () => {
  const [first] = monthsOf([{ month: 202612 as unknown as string, revenue: 1 }]);
  expect(getListMonth([first as ChartMonth]).at(-2)?.label).toBe('Dec');
});

const lastMonth = dayjs().subtract(1, 'month');
const months = [
  { month: lastMonth.subtract(1, 'month').format('YYYY-MM'), revenue: 7_000_000, earnings: 700_000 },
  { month: lastMonth.format('YYYY-MM'), revenue: 29_000_000, earnings: 2_900_000 },
];
const chart = { total_revenue: 36_000_000, total_earnings: 3_600_000 };

test('the newest statistics stand under their own month, and a pressed month takes their place', () => {
  render(<RevenueBranchComponent organization_statistic={months} dataChart={chart} allow_member_access_earning />);
  for (const sum of ['Revenue', 'Earnings']) screen.getByText(`${sum} ${lastMonth.format('MMM YYYY')}`);
  screen.getByText('2.900.000 đ');
  fireEvent.press(screen.getByTestId(`chart-month-${months[0]?.month}`));
  screen.getByText('7.000.000 đ');
  screen.getByText('700.000 đ');
  expect(screen.queryByText('29.000.000 đ')).toBeNull();
});

test('without the right to see earnings none are there', () => {
  render(
    <RevenueBranchComponent
      organization_statistic={months}
      dataChart={chart}
      allow_member_access_earning={false}
      is_leaf
    />,
  );
  screen.getByText('36.000.000 đ');
  expect(screen.queryByText(/900\.000|600\.000|earnings/i)).toBeNull();
});

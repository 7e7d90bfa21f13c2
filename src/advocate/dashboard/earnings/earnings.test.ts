import { earningOf, latestMonths, monthKey, taxOf } from './earningRules';

test('the newest two months are shown, the latest first', () => {
  const months = ['2023-12', '2024-02', '2024-01'].map((month) => ({ month }));
  expect(latestMonths(months).map(({ month }) => month)).toEqual(['2024-02', '2024-01']);
  expect([monthKey('2024-01'), monthKey('2023-12'), monthKey(undefined)]).toEqual([
    'moment.month1',
    'moment.month12',
    undefined,
  ]);
});

test.each([
  [{ earning: 0, commission_rate: 10, total_paid: 1_000_000, earning_after_tax: 0 }, 0, 0],
  [{ commission_rate: 10, earning_after_tax: 90_000 }, undefined, undefined],
  [{ earning: 100_000 }, 100_000, undefined],
  [{ commission_rate: 10, total_paid: 1_000_000, earning_after_tax: 90_000 }, 100_000, 10_000],
  [{ earning: 100_000, tax_value: 0, earning_after_tax: 90_000 }, 100_000, 0],
])('the order %j has earned %p, of which %p are taxes', (order, earning, tax) => {
  expect([earningOf(order), taxOf(order)]).toEqual([earning, tax]);
});

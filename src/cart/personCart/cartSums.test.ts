import type { CartItem } from '../../core/cart/records';
import { cartSums } from './cartSums';

const line = (id: number, vnd: number, usd: number, before = [vnd, usd]): CartItem => ({
  id,
  test_category: { id },
  amount: vnd,
  amount_by_currencies: { VND: { value: vnd }, USD: { value: usd } },
  new_purchase_amount: before[0],
  new_purchase_amount_by_currencies: { VND: { value: before[0] }, USD: { value: before[1] } },
});

test.each([
  ['nothing is struck out where nothing is taken off', [line(1, 6_000_000, 240)], 'VND', '6.000.000đ', undefined],
  ['what it was before', [line(1, 900_000, 36, [1_000_000, 40])], 'VND', '900.000đ', '1.000.000đ'],
  [
    'in dollars the former prices of the lines add up',
    [line(1, 1_000_000, 40, [1_900_000, 76.35]), line(2, 2_000_000, 80, [3_490_000, 139.25])],
    'USD',
    '$120.00',
    '$215.60',
  ],
  [
    'a missing price leaves no total',
    [line(1, 900_000, 36), { id: 2, test_category: { id: 2 } }],
    'VND',
    '–',
    undefined,
  ],
])('%s', (_, items, currency, total, before) => {
  expect(cartSums({ id: 1, items }, undefined, currency).total).toEqual({ total, before });
});

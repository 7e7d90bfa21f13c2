import type { CartItem } from '../../core/cart/records';
import { serviceGroups } from './serviceGroups';

const line = (id: number, service: number, amount: number, original_amount: number, voucher = 0): CartItem => ({
  id,
  test_category: { id: service, name: `Test ${service}` },
  amount,
  original_amount,
  voucher_extra_data: voucher ? { voucher_amount: voucher } : null,
});

const lines = [
  line(1, 9, 500, 500),
  line(2, 4, 300, 300),
  line(3, 4, 200, 300, 100),
  { ...line(4, 4, -50, 100, 150), is_unlock: true, unlock_customer: { name: 'An' } },
];

test('a row for each test with the best voucher first, then one for each unlock; no price below nothing', () => {
  const rows = serviceGroups(lines).map(({ lineIds, amount, before, vouchers }) => [lineIds, amount, before, vouchers]);
  expect(rows).toEqual([
    [[3, 2], 500, 600, { count: 1, saving: 100 }],
    [[1], 500, undefined, undefined],
    [[4], 0, 100, { count: 1, saving: 100 }],
  ]);
});

test('rows and total are read in one way, and a missing price is no price', () => {
  const prices = { VND: { value: 450 } };
  const rows = serviceGroups([
    { ...line(1, 4, 500, 500), amount_by_currencies: prices },
    { id: 2, test_category: { id: 5 } },
  ]);
  expect(rows.map(({ amount, before }) => [amount, before])).toEqual([
    [450, 500],
    [undefined, undefined],
  ]);
});

test('an advocate sees no discounts', () => {
  expect(serviceGroups(lines, true).every(({ before, vouchers }) => !before && !vouchers)).toBe(true);
});

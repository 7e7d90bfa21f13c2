import {
  arrangeServiceInCart,
  arrangeVoucherInService,
  getCountCartProfile,
  getFinalPriceOfService,
  getFinalPriceOfServiceUnLockByCurrency,
  getOriginalPriceOfService,
} from './cartArithmetic';

const line = (name: string, service?: number, voucher_amount?: number, is_unlock?: boolean) => ({
  name,
  is_unlock,
  test_category: service ? { id: service } : null,
  voucher_extra_data: { voucher_amount },
});
const names = (groups: { name: string }[][]) => groups.map((group) => group.map(({ name }) => name).join(' '));

test('a cart shows one group a service, and each unlock by itself', () => {
  const lines = [
    line('g'),
    line('h'),
    line('a', 70),
    line('b', 9, 5),
    line('c', 9, 5, true),
    line('d', 70, 10),
    line('e', 70, 20),
    line('f', 9, 0, true),
  ];
  expect(names(arrangeServiceInCart(lines))).toEqual(['b', 'e d a', 'g', 'h']);
  expect(names(arrangeServiceInCart(lines, true))).toEqual(['c', 'f']);
  expect(arrangeServiceInCart(undefined)).toEqual([]);
});

test('each discounted line stands with all lines of the same discount', () => {
  const lines = [line('a', 1, 10), line('b', 2, 10), line('c', 3), line('d', 4, 20)];
  expect(names(arrangeVoucherInService(lines))).toEqual(['a b', 'a b', 'd']);
});

test('a line without its final amount counts with its original one', () => {
  const lines = [
    { amount: 100, original_amount: 150 },
    { original_amount: 70 },
    { amount: 0, original_amount: 30 },
    {},
  ];
  expect(getFinalPriceOfService(lines)).toBe(170);
  expect(getOriginalPriceOfService(lines)).toBe(250);
  expect(getFinalPriceOfService(undefined)).toBe(0);
});

test('sums in a currency, and the count of a cart held by person', () => {
  const lines = [{ amount_by_currencies: { USD: { value: 12.5 }, VND: { value: 300_000 } } }, {}];
  expect(getFinalPriceOfServiceUnLockByCurrency(lines)).toBe(12.5);
  expect(getFinalPriceOfServiceUnLockByCurrency(lines, 'VND')).toBe(300_000);
  expect(getCountCartProfile([{ items: [1, 2] }, {}, { items: [3] }])).toBe(3);
});

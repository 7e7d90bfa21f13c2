import type { CartItem } from '../../core/cart/records';
import type { Voucher } from '../../core/payments/records';
import { lineVouchers } from './lineVouchers';

const alone = (voucher_amount?: number, id = 1): Voucher => ({
  id,
  voucher_amount,
  campaign: { id, apply_voucher_type: 1 },
});
const extra = (voucher_amount: number, id: number, is_infinite_voucher = false): Voucher => ({
  id,
  voucher_amount,
  voucher_amount_by_currencies: {
    VND: { formatted: `${voucher_amount}đ` },
    USD: { formatted: `$${voucher_amount / 25_000}` },
  },
  campaign: { id: 50, apply_voucher_type: 2, is_infinite_voucher },
});
const line = (vouchers: Voucher[], available_vouchers: Voucher[] = []): CartItem => ({
  id: 7,
  original_amount: 300_000,
  vouchers,
  available_vouchers,
});
const look = (item: CartItem, listed?: Voucher[]) => {
  const found = lineVouchers(item, { listed, currencyCode: 'USD' });
  return found && [found.savings.join(), found.more, found.extras, found.canChoose];
};

test.each<[string, CartItem, Voucher[] | undefined, unknown]>([
  ['no voucher at all', line([]), undefined, undefined],
  ['two that come on top', line([], [extra(1, 1), extra(1, 2)]), undefined, ['', 0, 2, true]],
  ['never used up, they count once', line([], [extra(1, 1, true), extra(1, 2, true)]), undefined, ['', 0, 1, true]],
  ['a third', line([alone(100_000)]), undefined, ['33%', 0, 0, true]],
  ['more than the price', line([alone(400_000)]), undefined, ['100%', 0, 0, true]],
  ['a price unknown', { ...line([alone(75_000)]), original_amount: undefined }, undefined, ['75.000đ', 0, 0, true]],
  ['worth nobody knows what', line([alone()]), undefined, ['', 0, 0, true]],
  ['worth nothing', line([alone(0)]), undefined, ['', 0, 0, true]],
  ['three', line([alone(75_000), extra(50_000, 2), extra(1, 3)]), undefined, ['25%,$2', 1, 0, true]],
  ['older cart: always đồng', line([extra(50_000, 2)]), [], ['50.000đ', 0, 0, true]],
  ['older cart: no way to a page without a choice', line([]), [alone(75_000)], undefined],
  ['older cart: nothing to choose', line([alone(75_000)]), [], ['25%', 0, 0, false]],
])('%s', (_, item, listed, expected) => {
  expect(look(item, listed)).toEqual(expected);
});

test('an older cart hands over what can be added and taken off, the newest one everything', () => {
  const [discount, top, other] = [alone(75_000), extra(50_000, 2), extra(10_000, 3)];
  const ids = (vouchers: readonly Voucher[] = []) => vouchers.map(({ id }) => id);
  const old = lineVouchers(line([discount, top]), { listed: [other] })?.params;
  expect([ids(old?.vouchers), ids(old?.avai_vouchers), old?.takesAll]).toEqual([[2], [3, 2], false]);
  const current = lineVouchers(line([discount, top], [other]), {})?.params;
  expect([ids(current?.vouchers), ids(current?.avai_vouchers), current?.takesAll]).toEqual([[1, 2], [3, 1, 2], true]);
});

import { VoucherType } from '../../foundation/constants/commerce';
import { getListAvailableVoucher, getListShop, type Sellable } from '../../foundation/formats/shopLists';
import { filterVoucher, savingOn } from './vouchers';

test('equal vouchers show once, with their number', () => {
  const voucher = (id: number, campaign: number, value: number, is_infinite_voucher = false) => ({
    id,
    value,
    expired_at: '2024-05-01',
    campaign: { id: campaign, is_infinite_voucher },
  });
  const vouchers = [1, 2, 3].map((id) => voucher(id, 8, 50));
  vouchers.push(voucher(4, 8, 60), voucher(5, 9, 50, true), voucher(6, 9, 50, true));
  expect(filterVoucher(vouchers).map(({ id, count }) => [id, count])).toEqual([
    [1, 3],
    [4, 1],
    [5, 1],
  ]);
});

const voucher = {
  id: 1,
  value: 100_000,
  value_by_currencies: { VND: { value: 100_000 }, USD: { value: 4 } },
  including_service: [
    { service: { id: 7 }, voucher_type: VoucherType.PERCENTAGE, value: 10 },
    {
      service: { id: 8 },
      voucher_type: VoucherType.VALUE,
      value: 700_000,
      value_by_currencies: { USD: { value: 28 } },
    },
  ],
};

test.each<[string, number, string, number, number]>([
  ['ten per cent', 7, 'VND', 500_000, 50_000],
  ['no more than the price', 8, 'VND', 500_000, 500_000],
  ['its own value on any other service', 9, 'VND', 500_000, 100_000],
  ['per cent in any currency', 7, 'USD', 20, 2],
  ['no more than the price in another currency', 8, 'USD', 20, 20],
  ['its own value there', 9, 'USD', 20, 4],
  ['nothing that nobody can tell', 9, 'EUR', 20, 0],
])('a voucher saves %s', (_, service, currency, price, saving) => {
  expect(savingOn(voucher, service, price, currency)).toBe(saving);
});

test('the shop shows at most five discounted services, each once', () => {
  const discount = { voucher: 1, voucher_type: 1, voucher_value: 10 };
  const discounted = (id: number) => ({ id, best_purchase_price: discount });
  const groups: { test_categories?: Sellable[] }[] = [
    { test_categories: [discounted(1), { id: 2, best_purchase_price: { voucher: 1 } }] },
    {},
    {
      test_categories: [
        discounted(1),
        { id: 3, best_unlock_price: discount },
        { id: 4, best_unlock_price: discount, unlockable_customers: [{}] },
        ...[5, 6, 7, 8].map(discounted),
      ],
    },
  ];
  expect(getListShop(groups).map(({ id }) => id)).toEqual([1, 4, 5, 6, 7]);
});

test('services on which a voucher can be used', () => {
  const best_price = { voucher: 1 };
  const test_categories = [
    { id: 1, best_price },
    { id: 1, best_price },
    { id: 2 },
    { id: 3, best_price, included_services: [{}] },
  ];
  expect(getListAvailableVoucher([{ test_categories }])).toEqual([{ id: 1, best_price }]);
});

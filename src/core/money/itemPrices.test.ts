import type { CurrencyPrices } from '../../foundation/prices';
import type { BestPrice, Price, ShopService } from '../shop/records';
import { type ClassicPriceOptions, classicPrice, profilePrice, salePrice } from './itemPrices';

const map = (value: number): CurrencyPrices => ({ VND: { value }, USD: { value: value / 25_000 } });
const price = (value: number): Price => ({ price: value, price_by_currencies: map(value) });
const best = (value: number, original: number, more: Partial<BestPrice> = {}): BestPrice => ({
  ...price(value),
  original_price: original,
  original_price_by_currencies: map(original),
  ...more,
});
const voucher = { id: 1 };
const item = (more: Partial<ShopService>): ShopService => ({ id: 1, ...price(1_000_000), ...more });
const plain = item({ best_purchase_price: best(1_000_000, 1_000_000, { voucher: null }) });
const withVoucher = item({ best_purchase_price: best(800_000, 1_000_000, { voucher, voucher_corporation_id: 5 }) });
const onSale: Partial<ShopService> = { limited_sale: { purchase: price(800_000), unlock: price(0) } };
const person = { unlockable_customers: [{ id: 9 }] };
const promotion = {
  is_promotion_valid: true,
  promotion_price: 900_000,
  promotion_price_by_currencies: map(900_000),
};
const advocate_price = { ...price(1_000_000), best_price: 700_000, best_price_by_currencies: map(700_000) };

test.each<[string, ShopService, ClassicPriceOptions, unknown[]]>([
  ['a plain price', plain, {}, ['1.000.000đ']],
  ['a voucher', withVoucher, {}, ['800.000đ', '1.000.000đ', 20, 'voucher', 5]],
  ['a sale at the price of the voucher', { ...withVoucher, ...onSale }, {}, ['800.000đ', '1.000.000đ', 20]],
  ['no sale in a list of discounts', { ...plain, ...onSale }, { isDiscount: true }, ['1.000.000đ']],
  ['no sale for an organisation', { ...plain, ...onSale }, { isCorporate: true }, ['1.000.000đ']],
  [
    'a dearer sale',
    { ...withVoucher, limited_sale: { purchase: price(900_000) } },
    {},
    ['800.000đ', '1.000.000đ', 20, 'voucher', 5],
  ],
  [
    'a promotion',
    { ...plain, ...promotion, best_purchase_price: best(900_000, 1_000_000) },
    {},
    ['900.000đ', '1.000.000đ'],
  ],
  [
    'unlocking',
    { ...plain, ...person, best_unlock_price: best(500_000, 600_000, { voucher }) },
    {},
    ['500.000đ', '600.000đ', 16, 'voucher'],
  ],
  [
    'unlocking without a discount',
    { ...plain, ...person, best_unlock_price: best(600_000, 600_000) },
    {},
    ['600.000đ', '1.000.000đ'],
  ],
  ['unlocking without a best price', { ...plain, ...person, unlock_price: 600_000 }, {}, ['600.000đ', '1.000.000đ']],
  [
    'for an advocate',
    { ...withVoucher, advocate_price },
    { showOriginalPrice: true, isAffiliateMode: true },
    ['700.000đ', '1.000.000đ'],
  ],
  ['the full price', withVoucher, { showOriginalPrice: true }, ['1.000.000đ']],
  [
    'a voucher whose price nobody has told',
    item({ best_purchase_price: { original_price: 1_000_000, voucher } }),
    {},
    ['–', '1.000.000đ', undefined, 'voucher'],
  ],
])('classic shop: %s', (_, product, options, [now, before, saving, hasVoucher, corporationId]) => {
  const told = classicPrice(product, 'VND', options);
  expect([told.now, told.before, told.saving, told.hasVoucher, told.corporationId]).toEqual([
    now,
    before,
    saving,
    Boolean(hasVoucher),
    corporationId,
  ]);
});

test('a sale is compared in đồng and shown in the chosen currency', () => {
  expect(classicPrice({ ...plain, ...onSale }, 'USD')).toMatchObject({ now: '$32.00', before: '$40.00', saving: 20 });
  const dearer = { ...withVoucher, limited_sale: { purchase: price(900_000) } };
  expect(classicPrice(dearer, 'USD')).toMatchObject({ now: '$32.00', hasVoucher: true });
});

test('prices that stand together have one currency', () => {
  const unlock = { ...plain, ...person, unlock_price: 600_000 };
  expect(classicPrice(unlock, 'USD')).toMatchObject({ now: '600.000đ', before: '1.000.000đ' });
});

test('the price for one person is told against a new purchase, its badge against the same purchase', () => {
  const purchase = {
    original_new_purchase_price: 1_000_000,
    original_new_purchase_price_by_currencies: map(1_000_000),
  };
  const told = (best_price: BestPrice, currency = 'VND') =>
    profilePrice({ best_price: { ...best_price, ...purchase } }, currency);
  expect(told(best(1_000_000, 1_000_000))).toEqual({ now: '1.000.000đ', hasVoucher: false });
  expect(told(best(600_000, 600_000))).toEqual({ now: '600.000đ', before: '1.000.000đ', hasVoucher: false });
  expect(told(best(300_000, 600_000, { voucher }), 'USD')).toEqual({
    now: '$12.00',
    before: '$40.00',
    saving: 50,
    hasVoucher: true,
  });
});

const sold = (unlock: number, fullUnlock: number, purchase: number, fullPurchase: number): ShopService => ({
  id: 1,
  best_price_unlock: unlock,
  best_price_unlock_by_currencies: map(unlock),
  original_price_unlock: fullUnlock,
  original_price_unlock_by_currencies: map(fullUnlock),
  best_price_buy_new: purchase,
  best_price_buy_new_by_currencies: map(purchase),
  original_price_buy_new: fullPurchase,
  original_price_buy_new_by_currencies: map(fullPurchase),
});

test.each<[string, ShopService, (string | number | undefined)[]]>([
  [
    'a range',
    sold(500_000, 500_000, 750_000, 1_000_000),
    ['500.000đ - 750.000đ', '500.000đ - 1.000.000đ', 25, '500.000đ'],
  ],
  [
    'one price for both',
    sold(750_000, 1_000_000, 750_000, 750_000),
    ['750.000đ', '1.000.000đ - 750.000đ', 25, '750.000đ'],
  ],
  ['a new purchase alone', sold(0, 0, 750_000, 750_000), ['750.000đ', undefined, undefined, undefined]],
  ["a partner's product", { id: 1, type: 'Product', ...price(50_000) }, ['50.000đ', undefined, undefined, undefined]],
  ['nothing to pay', sold(0, 0, 0, 0), ['0đ', undefined, undefined, undefined]],
])('current shop: %s', (_, product, expected) => {
  const { now, before, saving, unlock } = salePrice(product, 'VND');
  expect(
    [now, before, saving, unlock].map((text) => (typeof text === 'string' ? text.replaceAll('\u00a0', ' ') : text)),
  ).toEqual(expected);
});

it('a price that is missing is no reduction of the former one', () => {
  expect(salePrice({ id: 1, original_price_buy_new: 100_000 }, 'VND')).toEqual({ now: '–', hasVoucher: false });
});

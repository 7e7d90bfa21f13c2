/*
 * Checks which price a buyer sees and which voucher is applied. The table of prices runs a service
 * through `buyPrices`, `priceLines` and `writePrices` and compares the final texts, so a failure
 * may stem from any of the three. The remaining tests look at the voucher itself: whether a sale
 * leaves it unused, and which one `chooseVoucher` takes.
 */
import type { CurrencyPrices } from '../../foundation/prices';
import type { Voucher } from '../payments/records';
import type { BestPrice, Price, ShopService } from '../shop/records';
import { buyPrices, chooseVoucher, priceLines, servedVoucher } from './buyPrices';
import { writePrices } from './itemPrices';

/**
 * One fixed rate keeps both currencies in step: 1.000.000 dong is $40 and 200.000 is $8.
 */
const map = (value: number): CurrencyPrices => ({ VND: { value }, USD: { value: value / 25_000 } });
const price = (value: number): Price => ({ price: value, price_by_currencies: map(value) });
/**
 * The voucher amount is the difference of the two prices, so `best(800_000, 1_000_000)` carries
 * 200.000.
 */
const best = (value: number, original: number, voucher: Voucher | null = null): BestPrice => ({
  ...price(value),
  original_price: original,
  original_price_by_currencies: map(original),
  voucher,
  voucher_amount_by_currencies: map(original - value),
});
const off = (id: number, value: number): Voucher => ({
  id,
  value,
  value_by_currencies: map(value),
  campaign: { id },
});
/**
 * Has no `unlockable_customers`, so its unlock line stays undefined, despite the unlock price,
 * until `forOne` is added.
 */
const item: ShopService = {
  id: 1,
  ...price(1_000_000),
  best_purchase_price: best(800_000, 1_000_000, off(7, 200_000)),
  best_unlock_price: best(500_000, 500_000),
};
const forOne = { unlockable_customers: [{ id: 9 }] };
const promotion = { is_promotion_valid: true, promotion_price: 900_000, promotion_price_by_currencies: map(900_000) };

/**
 * Gives the purchase texts, then the unlock texts. Each is the current price followed by the
 * former one, which is left out when there is none; a line that isn't offered stays undefined.
 */
function texts(product: ShopService, vouchers: { purchase?: Voucher; unlock?: Voucher }, currency = 'VND') {
  const lines = priceLines(product, buyPrices(product, vouchers));
  return [lines.purchase, lines.unlock].map(
    (line) => line && writePrices([line.now, line.before].filter(Boolean), currency),
  );
}

test.each<[string, ShopService, { purchase?: Voucher; unlock?: Voucher }, unknown[], string?]>([
  ['no voucher', item, {}, [['1.000.000đ'], undefined]],
  [
    'the voucher of the service',
    item,
    { purchase: servedVoucher(item.best_purchase_price) },
    [['800.000đ', '1.000.000đ'], undefined],
  ],
  [
    'the same in dollars',
    item,
    { purchase: servedVoucher(item.best_purchase_price) },
    [['$32.00', '$40.00'], undefined],
    'USD',
  ],
  [
    'the same as the service has rounded it',
    {
      ...item,
      best_purchase_price: {
        ...best(800_000, 1_000_000, off(7, 200_000)),
        price_by_currencies: { USD: { value: 32.01 } },
      },
    },
    { purchase: off(7, 200_000) },
    [['$32.01', '$40.00'], undefined],
    'USD',
  ],
  [
    'the same when the service names no dollars',
    {
      ...item,
      best_purchase_price: { ...best(800_000, 1_000_000, off(7, 200_000)), price_by_currencies: undefined },
    },
    { purchase: off(7, 200_000) },
    [['$32.00', '$40.00'], undefined],
    'USD',
  ],
  ['another one', item, { purchase: off(8, 50_000) }, [['950.000đ', '1.000.000đ'], undefined]],
  ['one that is worth more than the test', item, { purchase: off(8, 2_000_000) }, [['0đ', '1.000.000đ'], undefined]],
  [
    'a sale beats the voucher',
    { ...item, limited_sale: { purchase: price(800_000) } },
    { purchase: off(8, 250_000) },
    [['800.000đ', '1.000.000đ'], undefined],
  ],
  [
    'a dearer sale does not, whatever the currency',
    { ...item, limited_sale: { purchase: price(900_000) } },
    { purchase: off(7, 200_000) },
    [['$32.00', '$40.00'], undefined],
    'USD',
  ],
  ['a promotion', { ...item, ...promotion }, {}, [['900.000đ', '1.000.000đ'], undefined]],
  [
    'a promotion with a voucher',
    { ...item, ...promotion },
    { purchase: off(8, 100_000) },
    [['800.000đ', '900.000đ'], undefined],
  ],
  [
    'a price that nobody has told',
    { id: 1, ...forOne, best_purchase_price: { voucher: off(7, 200_000) } },
    { purchase: off(8, 50_000), unlock: off(8, 50_000) },
    [['–'], ['–']],
  ],
  [
    'the price with a voucher where that without it is missing',
    { id: 1, best_purchase_price: { ...price(800_000), voucher: off(7, 200_000) } },
    { purchase: off(7, 200_000) },
    [['800.000đ'], undefined],
  ],
  ['unlocking', { ...item, ...forOne }, { unlock: off(8, 100_000) }, [['1.000.000đ'], ['400.000đ', '500.000đ']]],
])('%s', (_, product, vouchers, expected, currency = 'VND') => {
  expect(texts(product, vouchers, currency)).toEqual(expected);
});

// The sale at 700.000 is below the 800.000 that the voucher would give, so the result must not
// name the voucher as applied.
test('a voucher that a sale has beaten is not used up', () => {
  const prices = buyPrices({ ...item, limited_sale: { purchase: price(700_000) } }, { purchase: off(7, 200_000) });
  expect(prices.purchase.voucher).toBeUndefined();
});

test.each<[string, Partial<Parameters<typeof chooseVoucher>[0]>, number | undefined]>([
  ['at first what the service has chosen, even nothing', {}, undefined],
  ['the choice of the service', { served: off(2, 10) }, 2],
  ['the choice of the user', { served: off(2, 10), picked: off(1, 5) }, 1],
  ['no choice that has gone', { served: off(2, 10), picked: off(9, 5) }, 2],
  ['after a change of the cart the one that saves most, the first of equals', { isRefreshed: true }, 2],
  ['none that saves nothing', { isRefreshed: true, listed: [off(1, 0)] }, undefined],
])('takes %s', (_, choice, id) => {
  // Vouchers 2 and 3 save the same, so the order of the list decides between them. Voucher 9 isn't
  // listed, which is why picking it falls back to the served one.
  const listed = [off(1, 10), off(2, 30), off(3, 30)];
  // `choice` is spread last so that a case can replace any default, even `listed`.
  expect(chooseVoucher({ listed, isRefreshed: false, savingOf: ({ value = 0 }) => value, ...choice })?.id).toBe(id);
});

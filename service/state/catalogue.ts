import type { TestReport } from '../../src/core/reports/records';
import type { BestPrice, ShopCategory, ShopService } from '../../src/core/shop/records';
import { VoucherType } from '../../src/foundation/constants/commerce';
import { currencies } from '../money';
import { icon, productPictures, productRow } from '../pictures';
import { categories, isTest, type Product, products } from '../samples/products';
import type { Worded } from '../words';
import type { Account } from '../world';
import { bestVoucher } from './lineVouchers';
import { fullPrice, isOnSale, priceOf } from './offers';
import { type Person, reportsOf, testsOf } from './people';
import { hasSample, SAMPLES, serviceRecord } from './results';

/** With the voucher that saves most, among the standing offer and the user's own. */
export function bestPrice(product: Product, isUnlock: boolean, account?: Account): Worded<BestPrice> {
  const full = fullPrice(product, isUnlock);
  const voucher = bestVoucher(product, isUnlock, account);
  const saving = Math.min(voucher?.value ?? 0, full);
  return {
    price: full - saving,
    price_by_currencies: currencies(full - saving),
    original_price: full,
    original_price_by_currencies: currencies(full),
    voucher: voucher ?? null,
    ...(voucher && {
      voucher_type: VoucherType.VALUE,
      voucher_value: saving,
      voucher_amount_by_currencies: currencies(saving),
    }),
  };
}

/** Of a new purchase: the better one of sale and voucher. */
const lowestPrice = (product: Product, account?: Account): number =>
  Math.min(priceOf(product), bestPrice(product, false, account).price ?? product.price);

/** Persons whose sample is at the laboratory, and who don't have this test yet. */
export const unlockable = (product: Product, people: Person[]) =>
  product.unlockPrice
    ? people
        .filter((person) => reportsOf(person).length && !testsOf(person).some((test) => test.product === product.id))
        .map(({ id, name }) => ({ id, name }))
    : [];

/** As the reports answer it. */
const sampleReport = (product: Product): Worded<TestReport> => ({
  id: SAMPLES + product.id,
  service: serviceRecord(product),
  has_issued: true,
});

/** A product as the classic shop sells it, to nobody in particular or to a user. */
export function productRecord(product: Product, account?: Account): Worded<ShopService> {
  const { id, texts, price, unlockPrice } = product;
  const images = [productPictures(id)];
  const persons = unlockable(product, account?.people ?? []);
  return {
    ...texts,
    id,
    images,
    sample_report: hasSample(product) ? sampleReport(product) : null,
    preview_images: images,
    detail_images: images,
    for_sale: true,
    price,
    price_by_currencies: currencies(price),
    lowest_price_by_currencies: currencies(lowestPrice(product, account)),
    best_purchase_price: bestPrice(product, false, account),
    ...(unlockPrice && { unlock_price: unlockPrice, best_unlock_price: bestPrice(product, true, account) }),
    ...(isOnSale(product) && {
      limited_sale: { purchase: { price: priceOf(product), price_by_currencies: currencies(priceOf(product)) } },
    }),
    unlockable_customers: persons,
    advocate_price: {
      price,
      price_by_currencies: currencies(price),
      best_price: priceOf(product),
      best_price_by_currencies: currencies(priceOf(product)),
    },
  };
}

/** As the current shop sells it, in its lists. */
export function saleRecord(product: Product, account?: Account): Worded<ShopService> {
  const { unlockPrice = 0, price } = product;
  const purchase = lowestPrice(product, account);
  const unlock = unlockPrice && bestPrice(product, true, account).price;
  return {
    ...productRecord(product, account),
    ...(!isTest(product) && { type: 'Product' }),
    best_price_buy_new: purchase,
    best_price_buy_new_by_currencies: currencies(purchase),
    original_price_buy_new: price,
    original_price_buy_new_by_currencies: currencies(price),
    best_price_unlock: unlock,
    best_price_unlock_by_currencies: currencies(unlock ?? 0),
    original_price_unlock: unlockPrice,
    original_price_unlock_by_currencies: currencies(unlockPrice),
  };
}

export const categoryRecords = (recordOf: (product: Product) => Worded<ShopService>): Worded<ShopCategory>[] =>
  categories.map(({ id, name, motif, colour, type, isStarred = false }) => {
    const own = products.filter(({ category }) => category === id);
    // Others than the first ones, which stand right below
    const shown = own.length > 5 ? own.slice(3, 6) : own;
    return {
      id,
      name,
      image: productRow(shown.map((product) => product.id)),
      icon: icon(motif, colour),
      type,
      is_starred: isStarred,
      number_of_starred_services_to_show: 3,
      test_categories: own.map(recordOf),
    };
  });

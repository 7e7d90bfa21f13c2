import type { Voucher } from '../../src/core/payments/records';
import type { TestReport } from '../../src/core/reports/records';
import type { BestPrice, ShopCategory, ShopService } from '../../src/core/shop/records';
import { VoucherType } from '../../src/foundation/constants/commerce';
import { dayText } from '../days';
import { currencies, inWords } from '../money';
import { icon, productPictures, productRow } from '../pictures';
import { categories, isTest, type Product, products } from '../samples/products';
import { type Worded, words } from '../words';
import { type Person, reportsOf } from './people';
import { SAMPLES, serviceRecord } from './results';

/** What it costs now: the standing offers are part of the price. */
export const priceOf = ({ price, unlockPrice, saving = 0 }: Product, isUnlock = false): number =>
  isUnlock ? (unlockPrice ?? price) : price - saving;

const onSale: readonly number[] = [221];

/** Its saving ends soon, and comes without a voucher. */
export const isOnSale = ({ id }: Product): boolean => onSale.includes(id);

/** The standing offer of a product, as a voucher that nobody needs to enter. */
export function offerOf(product: Product): Worded<Voucher> | null {
  const { id, name, saving } = product;
  if (!saving || isOnSale(product)) return null;
  return {
    id: 9000 + id,
    value: saving,
    value_by_currencies: currencies(saving),
    is_valid: true,
    expired_at: dayText(30),
    campaign: {
      id: 9000 + id,
      name,
      voucher_title: words('Offer of the month', 'Ưu đãi tháng này', '本月优惠'),
      voucher_highlight: words(`${inWords(saving)} off`, `Giảm ${inWords(saving)}`, `立减 ${inWords(saving)}`),
      apply_voucher_type: 1,
      preview_image: productPictures(id).thumbnail,
    },
  };
}

export function bestPrice(product: Product, isUnlock: boolean): Worded<BestPrice> {
  const offer = isUnlock ? null : offerOf(product);
  const price = offer || isUnlock ? priceOf(product, isUnlock) : product.price;
  const full = isUnlock ? price : product.price;
  return {
    price,
    price_by_currencies: currencies(price),
    original_price: full,
    original_price_by_currencies: currencies(full),
    voucher: offer,
    ...(offer && {
      voucher_type: VoucherType.VALUE,
      voucher_value: product.saving,
      voucher_amount_by_currencies: currencies(product.saving ?? 0),
    }),
  };
}

/** Persons whose sample is at the laboratory, and who don't have this test yet. */
export const unlockable = (product: Product, people: Person[]) =>
  product.unlockPrice
    ? people
        .filter((person) => reportsOf(person).length && !person.tests.some((test) => test.product === product.id))
        .map(({ id, name }) => ({ id, name }))
    : [];

/** As the reports answer it. */
const sampleReport = (product: Product): Worded<TestReport> => ({
  id: SAMPLES + product.id,
  service: serviceRecord(product),
  has_issued: true,
});

/** A product as the classic shop sells it. */
export function productRecord(product: Product, people: Person[] = []): Worded<ShopService> {
  const { id, texts, price, unlockPrice } = product;
  const images = [productPictures(id)];
  const persons = unlockable(product, people);
  return {
    ...texts,
    id,
    images,
    sample_report: product.report ? sampleReport(product) : null,
    preview_images: images,
    detail_images: images,
    for_sale: true,
    price,
    price_by_currencies: currencies(price),
    lowest_price_by_currencies: currencies(priceOf(product)),
    best_purchase_price: bestPrice(product, false),
    ...(unlockPrice && { unlock_price: unlockPrice, best_unlock_price: bestPrice(product, true) }),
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
export function saleRecord(product: Product): Worded<ShopService> {
  const { unlockPrice = 0, price } = product;
  const purchase = priceOf(product);
  return {
    ...productRecord(product),
    ...(!isTest(product) && { type: 'Product' }),
    best_price_buy_new: purchase,
    best_price_buy_new_by_currencies: currencies(purchase),
    original_price_buy_new: price,
    original_price_buy_new_by_currencies: currencies(price),
    best_price_unlock: unlockPrice,
    best_price_unlock_by_currencies: currencies(unlockPrice),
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

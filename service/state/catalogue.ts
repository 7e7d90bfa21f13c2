import type { Voucher } from '../../src/core/payments/records';
import type { BestPrice, ShopCategory, ShopService } from '../../src/core/shop/records';
import { buyType, VoucherType } from '../../src/foundation/constants/commerce';
import { dayText } from '../days';
import { currencies } from '../money';
import { icon, pictureSizes, tile } from '../pictures';
import { categories, type Product, products } from '../samples/products';
import type { Worded } from '../words';
import { type Person, reportsOf } from './people';

/** What it costs now: the standing offers are part of the price. */
export const priceOf = ({ price, unlockPrice, saving = 0 }: Product, isUnlock = false): number =>
  isUnlock ? (unlockPrice ?? price) : price - saving;

/** The standing offer of a product, as a voucher that nobody needs to enter. */
const offerOf = ({ id, name, saving, motif, colour }: Product): Worded<Voucher> | null =>
  saving
    ? {
        id: 9000 + id,
        value: saving,
        value_by_currencies: currencies(saving),
        is_valid: true,
        expired_at: dayText(30),
        campaign: { id: 9000 + id, name, apply_voucher_type: 1, preview_image: tile(motif, colour) },
      }
    : null;

function bestPrice(product: Product, isUnlock: boolean): Worded<BestPrice> {
  const price = priceOf(product, isUnlock);
  const full = isUnlock ? price : product.price;
  const offer = isUnlock ? null : offerOf(product);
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
const unlockable = (product: Product, people: Person[]) =>
  product.unlockPrice
    ? people
        .filter((person) => reportsOf(person).length && !person.tests.some((test) => test.product === product.id))
        .map(({ id, name }) => ({ id, name }))
    : [];

/** A product as the classic shop sells it. */
export function productRecord(product: Product, people: Person[] = []): Worded<ShopService> {
  const { id, texts, price, unlockPrice, motif, colour } = product;
  const images = [pictureSizes(motif, colour)];
  const persons = unlockable(product, people);
  return {
    ...texts,
    id,
    images,
    preview_images: images,
    detail_images: images,
    for_sale: true,
    price,
    price_by_currencies: currencies(price),
    lowest_price_by_currencies: currencies(persons.length ? priceOf(product, true) : priceOf(product)),
    best_purchase_price: bestPrice(product, false),
    ...(unlockPrice && { unlock_price: unlockPrice, best_unlock_price: bestPrice(product, true) }),
    unlockable_customers: persons,
    advocate_price: {
      price,
      price_by_currencies: currencies(price),
      best_price: priceOf(product),
      best_price_by_currencies: currencies(priceOf(product)),
    },
  };
}

/** The same as it is sold to one person. */
export function productRecordFor(product: Product, person?: Person): Worded<ShopService> {
  const hasIt = person?.tests.some((test) => test.product === product.id) ?? false;
  const isUnlock = Boolean(!hasIt && product.unlockPrice && person && reportsOf(person).length);
  return {
    ...productRecord(product),
    best_price: {
      ...bestPrice(product, isUnlock),
      original_new_purchase_price: product.price,
      original_new_purchase_price_by_currencies: currencies(product.price),
      is_unlock: isUnlock,
    },
    buy_type: hasIt ? buyType.HAS_BOUGHT : buyType.NOT_BUY,
    can_buy: !hasIt,
    included_services: [],
  };
}

export const categoryRecords = (recordOf: (product: Product) => Worded<ShopService>): Worded<ShopCategory>[] =>
  categories.map(({ id, name, motif, colour, type, isStarred = false }) => ({
    id,
    name,
    image: icon(motif, colour),
    icon: icon(motif, colour),
    type,
    is_starred: isStarred,
    number_of_starred_services_to_show: 3,
    test_categories: products.filter(({ category }) => category === id).map(recordOf),
  }));

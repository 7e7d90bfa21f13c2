/*
 * Works out how a product stands for one shopper: its buy state, its price and the larger packages
 * that already contain it. The state and the price are found separately, each starting from the
 * person whom the shopper stands for, and the exported functions lay both over the plain product
 * or shopper record. A missing shopper is allowed for the product record: the state then falls
 * through to the general case, but can_buy stays false.
 */
import type { BuyingProfile, ProfilePrice, ShopService } from '../../src/core/shop/records';
import { buyType } from '../../src/foundation/constants/commerce';
import { currencies } from '../money';
import { type Product, partsOf, productOf } from '../samples/products';
import type { Worded } from '../words';
import type { Account } from '../world';
import { type Shopper, type StoredCart, shopperRecord } from './carts';
import { bestPrice, productRecord } from './catalogue';
import { isOnSale, priceOf } from './offers';
import { isFor, isUpgradeFor, productsOf, reportsOf } from './people';

/** Whether and why not somebody can buy it, and which of the own tests tell the same. */
function stateFor(product: Product, { people, carts }: Account, shopper?: Shopper) {
  const { id } = product;
  const person = people.find((each) => each.id === shopper?.person);
  const own = person ? productsOf(person) : [];
  // Larger products that this person owns and that have this one among their parts.
  const includedIn = own.filter((larger) => partsOf[larger]?.includes(id));
  const holds = ({ lines }: StoredCart) => lines.some((line) => line.product === id && line.shopper === shopper?.id);
  const order = carts.prepared.find(({ cart }) => holds(cart));
  // Each state carries the packages and the prepared order, whichever case wins below, so an order
  // id can stand beside IN_CART too.
  const state = (buy_type: number) => ({ buy_type, includedIn, order: order?.id });

  // The first match wins, so the order of these checks matters: a product that is owned and also
  // lies in the cart counts as HAS_BOUGHT.
  if (own.includes(id)) return state(buyType.HAS_BOUGHT);
  if (includedIn.length) return state(buyType.INCLUDED_IN_OTHER);
  if (holds(carts.own)) return state(buyType.IN_CART);
  if (order) return state(buyType.SELECTED_AFFILIATE_ORDER);
  // With no person to check against, isFor is not asked and the product stays NOT_BUY.
  return state(person && !isFor(product, person) ? buyType.BUY_ANNOTHER : buyType.NOT_BUY);
}

function priceFor(product: Product, account: Account, shopper?: Shopper): Worded<ProfilePrice> {
  const person = account.people.find(({ id }) => id === shopper?.person);
  // An unlock needs a product with an unlock price and a person with at least one report.
  const isUnlock = Boolean(product.unlockPrice && person && reportsOf(person).length);
  const best = bestPrice(product, isUnlock, account);
  // A tie goes to the sale, which also clears the voucher, since the price no longer comes from
  // it. With a sale price of 80, a best price of 90 gives way, while one of 70 stays together with
  // its voucher. Unlocks never take the sale price.
  const isSale = !isUnlock && isOnSale(product) && priceOf(product) <= (best.price ?? 0);
  return {
    ...best,
    ...(isSale && { price: priceOf(product), price_by_currencies: currencies(priceOf(product)), voucher: null }),
    original_new_purchase_price: product.price,
    original_new_purchase_price_by_currencies: currencies(product.price),
    is_unlock: isUnlock,
    is_upgrade: isUnlock && isUpgradeFor(person, product.id),
    is_use_limited_sale: isSale,
  };
}

/**
 * An id without a product yields an empty array, which flatMap drops, so the list may be shorter
 * than the ids.
 */
const namesOf = (ids: number[]) => ids.flatMap((id) => productOf(id)?.name ?? []);

/** The same as it is sold to one person. */
export function productRecordFor(product: Product, account: Account, shopper?: Shopper): Worded<ShopService> {
  const { buy_type, includedIn, order } = stateFor(product, account, shopper);
  return {
    ...productRecord(product, account),
    best_price: priceFor(product, account, shopper),
    buy_type,
    can_buy: Boolean(shopper) && buy_type === buyType.NOT_BUY,
    included_services: namesOf(includedIn).map((name) => ({ name })),
    selected_affiliate_order_id: order ?? null,
  };
}

/** Somebody for whom a product can be bought, with the price. */
export const buyerRecord = (product: Product, account: Account, shopper: Shopper): Worded<BuyingProfile> => {
  const { buy_type, includedIn } = stateFor(product, account, shopper);
  return {
    ...shopperRecord(shopper),
    buy_type,
    included_services: namesOf(includedIn),
    best_price: priceFor(product, account, shopper),
  };
};

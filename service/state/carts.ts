import type { UserProfile } from '../../src/core/account/records';
import type { Cart, CartGroup, CartItem, CartVouchers, PendingOrder } from '../../src/core/cart/records';
import type { ShoppingProfile } from '../../src/core/shop/records';
import { cartPaylaterStatus, purchaseMethod as method } from '../../src/foundation/constants/commerce';
import type { Id } from '../../src/foundation/id';
import { dayText } from '../days';
import { currencies } from '../money';
import { MYSELF, shoppingRelationship } from '../samples/kits';
import { isTest, productOf, talks } from '../samples/products';
import { relationshipBetween, relationshipOf, yourself } from '../samples/relationships';
import type { Worded } from '../words';
import type { Account } from '../world';
import { type StoredOrder, waitingOrders } from './advocateOrders';
import { productRecord } from './catalogue';
import type { StoredLead, StoredRelative } from './leads';
import { lineVouchers } from './lineVouchers';
import { isOnSale } from './offers';
import { isUpgradeFor, type Person, reportsOf } from './people';

/** Somebody for whom the user shops; perhaps one of the tested persons. */
export interface Shopper {
  id: number;
  name: string;
  isUser?: boolean;
  person?: number;
  relationship?: Id;
}

export interface Line {
  id: number;
  product: number;
  shopper?: number;
  isUnlock?: boolean;
  /** The tested person for whom it unlocks further results. */
  unlockFor?: number;
  /** Chosen by the customer, the standing offer among them; absent: that offer. */
  vouchers?: Id[];
}

export interface StoredCart {
  id: number;
  lines: Line[];
  /** Everything now, or a fifth. */
  purchaseMethod?: number;
}

/** A cart whose prices are kept until it is paid. */
export interface LaterCart extends StoredCart {
  saved: Line[];
  /** Days */
  endsIn: number;
}

/** What the sample accounts say of their carts: products by their ids. */
export interface SampleCarts {
  cartId?: number;
  /** For nobody in particular. */
  cart?: number[];
  /** For each of the persons whom the account shops for, the user first. */
  cartFor?: number[][];
  /** The vouchers that lines carry, by their products. */
  cartVouchers?: Record<number, number[]>;
  purchaseMethod?: number;
  /** Consultations that are offered before checkout. */
  upsell?: number[];
  payLater?: { id: number; products: number[]; saved?: number[] }[];
}

export interface Carts {
  own: StoredCart;
  /** The one that the user fills as an advocate. */
  advocate: StoredCart;
  payLater: LaterCart[];
  /** Orders that an advocate has prepared and nobody has paid yet. */
  readonly prepared: StoredOrder[];
}

/** The user, and everybody whose sample was tested, as soon as there is a name. */
export const seedShoppers = (
  accountId: number,
  profile: Pick<UserProfile, 'name' | 'phone' | 'email'>,
  people: Person[],
  lead?: StoredLead,
): Shopper[] => [
  {
    id: lead?.id ?? accountId * 10,
    isUser: true,
    // As the profile has it, also after a change; whoever has just signed up has none yet
    get name() {
      return profile.name || profile.phone || profile.email || '';
    },
    person: people.find(({ name }) => name === profile.name)?.id,
  },
  ...people
    .filter(({ name }) => name && name !== profile.name)
    .map(({ id, name }, index) => ({
      id: accountId * 10 + index + 1,
      name,
      person: id,
      relationship: relationshipBetween(profile.name, name),
    })),
  ...(lead?.relatives ?? []).map(relativeShopper),
];

/** A relative of a lead, as the lead's own account has one. */
export const relativeShopper = ({ id, contact_name, relationship_to_lead }: StoredRelative): Shopper => ({
  id,
  name: String(contact_name ?? ''),
  relationship: shoppingRelationship(relationship_to_lead),
});

/** Whoever has been registered can be bought for; perhaps the user has done so before, by the name alone. */
export function shopFor({ shoppers, profile }: Account, { id, name }: Person, relationship?: Id): void {
  const isUser = Number(relationship) === MYSELF;
  const known = shoppers.find((shopper) => (isUser ? shopper.isUser : !shopper.person && shopper.name === name));
  if (known) known.person = id;
  else
    shoppers.push({ id: profile.id * 10_000 + id, name, person: id, relationship: shoppingRelationship(relationship) });
}

/** Somebody whose sample has given a report before pays for further results only. */
export function unlockOf(
  people: readonly Person[],
  shopper: Shopper | undefined,
  productId: number,
): Pick<Line, 'isUnlock' | 'unlockFor'> {
  const person = people.find(({ id }) => id === shopper?.person);
  const isUnlock = Boolean(person && productOf(productId)?.unlockPrice && reportsOf(person).length);
  return isUnlock ? { isUnlock, unlockFor: person?.id } : {};
}

export function seedCarts(
  accountId: number,
  shoppers: Shopper[],
  people: Person[],
  sample: SampleCarts,
  lead?: StoredLead,
): Carts {
  const { cart = [], cartFor = [], cartVouchers, purchaseMethod, payLater = [] } = sample;
  const first = accountId * 10;
  const stored = (id: number, products: number[]): StoredCart => ({
    id,
    lines: products.map((product, index) => ({ id: id * 100 + index, product })),
  });
  const own = stored(sample.cartId ?? first + 1, [...cartFor.flat(), ...cart]);
  const buyers = cartFor.flatMap((products, index) => products.map(() => shoppers[index]));
  return {
    own: {
      ...own,
      purchaseMethod,
      lines: own.lines.map((line, index) => ({
        ...line,
        shopper: buyers[index]?.id,
        ...unlockOf(people, buyers[index], line.product),
        ...(cartVouchers?.[line.product] && { vouchers: cartVouchers[line.product] }),
      })),
    },
    advocate: stored(first + 2, []),
    payLater: payLater.map(({ id, products, saved = [] }) => ({
      ...stored(id, products),
      saved: stored(id + 5000, saved).lines,
      endsIn: 9,
    })),
    get prepared() {
      return waitingOrders(lead);
    },
  };
}

export const shopperRecord = (shopper: Shopper): Worded<ShoppingProfile> => ({
  id: shopper.id,
  name: shopper.name,
  relationship: shopper.isUser ? yourself : relationshipOf(shopper.relationship),
  can_update_name: !shopper.isUser,
  can_delete: !shopper.isUser,
});

/** What one line costs: after its vouchers, or a fifth without them. */
export function itemRecord(account: Account, line: Line, purchaseMethod?: number): Worded<CartItem> {
  const { people, shoppers } = account;
  const { id, isUnlock = false, shopper: shopperId, unlockFor } = line;
  const product = productOf(line.product);
  const shopper = shoppers.find((one) => one.id === shopperId);
  const person = people.find((one) => one.id === (unlockFor ?? shopper?.person));
  const isFifth = purchaseMethod === method.pay20;

  const price = product?.price ?? 0;
  const original = (isUnlock ? product?.unlockPrice : undefined) ?? price;
  const { applied, available, saving } = isFifth
    ? { applied: [], available: [], saving: 0 }
    : lineVouchers(account, line, original);
  const sale = product && isOnSale(product) && !isUnlock ? (product.saving ?? 0) : 0;
  const amount = isFifth ? Math.round(original / 5) : original - Math.max(saving, sale);
  return {
    id,
    ...(product &&
      (isTest(product)
        ? { test_category: productRecord(product) }
        : { product: { ...productRecord(product), ...(product.id in talks && { limit_report: 1 }) } })),
    is_unlock: isUnlock,
    is_upgrade: isUnlock && isUpgradeFor(person, line.product),
    unlock_customer: isUnlock && person ? { id: person.id, name: person.name } : null,
    shopping_profile: shopper ? { id: shopper.id, name: shopper.name } : null,
    amount,
    amount_by_currencies: currencies(amount),
    new_purchase_amount: price,
    new_purchase_amount_by_currencies: currencies(price),
    original_amount: original,
    original_amount_by_currencies: currencies(original),
    vouchers: applied,
    available_vouchers: available,
    voucher_extra_data: saving ? { voucher_amount: saving } : null,
  };
}

/** A cart as the older clients know it, or with its items by person. */
export function cartRecord(account: Account, cart: StoredCart, isByPerson: boolean): Worded<Cart> {
  const { id, lines, purchaseMethod } = cart;
  const items = lines.map((line) => ({ line, item: itemRecord(account, line, purchaseMethod) }));
  const itemsOf = (shopper?: Id) => items.filter(({ line }) => line.shopper === shopper).map(({ item }) => item);
  const groups: Worded<CartGroup>[] = account.shoppers
    .map((shopper) => ({ id: shopper.id, name: shopper.name, items: itemsOf(shopper.id) }))
    .filter((group) => group.items.length);
  return {
    id,
    items: items.map(({ item }) => item),
    purchase_method: purchaseMethod ?? null,
    ...(isByPerson && { shopping_profiles: groups, no_shopping_profile_items: itemsOf() }),
  };
}

export const laterRecord = (account: Account, cart: LaterCart, lines: Line[]): Worded<Cart> => ({
  ...cartRecord(account, { ...cart, lines }, false),
  expired_date: dayText(cart.endsIn),
  pay_later_status: cartPaylaterStatus.PAY_LATER_NEW,
});

export const preparedRecord = (
  account: Account,
  { id, cart }: StoredOrder,
  advocate: string,
): Worded<PendingOrder> => ({
  id,
  advocate: { name: advocate },
  cart: cartRecord(account, cart, true),
});

/** The vouchers that each item could use. */
export const cartVouchers = (account: Account, { lines }: StoredCart): Worded<CartVouchers> => ({
  items: lines.map((line) => ({ id: line.id, vouchers: itemRecord(account, line).available_vouchers })),
});

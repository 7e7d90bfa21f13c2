import type { CartItem } from '../../src/core/cart/records';
import type { CartPayment, PaymentRequest } from '../../src/core/payments/records';
import type { TestedPersonSubmission } from '../../src/core/profiles/records';
import {
  PaymentStatus,
  PaymentType,
  ReferralRewardType,
  ReferralStatus,
} from '../../src/foundation/constants/commerce';
import { USER_PEMISSION } from '../../src/foundation/constants/permissions';
import type { Id } from '../../src/foundation/id';
import { inDays } from '../days';
import { currencies } from '../money';
import { isTest, productOf, talks } from '../samples/products';
import type { Worded } from '../words';
import type { Account } from '../world';
import type { StoredOrder } from './advocateOrders';
import { itemRecord, type Line, type StoredCart } from './carts';
import { isThrough } from './people';
import { payInviter, shareOf } from './referral';

export interface StoredPayment {
  id: number;
  uuid: string;
  /** By which gateways name it. */
  reference: string;
  status: number;
  type: string;
  /** In đồng. */
  amount: number;
  /** What the gateway asks for, where that is another currency. */
  asked?: string;
  /** The whole order without any discount. */
  total: number;
  items: Worded<CartItem>[];
  /** The text that a bank transfer must carry. */
  message: string;
  created: string;
  paid?: string;
  /** The customer has paid, but the gateway hasn't confirmed it yet. */
  isChecked?: boolean;
  purchaseMethod?: number;
  /** The consultation held for it. */
  appointment?: Id;
  /** For whom its tests are, once the user has told. */
  personInfos?: TestedPersonSubmission;
  /** What somebody gets who has invited the user, in đồng. */
  share?: number;
  /** What was bought is the user's. */
  deliver?: () => void;
  /** Rewards and vouchers that were taken for it go back. */
  giveBack?: () => void;
  /** Its lines go back into the cart. */
  putBack?: () => void;
}

export interface SamplePayment {
  products: number[];
  status: number;
  type?: string;
  /** Days */
  age?: number;
  /** Absent: one of the short ones. */
  uuid?: string;
}

export interface SamplePayments {
  /** A product whose bank transfer has not arrived yet. */
  awaitsTransfer?: number;
  /** The newest first. */
  payments?: SamplePayment[];
}

const { NEW, PAID, CANCELLED, CANCELED_FORM_PAY_GATE } = PaymentStatus;

type NewPayment = Pick<StoredPayment, 'type' | 'amount' | 'items'> &
  Partial<
    Pick<
      StoredPayment,
      | 'uuid'
      | 'status'
      | 'message'
      | 'created'
      | 'purchaseMethod'
      | 'appointment'
      | 'share'
      | 'deliver'
      | 'giveBack'
      | 'putBack'
    >
  >;

/** A, B ... Z, BA, BB ... */
const lettersOf = (number: number): string =>
  (number > 25 ? lettersOf(Math.floor(number / 26)) : '') + String.fromCharCode(65 + (number % 26));

/** Puts a payment before the older ones. */
export function addPayment(account: Pick<Account, 'payments' | 'profile'>, wanted: NewPayment): StoredPayment {
  const number = account.profile.id * 1000 + account.payments.length;
  const { status = NEW, created = inDays(0) } = wanted;
  const uuid = `TS${account.profile.id}${lettersOf(account.payments.length)}`;
  const payment: StoredPayment = {
    id: number,
    uuid,
    reference: `R${number}`,
    message: `TESSARON ${uuid}`,
    ...wanted,
    status,
    created,
    paid: status === PAID ? created : undefined,
    total: wanted.items.reduce((sum, { new_purchase_amount = 0 }) => sum + new_purchase_amount, 0),
  };
  account.payments.unshift(payment);
  return payment;
}

export function seedPayments(account: Account): void {
  const { payments = [], awaitsTransfer } = account.sample;
  const all = [
    ...(awaitsTransfer ? [{ products: [awaitsTransfer], status: NEW, age: 1 }] : []),
    ...payments,
  ] satisfies SamplePayment[];
  for (const { products, status, type = PaymentType.MONEY_TRANFER, age = 1, uuid } of [...all].reverse()) {
    const first = account.payments.length * 10;
    const items = products.map((product, index) => itemRecord(account, { id: first + index, product }));
    const amount = items.reduce((sum, item) => sum + (item.amount ?? 0), 0);
    const created = inDays(-age, 8.3 + ((age * 7) % 13));
    addPayment(account, { type, status, items, amount, created, ...(uuid && { uuid }) });
  }
}

export const paymentRecord = (payment: StoredPayment): Worded<PaymentRequest> => ({
  id: payment.id,
  uuid: payment.uuid,
  status: payment.status,
  payment_type: payment.type,
  amount: payment.amount || '0',
  amount_by_currencies: currencies(payment.amount),
  total_new_purchase_price_by_currencies: currencies(payment.total),
  purchase_method: payment.purchaseMethod,
  message: payment.message,
  test_category: payment.items[0]?.test_category && { name: payment.items[0].test_category.name },
  items: payment.items.filter(({ test_category }) => test_category),
  order: { buy_product: payment.items.flatMap(({ product }) => (product ? [{ product }] : [])) },
  paid_at: payment.paid ?? null,
  created_at: payment.created,
  pending_appointment: payment.appointment ?? null,
});

export function markPaid(payment: StoredPayment): void {
  if (payment.status !== NEW) return;
  payment.status = PAID;
  payment.paid = inDays(0);
  payment.deliver?.();
}

/** Days from the order to the report, where the laboratory has the sample already. */
const UNLOCKED_IN = 6;

/**
 * Whoever has registered a kit gets further tests of the same saliva; for others a kit comes, which they register. All
 * else is there at once.
 */
function deliver({ people, shoppers, bookings }: Account, lines: readonly Line[]): void {
  for (const { product, shopper, unlockFor } of lines) {
    const buyer = shoppers.find(({ id }) => id === shopper);
    const person = people.find(({ id }) => id === (unlockFor ?? buyer?.person));
    const sold = productOf(product);
    if (person && sold && isTest(sold)) {
      const isRead = isThrough(person) || unlockFor !== undefined;
      const test = { id: person.id * 1000 + person.tests.length, product, ...(isRead && { unlockedIn: UNLOCKED_IN }) };
      person.tests = [...person.tests.filter((each) => !(each.isLocked && each.product === product)), test];
    }
    const minutes = talks[product];
    if (minutes) bookings.ownedTime.push(minutes);
  }
}

/** What can still be paid ends without money; a paid order stays paid. */
export function endUnpaid(payment: StoredPayment, status: number): boolean {
  if (payment.status !== NEW) return false;
  payment.status = status;
  payment.giveBack?.();
  payment.giveBack = undefined;
  return true;
}

/** The customer has left the checkout: what isn't paid is in the cart again, also after the bank has refused. */
export function exitCheckout(payment: StoredPayment): void {
  endUnpaid(payment, CANCELED_FORM_PAY_GATE);
  if (payment.status !== PAID) payment.putBack?.();
  payment.putBack = undefined;
}

export const cancel = (payment: StoredPayment): boolean => endUnpaid(payment, CANCELLED);

type Source = { cart: StoredCart; order?: StoredOrder; takeOut: () => () => void };

/** The cart that a payment names, and how it leaves the account; calling the answer puts it back. */
export function sourceOf({ carts }: Account, cartId: unknown): Source | undefined {
  const isIt = ({ id }: StoredCart) => String(id) === String(cartId);
  if (isIt(carts.own)) {
    const { own } = carts;
    return {
      cart: own,
      takeOut: () => {
        const { lines } = own;
        own.lines = [];
        return () => {
          own.lines = [...lines, ...own.lines];
        };
      },
    };
  }
  const later = carts.payLater.find(isIt);
  if (later) {
    return {
      cart: later,
      takeOut: () => {
        const place = carts.payLater.indexOf(later);
        carts.payLater.splice(place, 1);
        return () => void carts.payLater.splice(place, 0, later);
      },
    };
  }
  const order = carts.prepared.find(({ cart }) => isIt(cart));
  // It waits as long as it has no payment
  return (
    order && {
      cart: order.cart,
      order,
      takeOut: () => () => {
        order.payment = undefined;
      },
    }
  );
}

/** What the items of a cart come to: those of one service are a group, which never costs less than nothing. */
export function costOf(items: readonly Worded<CartItem>[]): number {
  const groups = new Map<unknown, number>();
  for (const { id, is_unlock, test_category, amount = 0 } of items) {
    const key = is_unlock || !test_category ? `line ${id}` : test_category.id;
    groups.set(key, (groups.get(key) ?? 0) + amount);
  }
  return [...groups.values()].reduce((sum, amount) => sum + Math.max(amount, 0), 0);
}

/** The reward of a user who came through a friend, in đồng. */
function rewardOn({ profile, sample }: Account, price: number): number {
  const reward = profile.referral_reward;
  const isUsable =
    sample.permissions.includes(USER_PEMISSION.USE_REFERRAL_BENEFIT) &&
    reward?.state === ReferralStatus.NO_ORDER &&
    Date.parse(reward.expired_date ?? '') > Date.now();
  if (!isUsable) return 0;
  const rate = (reward.reward_rate ?? 0) * (reward.reward_type?.type === ReferralRewardType.GIVE ? 2 : 1);
  return Math.floor((price * rate) / 100_000) * 1000;
}

/** Turns a cart into a payment and empties it; nothing when the cart has no lines or the wallet not that much. */
export function payCart(account: Account, wanted: Partial<CartPayment>): StoredPayment | undefined {
  const source = sourceOf(account, wanted.cart);
  if (!source?.cart.lines.length) return undefined;
  const { cart, order, takeOut } = source;
  const { lines } = cart;
  const items = lines.map((line) => itemRecord(account, line, cart.purchaseMethod));
  const price = costOf(items);
  const reward = rewardOn(account, price);
  const fromWallet = wanted.amount_flight_from_wallet ?? 0;
  if (fromWallet < 0 || fromWallet > account.balance || fromWallet > price - reward) return undefined;

  const amount = price - reward - fromWallet;
  const putBack = takeOut();
  account.balance -= fromWallet;
  const referral = account.profile.referral_reward;
  if (reward && referral) account.profile.referral_reward = { ...referral, state: ReferralStatus.PAYMENT_FIRST_ORDER };
  const used = items
    .flatMap(({ vouchers = [] }) => vouchers)
    .filter(({ campaign }) => !campaign?.is_infinite_voucher)
    .map(({ id }) => String(id));
  const spent = account.vouchers.filter(({ id }) => used.includes(String(id)));
  account.vouchers = account.vouchers.map((voucher) => (spent.includes(voucher) ? { ...voucher, used: 0 } : voucher));

  const share = reward ? shareOf(account, amount) : undefined;
  const payment = addPayment(account, {
    type: wanted.payment_type ?? PaymentType.MONEY_TRANFER,
    amount,
    items,
    ...(wanted.message && { message: wanted.message }),
    purchaseMethod: cart.purchaseMethod,
    share,
    deliver: () => {
      deliver(account, lines);
      if (share !== undefined) payInviter(account, share);
    },
    putBack,
    giveBack: () => {
      account.balance += fromWallet;
      if (reward && referral) account.profile.referral_reward = referral;
      account.vouchers = account.vouchers.map((voucher) => spent.find(({ id }) => id === voucher.id) ?? voucher);
    },
  });
  if (order) order.payment = payment;
  if (!amount) markPaid(payment);
  return payment;
}

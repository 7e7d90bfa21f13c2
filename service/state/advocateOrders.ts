import type { AdvocateOrderChange } from '../../src/core/advocate/records';
import { ADVOCATE_ORDER_STATE, PaymentStatus } from '../../src/foundation/constants/commerce';
import type { Line, StoredCart } from './carts';
import type { StoredLead } from './leads';
import type { StoredPayment } from './payments';

/** An order of a lead. If the lead is a customer with an account, it is the one that waits there, too. */
export interface StoredOrder {
  id: number;
  /** Unless a payment of the customer's own tells another one. */
  state: number;
  made: string;
  /** When it was paid, given up or has failed. */
  ended?: string;
  /** The lead has ordered alone: an advocate only hears that it was paid. */
  isByLead?: boolean;
  /** Its shoppers are the lead and the relatives. */
  cart: StoredCart;
  payment?: StoredPayment;
  details?: Partial<Omit<AdvocateOrderChange, 'items'>>;
  isPickUpAsked?: boolean;
}

const { PENDING, DONE, CANCEL, NEW_PENDING } = ADVOCATE_ORDER_STATE;

export function stateOf({ state, payment }: StoredOrder): number {
  if (!payment) return state;
  if (payment.status === PaymentStatus.PAID) return DONE;
  return payment.status === PaymentStatus.NEW ? NEW_PENDING : CANCEL;
}

export const isPaid = (order: StoredOrder): boolean => stateOf(order) === DONE;
export const isPending = (order: StoredOrder): boolean => stateOf(order) === PENDING || stateOf(order) === NEW_PENDING;

/** When it was paid, or came to another end. */
export const endOf = ({ payment, ended, made }: StoredOrder): string => payment?.paid ?? ended ?? made;

/** What an advocate has prepared and the customer could pay now, in the order in which it was made. */
export const waitingOrders = (lead: StoredLead | undefined): StoredOrder[] =>
  (lead?.orders ?? []).filter((order) => isPending(order) && !order.payment).reverse();

export type NewLine = Omit<Line, 'id'>;

/** The cart of the order with this id. */
export const cartOf = (id: number, lines: readonly NewLine[]): StoredCart => ({
  id,
  lines: lines.map((line, index) => ({ id: id * 100 + index, ...line })),
});

/** What an order buys, as the forms send it: the last line first, and without a person for the lead. */
export const orderedLines = (lead: number, items: AdvocateOrderChange['items'] = []): NewLine[] =>
  items
    .map((item) => ({
      product: Number(item.test_category_id),
      shopper: Number(item.shopping_profile_id ?? lead),
      isUnlock: item.is_unlock,
    }))
    .reverse();

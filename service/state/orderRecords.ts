/*
 * Turns the stored orders of leads into the order and payment records that the client reads, and
 * brings orders to their end. Prices come from the payment once there is one; until then they are
 * worked out from the cart lines on each call, through the customer's account if the lead has one.
 * payOrder and endOrder change the order and its payment together, and the record functions read
 * the state back from the order through stateOf, isPaid and isPending.
 */
import type { AdvocateOrder } from '../../src/core/advocate/records';
import type { CartGroup, CartItem } from '../../src/core/cart/records';
import type { PaymentRequest } from '../../src/core/payments/records';
import { ADVOCATE_ORDER_STATE, PaymentStatus, PaymentType } from '../../src/foundation/constants/commerce';
import { inDays } from '../days';
import { currencies } from '../money';
import { productOf } from '../samples/products';
import type { Worded } from '../words';
import { endOf, isPaid, isPending, type StoredOrder, stateOf } from './advocateOrders';
import { itemRecord, type Line } from './carts';
import { productRecord } from './catalogue';
import { hasKits, leadRecord, type StoredLead } from './leads';
import { priceOf } from './offers';
import { cancel, costOf, markPaid } from './payments';

const { PENDING, DONE, CANCEL, FAIL, NEW_PENDING } = ADVOCATE_ORDER_STATE;

/** All orders of these leads, the newest first. */
export const ordersOf = (leads: readonly StoredLead[]): { lead: StoredLead; order: StoredOrder }[] =>
  leads
    .flatMap((lead) => lead.orders.map((order) => ({ lead, order })))
    .sort((one, other) => other.order.made.localeCompare(one.order.made));

/**
 * An unlock costs the unlock price, anything else the price less its standing saving: with price
 * 1000, saving 200 and unlock price 600, a line comes to 800, or to 600 as an unlock. A product
 * that isn't known counts as 0.
 */
const linePrice = ({ product: id, isUnlock }: Line): number => {
  const product = productOf(id);
  return product ? priceOf(product, isUnlock) : 0;
};

/** A customer may have put a voucher on it. */
function itemOf({ customer }: StoredLead, line: Line): Worded<CartItem> {
  if (customer) return itemRecord(customer, line);
  const product = productOf(line.product);
  const amount = linePrice(line);
  return {
    id: line.id,
    test_category: product && productRecord(product),
    is_unlock: Boolean(line.isUnlock),
    amount,
    amount_by_currencies: currencies(amount),
    original_amount: product?.price,
    original_amount_by_currencies: currencies(product?.price ?? 0),
  };
}

const itemsOf = (lead: StoredLead, { cart }: StoredOrder) => cart.lines.map((line) => itemOf(lead, line));

/** What it comes to, or what was paid, in đồng. */
export function amountOf(lead: StoredLead, order: StoredOrder): number {
  // The payment's amount is fixed when it is made and already lacks rewards and wallet money, so
  // the lines must not be added up again. Leaving the checkout can take the payment off the order,
  // and then the lines count once more.
  if (order.payment) return order.payment.amount;
  // costOf adds up by service and lets no group fall below 0: 300 and -500 for one service plus
  // 200 for another come to 200. Without a customer there are no vouchers, so a plain sum will do.
  return lead.customer
    ? costOf(itemsOf(lead, order))
    : order.cart.lines.reduce((total, line) => total + linePrice(line), 0);
}

/** By person: the lead and the relatives, as far as the order buys for them. */
function groupsOf(lead: StoredLead, { cart }: StoredOrder): Worded<CartGroup>[] {
  // A line belongs to the person whose id equals its shopper: one of the customer's shoppers, or
  // else the lead or a relative under their own ids.
  const persons = lead.customer?.shoppers ?? [
    { id: lead.id, name: lead.person.name },
    ...lead.relatives.map(({ id, contact_name: name }) => ({ id, name })),
  ];
  return persons.flatMap(({ id, name }) => {
    // Whoever has no line in this cart gets no group at all, rather than an empty one.
    const items = cart.lines.filter(({ shopper }) => shopper === id).map((line) => itemOf(lead, line));
    return items.length ? [{ id, name, items }] : [];
  });
}

/** What a transfer for the order must say, once somebody has asked for the money. */
const transferOf = ({ id, payment }: StoredOrder) => ({
  uuid: payment?.uuid ?? `af${id.toString(36)}-${(id * 7919).toString(36)}`,
  message: payment?.message ?? `TESSARON AF${id}`,
});

/**
 * The order's details are spread first, so the fields worked out here win over any of the same
 * name.
 */
export function orderRecord(lead: StoredLead, order: StoredOrder): Worded<AdvocateOrder> {
  const state = stateOf(order);
  const known = leadRecord(lead);
  // Without a payment the uuid is derived from the order id alone, so each call gives the same one
  // and transfersBy can find the order by it: id 36 gives af10-63z0. In other states both transfer
  // fields stay undefined.
  const transfer = state === NEW_PENDING ? transferOf(order) : undefined;
  // The end shows only under the date of the present state: a DONE order has done_at, while
  // cancelled_at and failed_at are null.
  const at = (shown: number) => (shown === state ? endOf(order) : null);
  return {
    ...order.details,
    id: order.id,
    state,
    created_at: order.made,
    done_at: at(DONE),
    cancelled_at: at(CANCEL),
    failed_at: at(FAIL),
    lead: { ...known, contact_phone: known.userprofile?.phone },
    cart: order.isByLead ? null : { shopping_profiles: groupsOf(lead, order) },
    payment_request_uuid: transfer?.uuid,
    payment_request_message: transfer?.message,
    is_cancellable: isPending(order),
    is_sample_collection_request_saved: Boolean(order.isPickUpAsked) || (state === DONE && !hasKits(order)),
  };
}

/** The money has arrived. */
export function payOrder(order: StoredOrder): void {
  // markPaid acts only on a NEW payment, so what was bought isn't delivered twice. An order
  // without a payment just changes its state.
  if (order.payment) markPaid(order.payment);
  order.state = DONE;
  order.ended = inDays(0);
}

/** Nobody pays it any more. */
export function endOrder(order: StoredOrder, state: number): void {
  // Cancelling returns vouchers, rewards and wallet money, but only while the payment is NEW. The
  // order takes the given state either way.
  if (order.payment) cancel(order.payment);
  order.state = state;
  order.ended = inDays(0);
}

/** The payment that an order waits for or has got, as payments are told. */
export function transferRecord(lead: StoredLead, order: StoredOrder): Worded<PaymentRequest> {
  const amount = amountOf(lead, order);
  // An order that is neither paid nor pending is told as CANCELLED, whichever way it ended.
  return {
    ...transferOf(order),
    id: order.id,
    status: isPaid(order) ? PaymentStatus.PAID : isPending(order) ? PaymentStatus.NEW : PaymentStatus.CANCELLED,
    payment_type: PaymentType.MONEY_TRANFER,
    amount,
    amount_by_currencies: currencies(amount),
    items: itemsOf(lead, order),
    created_at: order.made,
  };
}

/** An order whose money somebody has asked for, by the name of its payment. */
export const transfersBy = (leads: readonly StoredLead[], uuid: string): Worded<PaymentRequest>[] =>
  ordersOf(leads)
    .filter(({ order }) => stateOf(order) !== PENDING && transferOf(order).uuid === uuid.toLowerCase())
    .map(({ lead, order }) => transferRecord(lead, order));

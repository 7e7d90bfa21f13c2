/*
 * Lists, creates, changes and ends the orders that advocates make for their leads. Orders live in
 * the list of the lead they are for, so a route first settles which leads the caller may reach and
 * then searches only among those. New orders come either from a request with items or from the
 * advocate's cart, and both ways end in addOrder. An order can be edited or deleted while it is
 * PENDING; asking for a payment request moves it to NEW_PENDING and closes that door.
 */
import type { AdvocateOrder, AdvocateOrderChange, OrderableService } from '../../src/core/advocate/records';
import type { PaymentRequest } from '../../src/core/payments/records';
import type { Page } from '../../src/core/request/types';
import { ADVOCATE_ORDER_STATE } from '../../src/foundation/constants/commerce';
import type { Id } from '../../src/foundation/id';
import { inDays } from '../days';
import { accountOf, bodyOf, type Call, notFound, page, Refusal, routes, tell, worldOf } from '../http';
import { partsOf, productOf, products } from '../samples/products';
import {
  cartOf,
  isPaid,
  isPending,
  type NewLine,
  orderedLines,
  type StoredOrder,
  stateOf,
} from '../state/advocateOrders';
import { productRecord } from '../state/catalogue';
import { ownLeads, visibleLeads } from '../state/holdings';
import { hasKits, type StoredLead } from '../state/leads';
import { priceOf } from '../state/offers';
import { endOrder, orderRecord, ordersOf, transferRecord } from '../state/orderRecords';
import { leadsBelow } from '../state/organisation';
import { type Worded, type Wording, words } from '../words';
import { ADMIN, leadsAsked } from './advocate';
import { leadIn, newId, ownLead } from './leads';
import { branchOf } from './organisation';

const { PENDING, NEW_PENDING } = ADVOCATE_ORDER_STATE;

/**
 * An order together with the lead that holds it. Most steps need both, because the order is stored
 * in the lead's list.
 */
type Known = ReturnType<typeof ordersOf>[number];

/**
 * The leads passed in are the permission check: an order of any other lead ends in the same 404 as
 * one that doesn't exist.
 */
function orderIn(leads: readonly StoredLead[], id: unknown): Known {
  const found = ordersOf(leads).find(({ order }) => String(order.id) === String(id));
  if (!found) throw notFound();
  return found;
}

/**
 * The id comes from the path unless the caller hands over another, as the payment request does
 * with the one in its body.
 */
const ownOrder = (c: Call, id: unknown = c.req.param('id')) => orderIn(ownLeads(worldOf(c), accountOf(c)), id);

/** Orders as the query wants them: in some states, of somebody with that name or number. */
function wantedOrders(c: Call, leads: readonly StoredLead[]): Worded<AdvocateOrder>[] {
  // The parameter may be repeated, and an order matches if it is in any of the states. Without it
  // all states pass.
  const states = c.req.queries('state') ?? [];
  // An empty search matches everybody, since every text includes the empty one.
  const search = (c.req.query('q') ?? '').toLowerCase();
  // Both filters work on the stored orders, so records are built only for those that remain.
  return ordersOf(leads)
    .filter(({ order }) => !states.length || states.includes(String(stateOf(order))))
    .filter(({ lead: { person } }) => `${person.name ?? ''} ${person.phone ?? ''}`.toLowerCase().includes(search))
    .map(({ lead, order }) => orderRecord(lead, order));
}

const notPossible = words(
  'This order can’t be changed any more.',
  'Không thể thay đổi đơn hàng này nữa.',
  '此订单已无法更改。',
);

/** Only while nobody has asked for the money. */
function changeable(known: Known): Known {
  // The pair is returned unchanged so that the check can wrap a lookup, as in
  // changeable(ownOrder(c)).
  if (stateOf(known.order) !== PENDING) throw new Refusal(400, notPossible);
  return known;
}

const refuse = (wording: Wording) => new Refusal(400, wording);

/**
 * Shared by creating and replacing an order, so both obey the same rules. The redeem code is
 * optional; if given it needs at least four letters or digits, so 'AB12' passes while 'AB1' and
 * 'AB-12' are refused.
 */
function checked(body: Partial<AdvocateOrderChange>): Partial<AdvocateOrderChange> {
  // Covers a missing list as well as an empty one.
  if (!body.items?.length)
    throw refuse(words('Please choose a test.', 'Vui lòng chọn xét nghiệm.', '请选择检测项目。'));
  if (body.redeem_code && !/^[A-Z0-9]{4,}$/i.test(body.redeem_code)) {
    throw refuse(words('This redeem code isn’t valid.', 'Mã ưu đãi không hợp lệ.', '兑换码无效。'));
  }
  return body;
}

function addOrder(c: Call, lead: StoredLead, lines: readonly NewLine[], details: StoredOrder['details']): StoredOrder {
  // Taken once, because the order and its cart are both built from this id.
  const id = newId(c);
  const order = { id, state: PENDING, made: inDays(0), cart: cartOf(id, lines), details };
  // New orders go to the front, so the list of a lead runs from the newest to the oldest.
  lead.orders.unshift(order);
  return order;
}

/** Whether a person has a sample at the laboratory: further results are then cheaper. */
const isTested = (leads: readonly StoredLead[], profile: unknown) =>
  ordersOf(leads).some(
    ({ order }) => isPaid(order) && order.cart.lines.some(({ shopper }) => String(shopper) === String(profile)),
  );

/**
 * In these paths :id names the advocate or branch and :order the order, so the default of ownOrder
 * wouldn't fit here.
 */
const orderReply = (c: Call, leads: readonly StoredLead[]) => {
  const { lead, order } = orderIn(leads, c.req.param('order'));
  return c.json(tell<AdvocateOrder>(c, orderRecord(lead, order)));
};

const leadsOfBranch = (c: Call) => leadsBelow(worldOf(c).leads, branchOf(c));

/** What advocates have ordered for their leads. */
export const advocateOrders = routes()
  .get(`${ADMIN}/:id/personal-orders/`, (c) => c.json(tell<AdvocateOrder[]>(c, wantedOrders(c, leadsAsked(c)))))
  .get(`${ADMIN}/:id/personal-orders/:order/`, (c) => orderReply(c, leadsAsked(c)))
  .get(`${ADMIN}/branches/:id/orders-pagination/`, (c) =>
    c.json(tell<Page<AdvocateOrder>>(c, page(c, wantedOrders(c, leadsOfBranch(c))))),
  )
  .get(`${ADMIN}/branches/:id/orders/:order/`, (c) => orderReply(c, leadsOfBranch(c)))
  .get('/api/v2/advocate/leads/:id/orders/', (c) => {
    const lead = leadIn(c);
    const records = lead.orders.map((order) => orderRecord(lead, order));
    return c.json({ results: tell<AdvocateOrder[]>(c, records) });
  })
  .get('/api/v1/advocate/shopping-profiles/:id/', (c) =>
    c.json({ can_buy_with_unlock_price: isTested(visibleLeads(worldOf(c), accountOf(c)), c.req.param('id')) }),
  )
  .post('/api/v3/advocate/affiliate-orders/list-test-categories/', async (c) => {
    // Left out, the list counts as empty, and no test is then refused for having been chosen
    // already.
    const { selected_test_category_ids: chosen = [] } = await bodyOf<{ selected_test_category_ids: Id[] }>(c);
    const sellable = products.filter(({ category }) => category >= 11 && category <= 13);
    // A test can be bought here only if it has an unlock price other than zero and isn't chosen
    // yet. The chosen ids are turned into numbers first, because includes doesn't match '201' with
    // 201.
    const records = sellable.map(
      (product): Worded<OrderableService> => ({
        ...productRecord(product),
        new_purchase_price: priceOf(product),
        unlock_price: priceOf(product, true),
        can_buy: Boolean(product.unlockPrice) && !chosen.map(Number).includes(product.id),
        is_highlighted: [201, 202, 211].includes(product.id),
        overlapped_test_category_names: (partsOf[product.id] ?? []).flatMap((id) => {
          // A part without a known product or name yields an empty list, which flatMap drops, so
          // the result holds no gaps.
          const name = tell<string>(c, productOf(id)?.name as never);
          return name ? name.toLowerCase() : [];
        }),
      }),
    );
    return c.json(tell<OrderableService[]>(c, records));
  })
  .post('/api/v3/advocate/affiliate-orders/', async (c) => {
    // The lead is split off here so that it doesn't end up among the stored details.
    const { lead_id, ...body } = await bodyOf<AdvocateOrderChange & { lead_id: Id }>(c);
    const lead = ownLead(c, lead_id);
    // Whatever remains of the body once the items are taken out is kept as the details of the
    // order.
    const { items, ...details } = checked(body);
    return c.json({ id: addOrder(c, lead, orderedLines(lead.id, items), details).id }, 201);
  })
  .put('/api/v3/advocate/affiliate-orders/:id/', async (c) => {
    const { lead, order } = changeable(ownOrder(c));
    const { items, ...details } = checked(await bodyOf<AdvocateOrderChange>(c));
    // The existing cart object is filled anew rather than exchanged, so anything that refers to it
    // sees the new lines.
    Object.assign(order.cart, cartOf(order.id, orderedLines(lead.id, items)));
    // Details are merged: a change that sends only redeem_code leaves the delivery address as it
    // was.
    order.details = { ...order.details, ...details };
    return c.json({});
  })
  .post('/api/v1/affiliate-order/', async (c) => {
    const { advocate: cart } = accountOf(c).carts;
    const { cart_id, lead_id, delivery_address } = await bodyOf<{ cart_id: Id; lead_id: Id; delivery_address: string }>(
      c,
    );
    const lead = ownLead(c, lead_id);
    // The id must be that of the account's advocate cart. An empty cart is refused too, which also
    // stops the same request from creating a second order once the first has emptied the cart.
    if (String(cart_id) !== String(cart.id) || !cart.lines.length) throw refuse(notPossible);
    // Only the product is taken over from a cart line; the lead becomes the shopper of each one.
    const lines = cart.lines.map(({ product }) => ({ product, shopper: lead.id }));
    // The lines were copied above, so emptying the cart doesn't touch the new order.
    cart.lines = [];
    return c.json({ id: addOrder(c, lead, lines, { delivery_address }).id }, 201);
  })
  .post('/api/v1/affiliate-order/:id/advocate-cancel/', (c) => {
    const { order } = ownOrder(c);
    // Replies directly instead of throwing a Refusal, because the text belongs under
    // message.detail here.
    if (!isPending(order)) return c.json({ message: { detail: tell<string>(c, notPossible as never) } }, 400);
    endOrder(order, ADVOCATE_ORDER_STATE.CANCEL);
    return c.json({});
  })
  .delete('/api/v1/affiliate-order/:id/', (c) => {
    // Deleting takes the order out of the lead's list altogether, while cancelling keeps it there
    // with an ended state.
    const { lead, order } = changeable(ownOrder(c));
    lead.orders = lead.orders.filter((other) => other !== order);
    return c.json({});
  })
  .post('/api/v1/affiliate-order/:id/save-sample-collection-request/', (c) => {
    // Looks among the visible leads, not just the user's own as the other changes to an order do.
    const { order } = orderIn(visibleLeads(worldOf(c), accountOf(c)), c.req.param('id'));
    // A pick-up can be asked for once an order, and only if it has kits; a second request gets a
    // 400.
    if (!hasKits(order) || order.isPickUpAsked) throw refuse(notPossible);
    order.isPickUpAsked = true;
    return c.json({}, 201);
  })
  .post('/api/v1/payment-request/create-payment-request-by-affiliate-order/', async (c) => {
    const { affiliate_order_id } = await bodyOf<{ affiliate_order_id: Id }>(c);
    // An order that is already NEW_PENDING skips the check below. One in any state other than that
    // or PENDING is refused by changeable, so no ended order gets a payment request.
    const { lead, order } = ownOrder(c, affiliate_order_id);
    // One request an order: asked for again it is the same
    if (stateOf(order) !== NEW_PENDING) changeable({ lead, order }).order.state = NEW_PENDING;
    return c.json(tell<PaymentRequest>(c, transferRecord(lead, order)), 201);
  });

import type { AdvocateOrder, AdvocateOrderChange, OrderableService } from '../../src/core/advocate/records';
import type { PaymentRequest } from '../../src/core/payments/records';
import type { Page } from '../../src/core/request/types';
import { ADVOCATE_ORDER_STATE } from '../../src/foundation/constants/commerce';
import type { Id } from '../../src/foundation/id';
import { accountOf, bodyOf, type Call, notFound, page, Refusal, routes, tell, worldOf } from '../http';
import { productOf, products } from '../samples/products';
import {
  followOrders,
  orderedProfiles,
  orderRecord,
  requestTransfer,
  type StoredOrder,
  transferRecord,
} from '../state/advocateOrders';
import { priceOf, productRecord } from '../state/catalogue';
import { branchHolding, type Holding, holdingsOf } from '../state/holdings';
import type { StoredLead } from '../state/leads';
import { type Worded, type Wording, words } from '../words';
import { ADMIN, ownAdvocate } from './advocate';
import { leadIn } from './leads';
import { branchOf } from './organisation';

const { PENDING, CANCEL, DONE } = ADVOCATE_ORDER_STATE;

const orderIn = ({ orders }: Pick<Holding, 'orders'>, id: unknown): StoredOrder => {
  const found = orders.find((order) => String(order.id) === String(id));
  if (!found) throw notFound();
  return found;
};

const ownOrder = (c: Call, id: unknown = c.req.param('id')) => orderIn(accountOf(c), id);

/** Orders as the query wants them: in some states, of somebody with that name or number. */
function wantedOrders(c: Call, { leads, orders }: Holding): Worded<AdvocateOrder>[] {
  const states = c.req.queries('state') ?? [];
  const search = (c.req.query('q') ?? '').toLowerCase();
  return orders
    .filter(({ state }) => !states.length || states.includes(String(state)))
    .map((order) => orderRecord(order, leads))
    .filter(({ lead }) =>
      `${lead?.contact_name ?? ''} ${lead?.userprofile?.phone ?? ''}`.toLowerCase().includes(search),
    );
}

const notPossible = words(
  'This order can’t be changed any more.',
  'Không thể thay đổi đơn hàng này nữa.',
  '此订单已无法更改。',
);

/** Only while nobody has asked for the money. */
function changeable(order: StoredOrder): StoredOrder {
  if (order.state !== PENDING) throw new Refusal(400, notPossible);
  return order;
}

const refuse = (wording: Wording) => new Refusal(400, wording);

/** What the form says of an order besides its lines. */
const detailsOf = ({ items: _, ...details }: Partial<AdvocateOrderChange>) => details;

function checked(body: Partial<AdvocateOrderChange>): Partial<AdvocateOrderChange> {
  if (!body.items?.length)
    throw refuse(words('Please choose a test.', 'Vui lòng chọn xét nghiệm.', '请选择检测项目。'));
  if (body.redeem_code && !/^[A-Z0-9]{4,}$/i.test(body.redeem_code)) {
    throw refuse(words('This redeem code isn’t valid.', 'Mã ưu đãi không hợp lệ.', '兑换码无效。'));
  }
  return body;
}

function addOrder(c: Call, lead: StoredLead, order: Pick<StoredOrder, 'profiles' | 'more'>): StoredOrder {
  const { orders } = accountOf(c);
  const made = { id: lead.id * 100 + 50 + worldOf(c).nextNumber(), lead: lead.id, state: PENDING, age: 0, ...order };
  orders.unshift(made);
  followOrders(lead, orders);
  return made;
}

/** Packages, and the tests that are part of them. */
const parts: Record<number, number[]> = { 214: [211, 212], 241: [240, 201] };

/** Whether a person has a sample at the laboratory: further results are then cheaper. */
const isTested = ({ orders }: Pick<Holding, 'orders'>, profile: unknown) =>
  orders.some(({ state, profiles }) => state === DONE && profiles?.some(({ id }) => String(id) === String(profile)));

/** What advocates have ordered for their leads. */
export const advocateOrders = routes()
  .get(`${ADMIN}/:id/personal-orders/`, (c) => c.json(tell<AdvocateOrder[]>(c, wantedOrders(c, ownAdvocate(c)))))
  .get(`${ADMIN}/:id/personal-orders/:order/`, (c) => {
    const holding = ownAdvocate(c);
    return c.json(tell<AdvocateOrder>(c, orderRecord(orderIn(holding, c.req.param('order')), holding.leads)));
  })
  .get(`${ADMIN}/branches/:id/orders/`, (c) =>
    c.json(tell<AdvocateOrder[]>(c, wantedOrders(c, branchHolding(accountOf(c), branchOf(c))))),
  )
  .get(`${ADMIN}/branches/:id/orders-pagination/`, (c) =>
    c.json(tell<Page<AdvocateOrder>>(c, page(c, wantedOrders(c, branchHolding(accountOf(c), branchOf(c)))))),
  )
  .get(`${ADMIN}/branches/:id/orders/:order/`, (c) => {
    const holding = branchHolding(accountOf(c), branchOf(c));
    return c.json(tell<AdvocateOrder>(c, orderRecord(orderIn(holding, c.req.param('order')), holding.leads)));
  })
  .get('/api/v2/advocate/leads/:id/orders/', (c) => {
    const { lead, orders } = leadIn(c);
    const own = orders.filter((order) => order.lead === lead.id).map((order) => orderRecord(order, [lead]));
    return c.json({ results: tell<AdvocateOrder[]>(c, own) });
  })
  .get('/api/v1/advocate/shopping-profiles/:id/', (c) =>
    c.json({
      can_buy_with_unlock_price: holdingsOf(accountOf(c)).some((holding) => isTested(holding, c.req.param('id'))),
    }),
  )
  .post('/api/v3/advocate/affiliate-orders/list-test-categories/', async (c) => {
    const { selected_test_category_ids: chosen = [] } = await bodyOf<{ selected_test_category_ids: Id[] }>(c);
    const sellable = products.filter(({ category }) => category >= 11 && category <= 13);
    const records = sellable.map(
      (product): Worded<OrderableService> => ({
        ...productRecord(product),
        new_purchase_price: priceOf(product),
        unlock_price: priceOf(product, true),
        can_buy: Boolean(product.unlockPrice) && !chosen.map(Number).includes(product.id),
        is_highlighted: [201, 202, 211].includes(product.id),
        overlapped_test_category_names: (parts[product.id] ?? []).flatMap((id) => {
          const name = tell<string>(c, productOf(id)?.name as never);
          return name ? name.toLowerCase() : [];
        }),
      }),
    );
    return c.json(tell<OrderableService[]>(c, records));
  })
  .post('/api/v3/advocate/affiliate-orders/', async (c) => {
    const { lead_id, ...body } = await bodyOf<AdvocateOrderChange & { lead_id: Id }>(c);
    const { lead } = leadIn(c, lead_id);
    const order = addOrder(c, lead, { profiles: orderedProfiles(checked(body).items), more: detailsOf(body) });
    return c.json({ id: order.id }, 201);
  })
  .put('/api/v3/advocate/affiliate-orders/:id/', async (c) => {
    const order = changeable(ownOrder(c));
    const body = checked(await bodyOf<AdvocateOrderChange>(c));
    order.profiles = orderedProfiles(body.items);
    Object.assign(order.more, detailsOf(body));
    return c.json({});
  })
  .post('/api/v1/affiliate-order/', async (c) => {
    const { carts } = accountOf(c);
    const { cart_id, lead_id, delivery_address } = await bodyOf<{ cart_id: Id; lead_id: Id; delivery_address: string }>(
      c,
    );
    const { lead } = leadIn(c, lead_id);
    const { lines } = carts.advocate;
    if (String(cart_id) !== String(carts.advocate.id) || !lines.length) throw refuse(notPossible);
    const order = addOrder(c, lead, {
      profiles: [{ id: lead.id, tests: lines.map(({ product }) => ({ product })) }],
      more: { delivery_address },
    });
    carts.advocate.lines = [];
    return c.json({ id: order.id }, 201);
  })
  .post('/api/v1/affiliate-order/:id/advocate-cancel/', (c) => {
    const order = ownOrder(c);
    if (order.state === CANCEL || order.state === DONE) {
      return c.json({ message: { detail: tell<string>(c, notPossible as never) } }, 400);
    }
    order.state = CANCEL;
    followOrders(leadIn(c, order.lead).lead, accountOf(c).orders);
    return c.json({});
  })
  .delete('/api/v1/affiliate-order/:id/', (c) => {
    const account = accountOf(c);
    const order = changeable(ownOrder(c));
    account.orders = account.orders.filter((other) => other !== order);
    followOrders(leadIn(c, order.lead).lead, account.orders);
    return c.json({});
  })
  .post('/api/v1/affiliate-order/:id/save-sample-collection-request/', async (c) => {
    const order = holdingsOf(accountOf(c))
      .flatMap(({ orders }) => orders)
      .find(({ id }) => String(id) === c.req.param('id'));
    if (order?.state !== DONE || order.more.is_sample_collection_request_saved) throw refuse(notPossible);
    order.more.is_sample_collection_request_saved = true;
    return c.json({}, 201);
  })
  .post('/api/v1/payment-request/create-payment-request-by-affiliate-order/', async (c) => {
    const { affiliate_order_id } = await bodyOf<{ affiliate_order_id: Id }>(c);
    const order = ownOrder(c, affiliate_order_id);
    // One request an order: asked for again it is the same
    if (!order.more.payment_request_uuid) requestTransfer(changeable(order));
    return c.json(tell<PaymentRequest>(c, transferRecord(order, accountOf(c).leads)), 201);
  });

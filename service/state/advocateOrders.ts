import type { AdvocateOrder, AdvocateOrderChange } from '../../src/core/advocate/records';
import type { CartGroup, CartItem } from '../../src/core/cart/records';
import type { PaymentRequest } from '../../src/core/payments/records';
import { ADVOCATE_ORDER_STATE, PaymentStatus, PaymentType } from '../../src/foundation/constants/commerce';
import { STATUS_OF_STAGE } from '../../src/foundation/constants/leads';
import { inDays } from '../days';
import { currencies } from '../money';
import { productOf, products } from '../samples/products';
import type { Worded } from '../words';
import { priceOf, productRecord } from './catalogue';
import { leadRecord, type StoredLead, trackedServices } from './leads';
import { costOf } from './payments';

interface OrderedTest {
  product: number;
  isUnlock?: boolean;
  /** Where it isn't the price of the catalogue. */
  amount?: number;
}

export interface StoredOrder {
  id: number;
  lead: number;
  state: number;
  /** Days */
  age: number;
  /** For whom it buys; nothing for an order that the lead has placed. */
  profiles?: { id: number; tests: OrderedTest[] }[];
  more: Partial<Worded<AdvocateOrder>>;
}

const { PENDING, DONE, CANCEL, FAIL, NEW_PENDING } = ADVOCATE_ORDER_STATE;

const DAY = 86_400_000;

const isPending = ({ state }: StoredOrder) => state === PENDING || state === NEW_PENDING;

/** What a transfer for the order must say, once somebody has asked for the money. */
const transferOf = (id: number) => ({
  payment_request_uuid: `af${id.toString(36)}-${(id * 7919).toString(36)}`,
  payment_request_message: `TESSARON AF${id}`,
});

/** A paid test for each that is under way, and what else there may be: given up, failed, or placed by the lead. */
function ordersOf(lead: StoredLead, place: number): StoredOrder[] {
  const order = (number: number, state: number, more: Partial<StoredOrder> = {}): StoredOrder => ({
    id: lead.id * 10 + number,
    lead: lead.id,
    state,
    age: lead.age + number,
    profiles: [{ id: lead.id, tests: [{ product: lead.product }] }],
    more: {},
    ...more,
  });
  if (lead.stage === STATUS_OF_STAGE.CREATED_ORDER) {
    const further = products.find(({ id, unlockPrice }) => unlockPrice && id !== lead.product);
    const tests = [{ product: lead.product }, ...(further ? [{ product: further.id, isUnlock: true }] : [])];
    return [
      order(0, PENDING, {
        profiles: [{ id: lead.id, tests }],
        more: {
          redeem_code: 'SPRING',
          payment_note: 'Call before the kit is sent.',
          delivery_address: '12 Example Road',
        },
      }),
      order(1, NEW_PENDING, { more: transferOf(lead.id * 10 + 1) }),
    ];
  }

  const paid = trackedServices(lead)
    .flat()
    .map(({ name, affiliate_order_id, created_at }, index) => {
      const product = products.find((each) => JSON.stringify(each.name) === JSON.stringify(name))?.id ?? lead.product;
      // Relatives get their tests with those of the lead
      const relative = lead.relatives[index]?.shopping_profile_id;
      const profiles = [
        { id: lead.id, tests: [{ product }] },
        ...(relative ? [{ id: Number(relative), tests: [{ product: lead.product }] }] : []),
      ];
      const age = Math.round((Date.now() - Date.parse(String(created_at))) / DAY);
      return order(Number(affiliate_order_id) - lead.id * 10, DONE, { profiles, age });
    });
  const tests = [
    { product: lead.product, amount: 300_000 },
    { product: lead.product, amount: -50_000 },
  ];
  const others = [
    order(5, CANCEL, { profiles: [{ id: lead.id, tests }] }),
    order(6, FAIL),
    order(7, DONE, { profiles: undefined }),
  ];
  return [...paid, ...(lead.relatives.length ? others : others.filter((_, index) => index === place % others.length))];
}

export const seedOrders = (leads: StoredLead[]): StoredOrder[] =>
  leads.filter(({ stage }) => stage >= STATUS_OF_STAGE.CREATED_ORDER).flatMap(ordersOf);

function itemOf(order: number, { product: id, isUnlock = false, amount: own }: OrderedTest): Worded<CartItem>[] {
  const product = productOf(id);
  if (!product) return [];
  const amount = own ?? priceOf(product, isUnlock);
  return [
    {
      id: order * 10,
      test_category: productRecord(product),
      is_unlock: isUnlock,
      amount,
      amount_by_currencies: currencies(amount),
      original_amount: product.price,
      original_amount_by_currencies: currencies(product.price),
    },
  ];
}

function groupOf(order: number, owner: StoredLead | undefined, { id, tests }: { id: number; tests: OrderedTest[] }) {
  const relative = owner?.relatives.find((each) => each.shopping_profile_id === id);
  const items = tests.flatMap((test) => itemOf(order, test));
  return { id, name: relative?.contact_name ?? owner?.name, items } as Worded<CartGroup>;
}

export function orderRecord(order: StoredOrder, leads: StoredLead[]): Worded<AdvocateOrder> {
  const { id, lead, state, age, profiles, more } = order;
  const owner = leads.find((one) => one.id === lead);
  const known = owner && leadRecord(owner);
  const at = (shown: number) => (shown === state ? inDays(Math.min(1 - age, 0)) : null);
  return {
    id,
    state,
    created_at: inDays(-age),
    done_at: at(DONE),
    cancelled_at: at(CANCEL),
    failed_at: at(FAIL),
    lead: known && { ...known, contact_phone: known.userprofile?.phone },
    cart: profiles ? { shopping_profiles: profiles.map((profile) => groupOf(id, owner, profile)) } : null,
    is_cancellable: isPending(order),
    is_sample_collection_request_saved: false,
    ...more,
  };
}

/** What an order buys, as the forms send it. */
export function orderedProfiles(items: AdvocateOrderChange['items'] = []): StoredOrder['profiles'] {
  const ids = [...new Set(items.map((item) => Number(item.shopping_profile_id)))].reverse();
  return ids.map((id) => ({
    id,
    tests: items
      .filter((item) => Number(item.shopping_profile_id) === id)
      .map((item) => ({ product: Number(item.test_category_id), isUnlock: item.is_unlock }))
      .reverse(),
  }));
}

/** A lead waits as long as one of its orders does. */
export function followOrders(lead: StoredLead, orders: readonly StoredOrder[]): void {
  const own = orders.filter((order) => order.lead === lead.id);
  lead.more.has_pending_affiliate_orders = own.some(isPending);
  if (own.length) lead.stage = Math.max(lead.stage, STATUS_OF_STAGE.CREATED_ORDER);
}

/** Asks for the money by bank transfer. */
export function requestTransfer(order: StoredOrder): void {
  order.state = NEW_PENDING;
  Object.assign(order.more, transferOf(order.id));
}

/** The payment that an order waits for, as payments are told. */
export function transferRecord(order: StoredOrder, leads: StoredLead[]): Worded<PaymentRequest> {
  const record = orderRecord(order, leads);
  const items = (record.cart?.shopping_profiles ?? []).flatMap((profile) => profile.items ?? []);
  const amount = costOf(items);
  return {
    id: order.id,
    uuid: String(record.payment_request_uuid),
    status: PaymentStatus.NEW,
    payment_type: PaymentType.MONEY_TRANFER,
    amount,
    amount_by_currencies: currencies(amount),
    message: record.payment_request_message ?? '',
    items,
    created_at: record.created_at,
  };
}

import type { AdvocateOrder } from '../../src/core/advocate/records';
import { ADVOCATE_ORDER_STATE } from '../../src/foundation/constants/commerce';
import { STATUS_OF_STAGE } from '../../src/foundation/constants/leads';
import { inDays } from '../days';
import { currencies } from '../money';
import { productOf } from '../samples/products';
import type { Worded } from '../words';
import { priceOf, productRecord } from './catalogue';
import { leadRecord, type StoredLead } from './leads';

export interface StoredOrder {
  id: number;
  lead: number;
  state: number;
  product: number;
  /** In the same order. */
  further?: number[];
  /** Days */
  age: number;
  /** Once a transfer has been asked for. */
  payment?: { uuid: string; message: string };
}

const states = Object.values(ADVOCATE_ORDER_STATE);

export const seedOrders = (leads: StoredLead[]): StoredOrder[] =>
  leads
    .filter(({ stage }) => stage >= STATUS_OF_STAGE.CREATED_ORDER)
    .map(({ id, product, age }, index) => ({
      id: id + 50,
      lead: id,
      product,
      age,
      state: states[(index + 1) % states.length] ?? ADVOCATE_ORDER_STATE.PENDING,
    }));

export function orderRecord(
  { id, lead, state, product, further = [], age, payment }: StoredOrder,
  leads: StoredLead[],
): Worded<AdvocateOrder> {
  const owner = leads.find((one) => one.id === lead);
  const at = (...shown: number[]) => (shown.includes(state) ? inDays(1 - age) : null);
  const items = [product, ...further].flatMap((wanted, place) => {
    const ordered = productOf(wanted);
    if (!ordered) return [];
    const amount = priceOf(ordered);
    return {
      id: id * 10 + place,
      test_category: productRecord(ordered),
      amount,
      amount_by_currencies: currencies(amount),
      original_amount: ordered.price,
      original_amount_by_currencies: currencies(ordered.price),
    };
  });
  return {
    id,
    state,
    created_at: inDays(-age),
    done_at: at(ADVOCATE_ORDER_STATE.DONE),
    cancelled_at: at(ADVOCATE_ORDER_STATE.CANCEL),
    failed_at: at(ADVOCATE_ORDER_STATE.FAIL),
    lead: owner && leadRecord(owner),
    cart: { shopping_profiles: [{ id: lead, name: owner?.name, items }] },
    payment_request_uuid: payment?.uuid ?? null,
    payment_request_message: payment?.message ?? null,
    is_cancellable: state === ADVOCATE_ORDER_STATE.PENDING,
  };
}

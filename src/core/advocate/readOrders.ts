import type { Id } from '../../foundation/id';
import { allRows } from '../request/paging';
import { bodyOf } from '../request/reply';
import { getLeadOrder } from './endpoints';
import type { AdvocateOrder } from './records';

/** The orders of a lead as the service has them now; nothing if it doesn't tell. */
export async function readOrders(leadId: Id): Promise<AdvocateOrder[] | undefined> {
  const body = bodyOf(await getLeadOrder(leadId));
  return body && allRows<AdvocateOrder>(body);
}

/** After a write without an answer: one of them, `null` if it is gone, nothing if nobody knows. */
export async function readOrder(id: Id, leadId: Id | undefined): Promise<AdvocateOrder | null | undefined> {
  if (leadId === undefined) return undefined;
  const orders = await readOrders(leadId).catch(() => undefined);
  return orders && (orders.find((order) => order.id === id) ?? null);
}

import type { AdvocateOrder } from '../../src/core/advocate/records';
import type { PageOrList } from '../../src/core/request/paging';
import { pageOrList, routes, tell } from '../http';
import { orderRecord } from '../state/advocateOrders';
import { ADMIN, ownAdvocate } from './advocate';

/** What advocates have ordered for their leads. */
export const advocateOrders = routes().get(`${ADMIN}/:id/personal-orders/`, (c) => {
  const { orders, leads } = ownAdvocate(c);
  const records = orders.map((order) => orderRecord(order, leads));
  return c.json(tell<PageOrList<AdvocateOrder>>(c, pageOrList(c, records)));
});

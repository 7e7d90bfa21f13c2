import type { PendingOrder } from '../../src/core/cart/records';
import type { Page } from '../../src/core/request/types';
import { accountOf, page, routes, tell } from '../http';
import { preparedRecord } from '../state/carts';

/** Orders that an advocate has prepared for the user. */
export const preparedOrders = routes().get('/api/v3/lead/pending-orders/', (c) => {
  const account = accountOf(c);
  const orders = account.carts.prepared.map((order) => preparedRecord(account, order));
  return c.json(tell<Page<PendingOrder>>(c, page(c, orders)));
});

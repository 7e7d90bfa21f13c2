import { ADVOCATE_ORDER_STATE } from '../../src/foundation/constants/commerce';
import type { Account } from '../world';
import type { StoredOrder } from './advocateOrders';

/** All that the advocate's cart holds becomes an order of the lead, a line a test; the cart is empty afterwards. */
export function orderFromCart(account: Account, lead: number): StoredOrder | undefined {
  const { advocate: cart } = account.carts;
  const [first] = cart.lines;
  if (!first) return undefined;
  const order: StoredOrder = {
    id: lead * 10 + 900 + account.orders.length,
    lead,
    state: ADVOCATE_ORDER_STATE.PENDING,
    product: first.product,
    further: cart.lines.slice(1).map(({ product }) => product),
    age: 0,
  };
  account.orders.unshift(order);
  cart.lines = [];
  return order;
}

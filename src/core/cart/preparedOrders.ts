import { arrayFormat } from '../../foundation/formats/lists';
import type { Id } from '../../foundation/id';
import { dispatch, getState } from '../store/storeAccess';
import { actionUpdatePenddingOrder } from './cartSlice';
import type { CartGroup, CartItem, PendingOrder } from './records';
import { loadPendingOrders } from './workers';

/*
 * Orders that an advocate has prepared are held once, for the home page, the editor and the checkout. What is certain is
 * told here at once: the next load may fail.
 */

const change = (orders: PendingOrder[]) => {
  // An answer on its way may be from before the change
  loadPendingOrders.outdate();
  dispatch(actionUpdatePenddingOrder(orders));
};

/** The order as the service holds it now. */
export function putOrder(order: PendingOrder): void {
  const { pendingOrder: orders } = getState().cart;
  const isHeld = orders.some(({ id }) => id === order.id);
  dispatch(
    actionUpdatePenddingOrder(
      isHeld ? orders.map((each) => (each.id === order.id ? order : each)) : [...orders, order],
    ),
  );
}

/** It has been cancelled. */
export function orderGone(id: Id): void {
  change(getState().cart.pendingOrder.filter((order) => order.id !== id));
}

/** Lines have been taken out, and with its last one a person. */
export function linesGone(id: Id, isGone: (line: CartItem, person: CartGroup) => boolean): void {
  const left = (order: PendingOrder): PendingOrder => ({
    ...order,
    cart: order.cart && {
      ...order.cart,
      shopping_profiles: arrayFormat(order.cart.shopping_profiles)
        .map((person) => ({ ...person, items: arrayFormat(person.items).filter((line) => !isGone(line, person)) }))
        .filter(({ items }) => items.length > 0),
    },
  });
  change(getState().cart.pendingOrder.map((order) => (order.id === id ? left(order) : order)));
}

import type { CartItem, PendingOrder } from '../../core/cart/records';
import { arrayFormat } from '../../foundation/formats/lists';

/** What events tell of a prepared order. */
export const orderParams = ({ id, cart }: PendingOrder) => ({ item: { cart: { id: cart?.id }, id } });

/** New tests first, then what is unlocked. */
export const inOrder = (lines: CartItem[] | undefined): CartItem[] => [
  ...arrayFormat(lines).filter(({ is_unlock }) => !is_unlock),
  ...arrayFormat(lines).filter(({ is_unlock }) => is_unlock),
];

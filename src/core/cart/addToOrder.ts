import { responseSuccess } from '../../foundation/access';
import { dispatch } from '../../foundation/storeAccess';
import type { Id } from '../request/types';
import { actionGetPenddingOrder } from './cartSlice';
import { addItemCartPending } from './endpoints';
import type { CartAddition } from './records';
import { type CartAddResult, resultOf } from './useCartAdd';

/** Puts a test into an order that an advocate has prepared. */
export async function addToOrder(
  orderId: Id,
  serviceId: Id | undefined,
  addition: Pick<CartAddition, 'shopping_profile_id' | 'voucher_id' | 'should_override'>,
): Promise<CartAddResult> {
  const test_category_ids = serviceId === undefined ? [] : [serviceId];
  try {
    const reply = await addItemCartPending(orderId, { test_category_ids, ...addition });
    return responseSuccess(reply) ? { is: 'added', text: '', names: [] } : resultOf(undefined);
  } catch (error) {
    return resultOf(error);
  } finally {
    // Also without an answer: it may be in the order
    dispatch(actionGetPenddingOrder());
  }
}

import { responseSuccess } from '../../foundation/access';
import { arrayFormat } from '../../foundation/formats/lists';
import { dispatch, getState } from '../../foundation/storeAccess';
import { t } from '../../foundation/texts/i18n';
import type { Id } from '../request/types';
import { isRefusal } from '../request/writeResult';
import { actionGetPenddingOrder } from './cartSlice';
import { addItemCartPending } from './endpoints';
import type { CartAddition } from './records';
import { type CartAddResult, resultOf } from './useCartAdd';

const isSame = (one: unknown, other: unknown) => String(one) === String(other);

/** As far as the client knows. */
const isInOrder = (orderId: Id, serviceId: Id | undefined, person: Id | null | undefined): boolean => {
  const order = getState().cart.pendingOrder.find(({ id }) => isSame(id, orderId));
  return arrayFormat(order?.cart?.shopping_profiles).some(
    ({ id, items }) =>
      isSame(id, person) && arrayFormat(items).some(({ test_category }) => isSame(test_category?.id, serviceId)),
  );
};

const reloadOrders = () =>
  new Promise<void>((resolve) => {
    dispatch(actionGetPenddingOrder({ callBack: () => resolve(), callBackError: () => resolve() }));
  });

/** Puts a test into an order that an advocate has prepared, once for each person. */
export async function addToOrder(
  orderId: Id,
  serviceId: Id | undefined,
  addition: Pick<CartAddition, 'shopping_profile_id' | 'voucher_id' | 'should_override'>,
): Promise<CartAddResult> {
  const test_category_ids = serviceId === undefined ? [] : [serviceId];
  const isThere = () => isInOrder(orderId, serviceId, addition.shopping_profile_id);
  if (isThere()) return { is: 'present', text: t('cart_and_shop.already_selected'), names: [] };
  try {
    const reply = await addItemCartPending(orderId, { test_category_ids, ...addition });
    dispatch(actionGetPenddingOrder());
    return responseSuccess(reply) ? { is: 'added', text: '', names: [] } : resultOf(undefined);
  } catch (error) {
    // Without an answer it may be in the order all the same, and would be paid twice after another press
    if (!isRefusal(error)) await reloadOrders();
    return isThere() ? { is: 'added', text: '', names: [] } : resultOf(error);
  }
}

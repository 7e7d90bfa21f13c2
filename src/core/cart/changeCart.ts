import { isRefusal } from '../request/writeResult';
import { dispatch, getState } from '../store/storeAccess';
import { cartLines } from './cartLines';
import { actionChangeQuantityItemInCart, actionGetCartInfo, type CartChange } from './cartSlice';
import { loadAnew } from './loadAnew';
import { unseen } from './tellRefusal';

type Change = Omit<CartChange, 'callBack' | 'callBackError'>;

/** A change got no answer, and the cart has not been seen since. */
let isUnsure = false;

/** Whether the stored cart has all earlier changes; looks at the service's where nobody knows. */
export async function isCartKnown(): Promise<boolean> {
  if (isUnsure) isUnsure = !(await loadAnew(actionGetCartInfo));
  return !isUnsure;
}

/** How many lines the cart has of what comes or goes. */
function countOf({ isPlus, serviceID, product_ids, cartItemIDs }: Change): number {
  const isSame = (one: unknown, other: unknown) => String(one) === String(other);
  return cartLines(getState().cart.cart).filter((line) =>
    !isPlus
      ? cartItemIDs?.includes(line.id)
      : product_ids
        ? product_ids.some((id) => isSame(id, line.product?.id))
        : isSame(serviceID, line.test_category?.id),
  ).length;
}

/** Changes the cart, after all earlier changes; tells whether the service did, and what it refused with. */
export async function changeCart(change: Change): Promise<{ isDone: boolean; error?: unknown }> {
  const before = countOf(change);
  const result = await new Promise<{ isDone: boolean; error?: unknown }>((resolve) =>
    dispatch(
      actionChangeQuantityItemInCart({
        ...change,
        callBack: () => resolve({ isDone: true }),
        callBackError: (error) => resolve({ isDone: false, error }),
      }),
    ),
  );
  if (result.isDone || isRefusal(result.error)) return result;
  // It may have happened all the same: the cart tells
  isUnsure = true;
  if (!(await isCartKnown())) return { isDone: false, error: unseen(result.error) };
  const now = countOf(change);
  return (change.isPlus ? now > before : now < before) ? { isDone: true } : result;
}

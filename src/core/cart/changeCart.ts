import { isRefusal } from '../request/writeResult';
import { dispatch } from '../store/storeAccess';
import { actionChangeQuantityItemInCart, actionGetCartInfo, type CartChange } from './cartSlice';
import { loadAnew } from './loadAnew';

type Change = Omit<CartChange, 'callBack' | 'callBackError'>;

/** A change got no answer, and the cart has not been seen since. */
let isUnsure = false;

/** Whether the stored cart has all earlier changes; looks at the service's where nobody knows. */
export async function isCartKnown(): Promise<boolean> {
  if (isUnsure) isUnsure = !(await loadAnew(actionGetCartInfo));
  return !isUnsure;
}

/** Changes the cart, after all earlier changes; tells whether the service did, and what it refused with. */
export async function changeCart(change: Change): Promise<{ isDone: boolean; error?: unknown }> {
  const result = await new Promise<{ isDone: boolean; error?: unknown }>((resolve) =>
    dispatch(
      actionChangeQuantityItemInCart({
        ...change,
        callBack: () => resolve({ isDone: true }),
        callBackError: (error) => resolve({ isDone: false, error }),
      }),
    ),
  );
  if (!result.isDone && !isRefusal(result.error)) {
    // It may have happened all the same: the caller finds the cart as it is now
    isUnsure = true;
    await isCartKnown();
  }
  return result;
}

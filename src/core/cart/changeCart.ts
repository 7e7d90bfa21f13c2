import { dispatch } from '../../foundation/storeAccess';
import { isRefusal } from '../request/writeResult';
import { actionChangeQuantityItemInCart, actionGetCartInfo, type CartChange } from './cartSlice';

type Change = Omit<CartChange, 'callBack' | 'callBackError'>;

/** Changes the cart, after all earlier changes; tells whether the service did, and what it refused with. */
export const changeCart = (change: Change): Promise<{ isDone: boolean; error?: unknown }> =>
  new Promise((resolve) => {
    dispatch(
      actionChangeQuantityItemInCart({
        ...change,
        callBack: () => resolve({ isDone: true }),
        callBackError: (error) => {
          const end = () => resolve({ isDone: false, error });
          // It may have happened all the same: the caller finds the cart as it is now
          if (isRefusal(error)) end();
          else dispatch(actionGetCartInfo({ callBack: end, callBackError: end }));
        },
      }),
    );
  });

import { dispatch } from '../store/storeAccess';
import type { actionGetCartInfo, actionGetCartPayLater, actionGetPenddingOrder } from './cartSlice';

const TRIES = 5;

/** Asks for a cart, or a list of them, anew; tells whether there was an answer. Without one all stays as it was. */
export async function loadAnew(
  load: typeof actionGetCartInfo | typeof actionGetCartPayLater | typeof actionGetPenddingOrder,
): Promise<boolean> {
  for (let run = 0; run < TRIES; run += 1) {
    const answer = await new Promise<'loaded' | 'cut off' | 'failed'>((resolve) =>
      dispatch(
        load({
          callBack: (result) => resolve(result === undefined ? 'cut off' : 'loaded'),
          callBackError: () => resolve('failed'),
        }),
      ),
    );
    // Somebody else loads as well, a push message for instance
    if (answer !== 'cut off') return answer === 'loaded';
  }
  return false;
}

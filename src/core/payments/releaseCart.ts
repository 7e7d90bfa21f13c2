import { paymentExitCheckout } from '../cart/endpoints';
import { writeResult } from '../request/writeResult';

/** Gives up an unpaid request, so that its lines are in the cart again. False when the service refuses: it may be paid. */
export async function releaseCart(uuid: string): Promise<boolean> {
  let { is } = await writeResult(paymentExitCheckout(uuid));
  // It may be repeated: without an answer the lines would be missing in the cart
  if (is === 'unclear') ({ is } = await writeResult(paymentExitCheckout(uuid)));
  return is !== 'refused';
}

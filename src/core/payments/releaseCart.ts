import { paymentExitCheckout } from '../cart/endpoints';
import { writeResult } from '../request/writeResult';

/** Gives up an unpaid request, so that its lines are in the cart again. The service refuses where it is paid. */
export async function releaseCart(uuid: string): Promise<void> {
  const { is } = await writeResult(paymentExitCheckout(uuid));
  // It may be repeated: without an answer the lines would be missing in the cart
  if (is === 'unclear') await writeResult(paymentExitCheckout(uuid));
}

import { PaymentStatus } from '../../foundation/constants/commerce';
import type { Id } from '../../foundation/id';
import { actionGetPendingTransaction, actionUpdatePendingTransaction } from '../cart/cartSlice';
import { getPaymentDetail } from '../cart/endpoints';
import { loadPendingTransactions } from '../cart/workers';
import { bodyOf } from '../request/reply';
import { writeResult } from '../request/writeResult';
import { dispatch, getState } from '../store/storeAccess';
import { paymentsChanged, paymentTold } from './confirmed';
import { cancelPaymentImmediately } from './endpoints';

const { NEW, CANCELLED } = PaymentStatus;

/**
 * Cancels an unpaid request. True once it is cancelled, from when on nothing here offers to pay it; false when the user
 * has been signed out, who is told nothing. A refusal is thrown.
 */
export async function cancelPayment(id: Id, cancel = cancelPaymentImmediately): Promise<boolean> {
  const { is, error } = await writeResult(cancel(id));
  if (is === 'ended') return false;
  // What is refused may be paid by now, and what got no answer cancelled: the payment itself tells
  const known = is === 'accepted' ? undefined : bodyOf(await getPaymentDetail(id).catch(() => undefined));
  const status = is === 'accepted' ? CANCELLED : known?.status;
  if (status !== undefined && status !== NEW) {
    loadPendingTransactions.outdate();
    paymentTold({ id, status });
    paymentsChanged();
    // At once: the load below may fail
    if (getState().cart.pendingTransaction.id === id) dispatch(actionUpdatePendingTransaction({}));
    dispatch(actionGetPendingTransaction());
  }
  if (status !== CANCELLED) throw error;
  return true;
}

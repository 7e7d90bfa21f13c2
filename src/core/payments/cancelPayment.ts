import type { Id } from '../../foundation/id';
import { actionGetPendingTransaction, actionUpdatePendingTransaction } from '../cart/cartSlice';
import { loadPendingTransactions } from '../cart/workers';
import { responseSuccess } from '../request/reply';
import { dispatch, getState } from '../store/storeAccess';
import { cancelPaymentImmediately } from './endpoints';

/** Cancels an unpaid request, and tells whether the service did. From then on nothing here offers to pay it. */
export async function cancelPayment(id: Id, cancel = cancelPaymentImmediately): Promise<boolean> {
  if (!responseSuccess(await cancel(id))) return false;
  loadPendingTransactions.outdate();
  // At once: the load below may fail
  if (getState().cart.pendingTransaction.id === id) dispatch(actionUpdatePendingTransaction({}));
  dispatch(actionGetPendingTransaction());
  return true;
}

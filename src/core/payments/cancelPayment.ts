import { responseSuccess } from '../../foundation/access';
import { dispatch, getState } from '../../foundation/storeAccess';
import { actionGetPendingTransaction, actionUpdatePendingTransaction } from '../cart/cartSlice';
import { loadPendingTransactions } from '../cart/workers';
import type { Id } from '../request/types';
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

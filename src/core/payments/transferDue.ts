import { actionGetPendingTransaction, actionUpdatePendingTransaction } from '../cart/cartSlice';
import { loadPendingTransactions } from '../cart/workers';
import { dispatch } from '../store/storeAccess';
import type { PaymentRequest } from './records';

/** From now on the home page asks for this transfer, also when the load below fails. */
export function transferDue(request: PaymentRequest): void {
  loadPendingTransactions.outdate();
  dispatch(actionUpdatePendingTransaction(request));
  dispatch(actionGetPendingTransaction());
}

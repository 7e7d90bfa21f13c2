import { actionGetCountData, actionGetUserProfile, actionGetWalletInfo } from '../../core/account/userProfileSlice';
import { actionGetPendingTransaction } from '../../core/cart/cartSlice';
import { paymentsChanged } from '../../core/payments/confirmed';
import { shopChanged } from '../../core/shop/confirmed';
import { actionGetListService } from '../../core/shop/shopSlice';
import { dispatch } from '../../core/store/storeAccess';

/** All that a payment may have changed beside the cart: rewards, prices, counts and the transfer that waits. */
export function refreshAccount(): void {
  paymentsChanged();
  dispatch(actionGetUserProfile());
  dispatch(actionGetWalletInfo());
  dispatch(actionGetCountData());
  dispatch(actionGetPendingTransaction());
  dispatch(actionGetListService());
  shopChanged();
}

import { actionGetCountData, actionGetUserProfile, actionGetWalletInfo } from '../../core/account/userProfileSlice';
import { paymentsChanged } from '../../core/payments/confirmed';
import { shopChanged } from '../../core/shop/confirmed';
import { dispatch } from '../../core/store/storeAccess';

/** All that a payment may have changed beside the cart: rewards, prices and counts. */
export function refreshAccount(): void {
  paymentsChanged();
  dispatch(actionGetUserProfile());
  dispatch(actionGetWalletInfo());
  dispatch(actionGetCountData());
  shopChanged();
}

import { actionGetCountData, actionGetUserProfile, actionGetWalletInfo } from '../../core/account/userProfileSlice';
import { actionGetPendingTransaction } from '../../core/cart/cartSlice';
import { canAccessFeature } from '../../core/session/access';
import { actionGetListService, actionGetListServiceProfile } from '../../core/shop/shopSlice';
import { dispatch } from '../../core/store/storeAccess';
import { USER_PEMISSION } from '../../foundation/constants/permissions';

/** All that a payment may have changed beside the cart: rewards, prices, counts and the transfer that waits. */
export function refreshAccount(): void {
  dispatch(actionGetUserProfile());
  dispatch(actionGetWalletInfo());
  dispatch(actionGetCountData());
  dispatch(actionGetPendingTransaction());
  dispatch(actionGetListService());
  if (canAccessFeature(USER_PEMISSION.ACCESS_SHOPPING_PROFILE)) dispatch(actionGetListServiceProfile());
}

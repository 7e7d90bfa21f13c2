import { claimGiftBox } from '../../core/account/endpoints';
import { actionGetCountData, actionGetUserProfile, actionUpdateGiftBox } from '../../core/account/userProfileSlice';
import { responseSuccess } from '../../core/request/reply';
import { dispatch, getState } from '../../core/store/storeAccess';
import type { Id } from '../../foundation/id';

/** Tells the service that the gift has been seen. Without a connection it comes back with the next profile. */
export async function claimGift(id: Id): Promise<void> {
  const reply = await claimGiftBox(id).catch(() => undefined);
  if (responseSuccess(reply)) {
    dispatch(actionGetUserProfile());
    dispatch(actionGetCountData());
  }
  // By now another user or another gift may be there
  if (getState().userprofile.giftBox.id === id) dispatch(actionUpdateGiftBox({ watched: true }));
}

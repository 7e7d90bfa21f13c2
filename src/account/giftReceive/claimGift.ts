import { claimGiftBox } from '../../core/account/endpoints';
import { actionGetCountData, actionGetUserProfile, actionUpdateGiftBox } from '../../core/account/userProfileSlice';
import { vouchersGiven } from '../../core/payments/confirmed';
import { responseSuccess } from '../../core/request/reply';
import { dispatch, getState } from '../../core/store/storeAccess';
import { arrayFormat } from '../../foundation/formats/lists';
import type { Id } from '../../foundation/id';

/** Tells the service that the gift has been seen. Without a connection it comes back with the next profile. */
export async function claimGift(id: Id): Promise<void> {
  const reply = await claimGiftBox(id).catch(() => undefined);
  const { giftBox } = getState().userprofile;
  if (responseSuccess(reply)) {
    const gifts = giftBox.id === id ? arrayFormat(giftBox.voucher_items) : [];
    vouchersGiven(gifts.flatMap(({ gifted_voucher }) => gifted_voucher ?? []));
    dispatch(actionGetUserProfile());
    dispatch(actionGetCountData());
  }
  // By now another user or another gift may be there
  if (giftBox.id === id) dispatch(actionUpdateGiftBox({ watched: true }));
}

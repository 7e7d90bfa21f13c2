import { useState } from 'react';
import { actionGetUserProfile } from '../../core/account/userProfileSlice';
import { redeemReferralCode } from '../../core/payments/endpoints';
import { showGiftReceived } from '../../core/payments/giftReceived';
import { errorText } from '../../core/request/Request';
import { bodyOf } from '../../core/request/reply';
import { useOneAtATime } from '../../core/request/useOneAtATime';
import { useAppDispatch } from '../../core/store/hooks';
import { filterVoucher } from '../../foundation/formats/vouchers';
import type { Id } from '../../foundation/id';
import { showFullModal } from '../../foundation/popup';
import { useTexts } from '../../foundation/texts/useTexts';
import RewardReceived from './RewardReceived';

/** Redeems a code, and shows what it has brought. */
export function useRedeeming() {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const { isBusy, run } = useOneAtATime();
  const [message, setMessage] = useState<string>();

  const redeem = (code: string, rewardType?: Id) =>
    run(async (isWanted) => {
      setMessage(undefined);
      try {
        const redeemed = bodyOf(await redeemReferralCode(code, rewardType));
        if (redeemed) dispatch(actionGetUserProfile());
        if (!isWanted()) return;
        if (!redeemed) setMessage(t('invalid_referral_code'));
        else if (redeemed.reward_type) showFullModal(<RewardReceived reward={redeemed} />);
        else showGiftReceived({ rfCode: code, vouchers: filterVoucher(redeemed.vouchers) });
      } catch (error) {
        setMessage(errorText(error, 'invalid_referral_code'));
        // An earlier try may have been a success whose answer got lost
        dispatch(actionGetUserProfile());
      }
    });

  return { isBusy, message, redeem };
}

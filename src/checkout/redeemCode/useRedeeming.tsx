import { useState } from 'react';
import { filterVoucher } from '../../core/money/vouchers';
import { showGiftReceived } from '../../core/payments/giftReceived';
import { redeemCode } from '../../core/payments/redeemCode';
import { useOneAtATime } from '../../core/request/useOneAtATime';
import type { Id } from '../../foundation/id';
import { showFullModal } from '../../foundation/popup';
import { useTexts } from '../../foundation/texts/useTexts';
import RewardReceived from './RewardReceived';

/** Redeems a code, and shows what it has brought. */
export function useRedeeming() {
  const { t } = useTexts();
  const { isBusy, run } = useOneAtATime();
  const [message, setMessage] = useState<string>();

  const redeem = (code: string, rewardType?: Id) =>
    run(async (isWanted) => {
      setMessage(undefined);
      const { is, body: redeemed, text } = await redeemCode(code, rewardType);
      if (is === 'ended' || !isWanted()) return;
      if (is !== 'accepted') setMessage(text);
      else if (!redeemed) setMessage(t('invalid_referral_code'));
      else if (redeemed.reward_type) showFullModal(<RewardReceived reward={redeemed} />);
      else showGiftReceived({ rfCode: code, vouchers: filterVoucher(redeemed.vouchers) });
    });

  return { isBusy, message, redeem };
}

import { useEffect, useState } from 'react';
import { actionGetWalletInfo } from '../../core/account/userProfileSlice';
import { changeDefaultReward, getListReferralReward, getMyReferralCode } from '../../core/payments/endpoints';
import type { MyReferralCode, ReferralRewardOption } from '../../core/payments/records';
import { friendsRate } from '../../core/payments/usableReward';
import { bodyOf } from '../../core/request/reply';
import { useLoaded } from '../../core/request/useLoaded';
import { useOneAtATime } from '../../core/request/useOneAtATime';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { arrayFormat } from '../../foundation/formats/lists';
import { showAlert } from '../../foundation/popup';
import { useLanguage } from '../../foundation/texts/perLanguage';
import { useTexts } from '../../foundation/texts/useTexts';
import { sharing } from '../../platform/sharing';

/** The user's own code, the kinds of reward, and inviting somebody. */
export function useReferral() {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const language = useLanguage();
  const name = useAppSelector(({ userprofile }) => userprofile.userprofile.name);
  const { isBusy, run } = useOneAtATime();
  const [isPulled, setPulled] = useState(false);

  const loaded = useLoaded(['code', language], async () =>
    bodyOf(await getMyReferralCode().finally(() => setPulled(false))),
  );
  const options = useLoaded(['rewards', language], async () => {
    const reply = bodyOf(await getListReferralReward());
    return reply && arrayFormat(reply);
  });
  useEffect(() => void dispatch(actionGetWalletInfo()), [dispatch]);

  const reload = () => {
    loaded.reload();
    options.reload();
    dispatch(actionGetWalletInfo());
  };

  // What the service has answered to another choice holds over what was loaded before
  const [changed, setChanged] = useState<{ from?: MyReferralCode; to: MyReferralCode }>();
  const code = changed && changed.from === loaded.content ? changed.to : loaded.content;

  const setDefault = (option: ReferralRewardOption) =>
    run(async (isWanted) => {
      if (code?.id === undefined || option.id === undefined) return;
      const to = bodyOf(await changeDefaultReward(code.id, option.id));
      if (to && isWanted()) setChanged({ from: loaded.content, to });
    });

  const share = async (option: ReferralRewardOption) => {
    const text = t('new_referral.share_content', {
      name: name ?? '',
      reward_rate: friendsRate(code?.reward_rate, option.type),
      code: code?.code ?? '',
      link: option.referral_link ?? '',
    });
    const outcome = await sharing.shareText(text);
    if (outcome === 'sent') showAlert('', t('new_referral.sent'));
    if (outcome === 'copied') showAlert('', t('copied'));
  };

  return {
    code,
    isLoading: loaded.isLoading || options.isLoading,
    hasFailed: loaded.hasFailed || options.hasFailed,
    options: options.content ?? [],
    isBusy,
    setDefault,
    share,
    isPulled,
    reload,
    refresh: () => {
      setPulled(true);
      reload();
    },
  };
}

import { rewardChosen } from '../../core/payments/confirmed';
import { changeDefaultReward } from '../../core/payments/endpoints';
import { useMyReferralCode, useReferralRewards, useRewardMoney } from '../../core/payments/loads';
import type { ReferralRewardOption } from '../../core/payments/records';
import { friendsRate } from '../../core/payments/usableReward';
import { useOneAtATime } from '../../core/request/useOneAtATime';
import { writeAndLook } from '../../core/request/writeAndLook';
import { useAppSelector } from '../../core/store/hooks';
import { showAlert } from '../../foundation/popup';
import { useTexts } from '../../foundation/texts/useTexts';
import { sharing } from '../../platform/sharing';

/** The user's own code, the kinds of reward, and inviting somebody. */
export function useReferral() {
  const { t } = useTexts();
  const name = useAppSelector(({ userprofile }) => userprofile.userprofile.name);
  const { isBusy, run } = useOneAtATime();

  const loaded = useMyReferralCode();
  const options = useReferralRewards();
  const money = useRewardMoney();

  const reload = () => {
    loaded.reload();
    options.reload();
    money.reload();
  };

  const code = loaded.content;

  const setDefault = (option: ReferralRewardOption) =>
    run(async (isWanted) => {
      if (code?.id === undefined || option.id === undefined) return;
      const { is, body, text } = await writeAndLook(changeDefaultReward(code.id, option.id), async () => {
        const now = await loaded.read();
        return now ? now.reward_type?.id === option.id : undefined;
      });
      if (is === 'accepted') rewardChosen(body ?? { reward_type: option });
      else if (text && isWanted()) showAlert('', text);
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
    balance: money.balance,
    /** The code, for its place on the page; without the kinds of reward nothing can be done with it. */
    page: {
      content: code,
      hasFailed: loaded.hasFailed,
      hasReloadFailed: loaded.hasReloadFailed || options.hasFailed,
      reload,
    },
    options: options.content ?? [],
    isBusy,
    setDefault,
    share,
    isPulled: loaded.isRefreshing,
    refresh: () => {
      options.reload();
      money.reload();
      loaded.refresh();
    },
  };
}

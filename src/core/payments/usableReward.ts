import dayjs from 'dayjs';
import { ReferralRewardType, ReferralStatus } from '../../foundation/constants/commerce';
import type { UserProfile } from '../account/records';

/** What a referral takes off the friend's first order, if it is known. Whoever gives up the own share doubles it. */
export const friendsRate = (rate: number | undefined, type: number | undefined): number | undefined =>
  rate === undefined ? undefined : rate * (type === ReferralRewardType.GIVE ? 2 : 1);

/**
 * What the user's referral reward takes off the first order, in per cent: 0 when it is used, over or undated. It ends
 * with the minute in which it expires.
 */
export function usableReward(
  { referral_reward: reward }: Pick<UserProfile, 'referral_reward'>,
  now: dayjs.ConfigType = Date.now(),
): number {
  if (reward?.state !== ReferralStatus.NO_ORDER) return 0;
  const end = dayjs(reward.expired_date ?? null);
  if (!end.isValid() || !end.isAfter(now, 'minute')) return 0;
  return friendsRate(reward.reward_rate, reward.reward_type?.type) ?? 0;
}

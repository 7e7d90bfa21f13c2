import dayjs from 'dayjs';
import { ReferralRewardType, ReferralStatus } from '../../foundation/constants/commerce';
import type { ReferralReward, UserProfile } from '../account/records';

/** What a referral takes off the friend's first order, if it is known. Whoever gives up the own share doubles it. */
export const friendsRate = (rate: number | undefined, type: number | undefined): number | undefined =>
  rate === undefined ? undefined : rate * (type === ReferralRewardType.GIVE ? 2 : 1);

const isPast = (date: string | null | undefined, now: dayjs.ConfigType): boolean => {
  const end = dayjs(date ?? null);
  return !end.isValid() || !end.isAfter(now, 'minute');
};

/**
 * What the user's referral reward takes off the first order, in per cent: 0 when it is used, over or undated. It ends
 * with the minute in which it expires.
 */
export function usableReward(
  { referral_reward: reward }: Pick<UserProfile, 'referral_reward'>,
  now: dayjs.ConfigType = Date.now(),
): number {
  if (reward?.state !== ReferralStatus.NO_ORDER) return 0;
  if (isPast(reward.expired_date, now)) return 0;
  return friendsRate(reward.reward_rate, reward.reward_type?.type) ?? 0;
}

/** Used, or too late to be. One that can't be used for any other reason is no old one: too little is told of it. */
export const isOldReward = (
  { state = ReferralStatus.NO_ORDER, expired_date }: ReferralReward,
  now: dayjs.ConfigType = Date.now(),
): boolean => state > ReferralStatus.NO_ORDER || isPast(expired_date, now);

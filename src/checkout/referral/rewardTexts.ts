import { friendsRate } from '../../core/payments/usableReward';
import { ReferralRewardType } from '../../foundation/constants/commerce';
import type { TextKey, TextValues } from '../../foundation/texts/keys';

const { DONATE, RECEIVE, GIVE } = ReferralRewardType;

interface RewardWords {
  title: TextKey;
  descriptions: readonly TextKey[];
}

/** What each kind of reward means for the user and the friend, in the order in which they are offered. */
export const rewardWords: readonly (RewardWords & { type: number })[] = [
  { type: RECEIVE, title: 'new_referral.your_receive_10', descriptions: ['new_referral.your_receive_10_description'] },
  { type: GIVE, title: 'new_referral.your_get_nothing', descriptions: [] },
  {
    type: DONATE,
    title: 'new_referral.you_donate_to_charity',
    descriptions: ['new_referral.you_donate_to_charity_description', 'new_referral.you_donate_to_charity_description2'],
  },
];

/** The same in sentences with markup, for the kind that is set. */
export function benefits(type: number | undefined, rate: number | undefined): [TextKey, TextValues][] {
  // Nobody promises a share that isn't known
  if (rate === undefined) return type === DONATE ? [['new_referral.you_donate_to_charity', {}]] : [];
  const words = rewardWords.find((each) => each.type === type && type !== RECEIVE);
  const keys: readonly TextKey[] = words
    ? [words.title, ...words.descriptions]
    : ['new_referral.your_receive_10_highlight', 'new_referral.your_receive_10_description'];
  return keys.map((key) => [key, { reward_rate: friendsRate(rate, type) }]);
}

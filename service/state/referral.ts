import type {
  MyReferralCode,
  ReferralHistory,
  ReferralHistoryEntry,
  ReferralRewardOption,
} from '../../src/core/payments/records';
import { DeepLinkAction } from '../../src/foundation/constants/actions';
import { ReferralRewardType, ReferralStatus } from '../../src/foundation/constants/commerce';
import { removeAccents } from '../../src/foundation/formats/words';
import { inDays } from '../days';
import { icon } from '../pictures';
import { content } from '../samples/content';
import type { Motif } from '../samples/motifs';
import type { Worded } from '../words';
import type { Account } from '../world';

/** Per cent, for both sides. */
export const REWARD_RATE = 10;

const { DONATE, RECEIVE, GIVE } = ReferralRewardType;
const motifs: Readonly<Record<number, Motif>> = { [DONATE]: 'hearts', [RECEIVE]: 'gift', [GIVE]: 'candy' };

/** The user's given name and year of birth. */
export function referralCode({ profile: { id, name, dob } }: Pick<Account, 'profile'>): string {
  const givenName = removeAccents(name ?? '')
    .split(' ')
    .at(-1);
  return `${givenName}${dob?.slice(-4) ?? id}`.toUpperCase();
}

export const rewardOptions = (code: string): Worded<ReferralRewardOption>[] =>
  content<ReferralRewardOption[]>('shop/referral-reward-types').map((option) => {
    const look = motifs[option.type ?? RECEIVE] ?? 'gift';
    return {
      ...option,
      rate: REWARD_RATE,
      icon: icon(look, '69BF58'),
      icon_expired: icon(look, '999999'),
      referral_link: `https://tessaron.example/?action_type=${DeepLinkAction.REFERRAL_CODE}&code=${code}&referral_type=${option.type}`,
    };
  });

export function codeRecord(account: Account): Worded<MyReferralCode> {
  const code = referralCode(account);
  return {
    ...content<MyReferralCode>('shop/referral-code'),
    id: account.profile.id,
    code,
    reward_rate: REWARD_RATE,
    reward_type: rewardOptions(code).find(({ type }) => type === (account.rewardType ?? RECEIVE)),
  };
}

const ENTRIES: [daysAgo: number, state: number, paid: number, type: number][] = [
  [2, ReferralStatus.NO_ORDER, 0, RECEIVE],
  [6, ReferralStatus.PAYMENT_FIRST_ORDER, 190_000, RECEIVE],
  [15, ReferralStatus.PAYMENT_FIRST_ORDER_SUCCESS, 360_000, RECEIVE],
  [48, ReferralStatus.RECEIVE_REWARD, 120_000, DONATE],
  [95, ReferralStatus.RECEIVE_REWARD, 690_000, RECEIVE],
  [130, ReferralStatus.RECEIVE_REWARD, 0, GIVE],
];

/** Who came through the user's code, if the sample account has invited anybody. */
export function referralHistory({ sample }: Account): ReferralHistory {
  const entries = sample.hasReferrals ? ENTRIES : [];
  const histories = entries.map(
    ([daysAgo, state, total_paid, type], index): ReferralHistoryEntry => ({
      referral_user: { userprofile: { phone: `+849000001${23 + index}` } },
      state,
      created_at: inDays(-daysAgo),
      last_change: inDays(-Math.trunc(daysAgo / 2)),
      total_paid,
      reward_type: { type },
    }),
  );
  const sumOf = (days: number) =>
    entries
      .filter(([daysAgo, state]) => daysAgo <= days && state > ReferralStatus.PAYMENT_FIRST_ORDER)
      .reduce((sum, [, , paid]) => sum + paid, 0);
  return { total_revenue: sumOf(Number.POSITIVE_INFINITY), total_revenue_30days: sumOf(30), histories };
}

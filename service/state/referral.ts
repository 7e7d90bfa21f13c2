import type { MyReferralCode, ReferralHistory, ReferralRewardOption } from '../../src/core/payments/records';
import { DeepLinkAction } from '../../src/foundation/constants/actions';
import { PaymentStatus, ReferralRewardType, ReferralStatus } from '../../src/foundation/constants/commerce';
import { removeAccents } from '../../src/foundation/formats/words';
import { daysSince, inDays } from '../days';
import { icon } from '../pictures';
import type { SampleAccount } from '../samples/accounts/sampleAccount';
import { content } from '../samples/content';
import type { Motif } from '../samples/motifs';
import type { Worded } from '../words';
import type { Account, World } from '../world';

/** Per cent, for both sides. */
const REWARD_RATE = 10;

const { DONATE, RECEIVE, GIVE } = ReferralRewardType;
const motifs: Readonly<Record<number, Motif>> = { [DONATE]: 'hearts', [RECEIVE]: 'gift', [GIVE]: 'candy' };

/** The given name with the account's id: nobody else has it. */
export function referralCode({ id, profile }: Pick<SampleAccount, 'id' | 'profile'>): string {
  const givenName = removeAccents(profile?.name ?? 'friend')
    .split(' ')
    .at(-1);
  return `${givenName}${id}`.toUpperCase();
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
  const code = referralCode(account.sample);
  return {
    ...content<MyReferralCode>('shop/referral-code'),
    id: account.profile.id,
    code,
    reward_rate: REWARD_RATE,
    reward_type: rewardOptions(code).find(({ type }) => type === (account.rewardType ?? RECEIVE)),
  };
}

/** Somebody who has come through the user's code. */
interface Friend {
  phone: string;
  since: string;
  changed: string;
  state: number;
  /** For the friend's first order, in đồng; what becomes of it says the type. */
  reward: number;
  type: number;
}

export interface SampleFriend extends Pick<Friend, 'state' | 'reward'> {
  /** Days */
  age: number;
  /** Absent: the user keeps the reward. */
  type?: number;
}

export interface SampleReferrals {
  friends?: readonly SampleFriend[];
  /** The name of the account whose code the user has used. */
  invitedBy?: string;
}

const { NO_ORDER, PAYMENT_FIRST_ORDER_SUCCESS } = ReferralStatus;

const isPaid = ({ state }: Pick<Friend, 'state'>) => state >= PAYMENT_FIRST_ORDER_SUCCESS;
const sumOf = (friends: readonly Pick<Friend, 'reward'>[]) => friends.reduce((sum, { reward }) => sum + reward, 0);

/** What friends have brought before, and nobody has spent yet. */
export const seedBalance = ({ friends = [] }: SampleReferrals): number =>
  sumOf(friends.filter((friend) => isPaid(friend) && (friend.type ?? RECEIVE) === RECEIVE));

/** The user has come through somebody's code. */
export function invite(account: Account, inviter: Account, type: number = RECEIVE, isByLink = false): void {
  const { name, phone } = inviter.profile;
  account.invitation = { inviter, since: inDays(0) };
  account.profile.referral_reward = {
    id: account.profile.id,
    state: NO_ORDER,
    expired_date: inDays(30),
    reward_rate: REWARD_RATE,
    reward_type: { id: type, type, icon: icon(motifs[type] ?? 'gift', '69BF58') },
    source: isByLink ? 2 : 1,
  };
  account.profile.personal_ref_code = { user: { userprofile: { name: name ?? undefined, phone } } };
}

/** What the first order of a friend brings. */
export const shareOf = ({ profile }: Account, paid: number): number =>
  profile.referral_reward?.reward_type?.type === GIVE ? 0 : Math.floor((paid * REWARD_RATE) / 100_000) * 1000;

/** The first order of a friend is paid. */
export function payInviter({ profile, invitation }: Account, share: number): void {
  const { referral_reward } = profile;
  profile.referral_reward = { ...referral_reward, state: PAYMENT_FIRST_ORDER_SUCCESS, changed_at: inDays(0) };
  if (invitation && referral_reward?.reward_type?.type === RECEIVE) invitation.inviter.balance += share;
}

/** An account as the friend of whoever has invited it. */
function friendRecord({ profile, payments, invitation }: Account): Friend {
  const { state = NO_ORDER, reward_type } = profile.referral_reward ?? {};
  const { since = inDays(0) } = invitation ?? {};
  const first = payments.find(({ share, status }) => share !== undefined && status <= PaymentStatus.PAID);
  return {
    phone: profile.phone,
    since,
    changed: first?.paid ?? first?.created ?? since,
    state,
    reward: first?.share ?? 0,
    type: reward_type?.type ?? RECEIVE,
  };
}

const sampleFriend = (inviter: number, { age, type = RECEIVE, ...friend }: SampleFriend, index: number): Friend => ({
  ...friend,
  phone: `+8490${inviter}${index}00`,
  since: inDays(-age, 9 + index),
  changed: inDays(-Math.trunc(age / 2), 10 + index),
  type,
});

/** Who has come through the user's code. */
export function referralHistory({ accounts }: World, account: Account): ReferralHistory {
  const friends = [
    ...accounts.filter(({ invitation }) => invitation?.inviter === account).map(friendRecord),
    ...(account.sample.friends ?? []).map((friend, index) => sampleFriend(account.profile.id, friend, index)),
  ];
  const paid = friends.filter(isPaid);
  return {
    total_revenue: sumOf(paid),
    total_revenue_30days: sumOf(paid.filter(({ changed }) => daysSince(changed) <= 30)),
    histories: friends.map(({ phone, since, changed, state, reward, type }) => ({
      referral_user: { userprofile: { phone } },
      state,
      created_at: since,
      last_change: changed,
      total_paid: reward,
      reward_type: { type },
    })),
  };
}

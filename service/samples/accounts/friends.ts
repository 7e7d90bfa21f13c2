import { ReferralRewardType, ReferralStatus } from '../../../src/foundation/constants/commerce';
import type { SampleFriend } from '../../state/referral';

const { NO_ORDER, PAYMENT_FIRST_ORDER, PAYMENT_FIRST_ORDER_SUCCESS, RECEIVE_REWARD } = ReferralStatus;

/** Invited by a customer, one for each way that it can go. */
export const friends: readonly SampleFriend[] = [
  { age: 2, state: NO_ORDER, reward: 0 },
  { age: 6, state: PAYMENT_FIRST_ORDER, reward: 190_000 },
  { age: 15, state: PAYMENT_FIRST_ORDER_SUCCESS, reward: 360_000 },
  { age: 48, state: RECEIVE_REWARD, reward: 120_000, type: ReferralRewardType.DONATE },
  { age: 95, state: RECEIVE_REWARD, reward: 690_000 },
  { age: 130, state: RECEIVE_REWARD, reward: 0, type: ReferralRewardType.GIVE },
];

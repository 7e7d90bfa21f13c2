import { ReferralRewardType, ReferralStatus } from '../../../src/foundation/constants/commerce';
import { USER_PEMISSION } from '../../../src/foundation/constants/permissions';
import type { SampleFriend } from '../../state/referral';
import { profileOf } from '../persons';
import { type Additions, type SampleAccount, without } from './sampleAccount';

/** Customers of the older shop, and those for whom an advocate shops. */
export const shop: SampleAccount[] = [
  {
    id: 1009,
    name: 'lead',
    phone: '+84901113103',
    about: 'an advocate has prepared two orders',
    permissions: without(USER_PEMISSION.ACCESS_NEW_SHOPFOR),
    profile: { is_lead: true },
    lead: 3103,
    payLater: [{ id: 803, products: [203, 205], saved: [213] }],
    vouchers: [901, 902],
  },
  {
    id: 1030,
    name: 'classic',
    about: 'the older shop and cart, without a phone number',
    permissions: [],
    profile: profileOf(9905),
    cart: [211, 211, 211, 213],
  },
];

const { NO_ORDER, PAYMENT_FIRST_ORDER, PAYMENT_FIRST_ORDER_SUCCESS, RECEIVE_REWARD } = ReferralStatus;

/** One for each way that it can go. */
const friends: readonly SampleFriend[] = [
  { age: 2, state: NO_ORDER, reward: 0 },
  { age: 6, state: PAYMENT_FIRST_ORDER, reward: 190_000 },
  { age: 15, state: PAYMENT_FIRST_ORDER_SUCCESS, reward: 360_000 },
  { age: 48, state: RECEIVE_REWARD, reward: 120_000, type: ReferralRewardType.DONATE },
  { age: 95, state: RECEIVE_REWARD, reward: 690_000 },
  { age: 130, state: RECEIVE_REWARD, reward: 0, type: ReferralRewardType.GIVE },
];

/** What others have to spend, and whom they have invited. */
export const offers: Additions = {
  buyer: { vouchers: [901, 902, 905, 907] },
  full: { friends: [{ age: 33, state: RECEIVE_REWARD, reward: 250_000 }] },
  corp: { vouchers: [906] },
  gift: { vouchers: [909] },
  mid: { vouchers: [907, 908] },
  old: {
    vouchers: [901, 902, 903, 904, 905, 906, 907, 908, 909, 910, 911],
    usedVouchers: [901],
    friends,
  },
  rich: { friends },
};

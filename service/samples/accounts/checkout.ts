import type { Corporation } from '../../../src/core/account/records';
import { PaymentStatus, PaymentType, purchaseMethod, ReferralStatus } from '../../../src/foundation/constants/commerce';
import { USER_PEMISSION, userType } from '../../../src/foundation/constants/permissions';
import { dayText } from '../../days';
import { icon } from '../../pictures';
import type { SamplePayment } from '../../state/payments';
import { content } from '../content';
import { known, profileOf } from '../persons';
import { issuedReports } from '../reports';
import { chi } from './family';
import { friends } from './friends';
import { type SampleAccount, without } from './sampleAccount';

const {
  ACCESS_NEW_REFERRAL,
  USE_REFERRAL_BENEFIT,
  ACCESS_NEW_HOMEPAGE,
  ACCESS_SHOPPING_PROFILE,
  ACCESS_GENE_WALLET,
  ACCESS_LOAN_SHOP,
  ACCESS_NEW_SHOPFOR,
} = USER_PEMISSION;
const { USER_TYPE_ISSUED_REPORT: REPORTED } = userType;

const buyer: Omit<SampleAccount, 'id' | 'name' | 'about'> = {
  permissions: [
    ACCESS_NEW_REFERRAL,
    USE_REFERRAL_BENEFIT,
    ACCESS_SHOPPING_PROFILE,
    ACCESS_GENE_WALLET,
    ACCESS_LOAN_SHOP,
    ACCESS_NEW_SHOPFOR,
  ],
  people: [
    known(9901, { tests: [...issuedReports(9901, 211, 212), { product: 202, unlockedIn: 6 }] }),
    known(9906, { tests: [{ product: 224 }], step: 0 }),
    known(9903, { tests: [{ product: 203 }], step: 3 }),
    known(9905, { tests: [{ product: 202 }], step: 2, isOldModel: true }),
    known(9904, { tests: [{ product: 202 }], step: 3, hasFailed: true }),
  ],
  friends: [
    { age: 20, state: ReferralStatus.RECEIVE_REWARD, reward: 310_000 },
    { age: 71, state: ReferralStatus.RECEIVE_REWARD, reward: 190_000 },
  ],
  cartId: 501,
  purchaseMethod: purchaseMethod.pay100,
  upsell: [231],
  payments: [{ products: [248, 222], status: PaymentStatus.PAID, type: PaymentType.ONEPAY_INTERNATIONAL, age: 40 }],
};

const statuses = Object.values(PaymentStatus);
const types = Object.values(PaymentType);
const bought = [211, 202, 212, 204, 221];

/** Every status with every way to pay. */
const history: SamplePayment[] = Array.from({ length: 25 }, (_, index) => ({
  products: bought.slice(index % 3, (index % 3) + 1 + (index % 2)),
  status: statuses[(index + 1) % statuses.length] ?? PaymentStatus.PAID,
  type: types[(index + 2) % types.length],
  age: 3 + index * 9,
  // As long as most are
  ...(index === 1 && { uuid: '5E0B7C1A-94D2-4F36-8A7B-D1C0E92F4B68' }),
}));

const son = { name: 'Phan Thành Sơn', gender: 1, dob: `${dayText(-2).slice(0, 6)}1984` };

/** Customers with something to pay or paid. */
export const checkout: SampleAccount[] = [
  {
    ...buyer,
    id: 1027,
    name: 'buyer',
    invitedBy: 'waiting',
    phone: '+84900000131',
    about: 'buys for a family of five, with rewards to use',
    profile: { ...profileOf(9901), user_type: REPORTED },
    cartFor: [[2], [], [1]],
    vouchers: [901, 902, 905, 907],
  },
  {
    ...buyer,
    id: 1028,
    name: 'big',
    invitedBy: 'waiting',
    phone: '+84900000132',
    about: 'the same with a dearer test in the cart',
    profile: { ...profileOf(9902), user_type: REPORTED },
    cartFor: [[], [], [223]],
  },
  {
    ...buyer,
    id: 1029,
    name: 'mid',
    invitedBy: 'waiting',
    about: 'the same in the shop before the newest one',
    permissions: buyer.permissions.filter((code) => code !== ACCESS_NEW_SHOPFOR),
    phone: '+84900000133',
    profile: { ...profileOf(9905), user_type: REPORTED },
    cartFor: [[], [2], [], [1]],
    cartVouchers: { 1: [9001, 907] },
    vouchers: [907, 908],
  },
  {
    ...buyer,
    id: 1031,
    name: 'corp',
    about: 'the same through an employer',
    phone: '+84900000134',
    profile: {
      ...profileOf(9902),
      user_type: REPORTED,
      // In the reader's language as soon as the profile is told
      corporate_ref_code: {
        corporation: { ...(content('shop/corporate-checkout') as Corporation), logo: icon('sun', 'F6B028') },
      },
    },
    cartFor: [[], [], [], [1]],
    vouchers: [906],
  },
  {
    id: 1006,
    name: 'old',
    about: 'the former home page, one report and one sample; had a birthday two days ago',
    permissions: without(ACCESS_NEW_HOMEPAGE, ACCESS_NEW_SHOPFOR, ACCESS_SHOPPING_PROFILE),
    profile: { ...son, user_type: REPORTED },
    people: [{ ...son, tests: [{ product: 211, issued: 20 }] }, chi],
    payments: history,
    vouchers: [901, 902, 903, 904, 905, 906, 907, 908, 909, 910, 911],
    usedVouchers: [901],
    friends,
  },
];

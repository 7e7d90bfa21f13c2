import { USER_PEMISSION, userType } from '../../../src/foundation/constants/permissions';
import { icon } from '../../pictures';
import { known, profileOf } from '../persons';
import { issuedReports } from '../reports';
import { bao, chi } from './family';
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
    known(9901, { tests: issuedReports(9901, 211, 212, 202) }),
    known(9906, { tests: [{ product: 221 }], step: 0 }),
    known(9903, { tests: [{ product: 203 }], step: 3 }),
    known(9905, { tests: [{ product: 202 }], step: 2 }),
    known(9904, { tests: [{ product: 202 }], step: 4 }),
  ],
  balance: 500_000,
};

/** Customers with something to pay or paid. */
export const checkout: SampleAccount[] = [
  {
    ...buyer,
    id: 1027,
    name: 'buyer',
    about: 'buys for a family of five, with rewards to use',
    profile: { ...profileOf(9901), user_type: REPORTED },
  },
  {
    ...buyer,
    id: 1028,
    name: 'big',
    about: 'the same with the most expensive test in the cart',
    profile: { ...profileOf(9902), user_type: REPORTED },
  },
  {
    ...buyer,
    id: 1029,
    name: 'mid',
    about: 'the same in the shop before the newest one',
    permissions: buyer.permissions.filter((code) => code !== ACCESS_NEW_SHOPFOR),
    profile: { ...profileOf(9905), user_type: REPORTED },
  },
  {
    ...buyer,
    id: 1031,
    name: 'corp',
    about: 'the same through an employer',
    profile: {
      ...profileOf(9902),
      user_type: REPORTED,
      corporate_ref_code: { corporation: { id: 5, name: 'Example Foods', logo: icon('sun', 'F6B028') } },
    },
  },
  {
    id: 1006,
    name: 'old',
    about: 'the former home page, one report and one sample',
    permissions: without(ACCESS_NEW_HOMEPAGE, ACCESS_NEW_SHOPFOR, ACCESS_SHOPPING_PROFILE),
    profile: { name: 'Trần Quốc Bảo', gender: 1, user_type: REPORTED },
    people: [{ ...bao, tests: [{ product: 211, issued: 20 }] }, chi],
    vouchers: [901],
  },
];

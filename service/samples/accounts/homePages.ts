import { USER_PEMISSION, userType } from '../../../src/foundation/constants/permissions';
import { known } from '../persons';
import { an, bao, bin, chi } from './family';
import { allPermissions, type SampleAccount, without } from './sampleAccount';

const { ACCESS_NEW_HOMEPAGE, ACCESS_SHOPPING_PROFILE, ACCESS_NEW_SHOPFOR } = USER_PEMISSION;
const { USER_TYPE_WAITING_FOR_REPORT_ONLY: WAITING, USER_TYPE_ISSUED_REPORT: REPORTED } = userType;

/** One for each kind of home page, and those that sign in or start in their own way. */
export const homePages: SampleAccount[] = [
  {
    id: 1001,
    name: 'plain',
    phone: '+84901234567',
    about: 'a customer without any extras',
    permissions: [],
    profile: { name: 'Nguyễn Minh Anh', gender: 2, dob: '14/03/1991' },
  },
  {
    id: 1004,
    name: 'fresh',
    about: 'no test yet, suggestions on the home page',
    permissions: [ACCESS_NEW_HOMEPAGE, ACCESS_NEW_SHOPFOR],
    profile: { name: 'Võ Thanh Trúc', gender: 2 },
    vouchers: [901],
  },
  {
    id: 1005,
    name: 'waiting',
    about: 'three samples under way, no report yet',
    permissions: [ACCESS_NEW_HOMEPAGE, ACCESS_NEW_SHOPFOR],
    profile: { name: 'Phạm Mai Chi', gender: 2, user_type: WAITING },
    people: [chi, { ...an, tests: [{ product: 213 }], step: 6 }, bin],
  },
  {
    id: 1007,
    name: 'one-sample',
    about: 'the former home page, and the only sample is on its way',
    permissions: [],
    profile: { name: 'Phạm Mai Chi', gender: 2, user_type: WAITING },
    people: [chi],
  },
  {
    id: 1008,
    name: 'gift',
    about: 'somebody has given a voucher and a report',
    permissions: without(ACCESS_NEW_SHOPFOR),
    profile: { name: 'Hoàng Minh Tuấn', gender: 1, user_type: REPORTED },
    people: [{ name: 'Hoàng Minh Tuấn', gender: 1, dob: '18/01/1988', tests: bao.tests }],
    hasGift: true,
    vouchers: [909],
  },
  {
    id: 1010,
    name: 'two-later',
    about: 'two carts to pay later',
    permissions: without(ACCESS_NEW_SHOPFOR),
    profile: { name: 'Ngô Phương Thảo', gender: 2 },
    payLater: [
      { id: 801, products: [211], saved: [212] },
      { id: 802, products: [202, 204] },
    ],
  },
  {
    id: 1011,
    name: 'reviewer',
    about: 'sees no prices and no payment',
    permissions: allPermissions,
    profile: { name: 'App Reviewer', mobile_app_reviewer: true, user_type: REPORTED },
    people: [known(9908, { tests: bao.tests })],
  },
  {
    id: 1015,
    name: 'staff',
    about: 'staff who may open another account',
    permissions: allPermissions,
    profile: { name: 'Vũ Hoài Nam', gender: 1, god: true, tessaron_employee: true },
  },
  { id: 1016, name: 'qa1', about: 'a test account of the staff', permissions: [], profile: { name: 'QA One' } },
  { id: 1017, name: 'gate0', about: 'no permission', permissions: [], cart: [211] },
  {
    id: 1018,
    name: 'gate10',
    about: 'shopping profiles (permission 10)',
    permissions: [ACCESS_SHOPPING_PROFILE],
    cart: [211, 212],
    vouchers: [901],
  },
  {
    id: 1019,
    name: 'gate15',
    about: 'the new shop (permission 15)',
    permissions: [ACCESS_NEW_SHOPFOR],
    people: [an, bao],
    cart: [211],
    cartFor: [[203, 204], [205]],
  },
  {
    id: 1020,
    name: 'many',
    about: 'all permissions, all loads, one notification of each kind',
    permissions: allPermissions,
    profile: { name: 'Bùi Khánh Linh', gender: 2, user_type: REPORTED, is_lead: true },
    people: [an, bao],
    payLater: [{ id: 804, products: [211] }],
    awaitsTransfer: 241,
    hasEachNotification: true,
    hasSurveys: true,
    wallets: 1,
  },
  {
    id: 1022,
    name: 'newcomer',
    about: 'has just signed up and is asked a few questions first',
    permissions: [ACCESS_NEW_HOMEPAGE, ACCESS_NEW_SHOPFOR],
    profile: { name: 'Đinh Gia Hân', gender: 2 },
    hasOnboarding: true,
  },
  {
    id: 1023,
    name: 'questions',
    about: 'free sessions for questions have just been granted',
    permissions: [ACCESS_NEW_HOMEPAGE],
    profile: { name: 'Trần Quốc Bảo', gender: 1, user_type: REPORTED },
    people: [bao],
    isOfferedQuestions: true,
  },
  { id: 1024, name: 'token-only', about: 'signs in without a session token', permissions: [], withoutSession: true },
];

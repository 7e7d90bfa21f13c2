import type { UserProfile } from '../../src/core/account/records';
import { bookingStatus, meetingType } from '../../src/foundation/constants/booking';
import { USER_PEMISSION, userType } from '../../src/foundation/constants/permissions';
import { icon } from '../pictures';
import type { SampleAppointment } from '../state/bookings';
import type { SampleCarts } from '../state/carts';
import type { SamplePerson } from '../state/people';

/** Every account signs in with this code. */
export const ONE_TIME_CODE = '123456';

export interface SampleAccount extends SampleCarts {
  /** Signs in as name@example.com. */
  name: string;
  phone?: string;
  /** For whoever tries the client out. */
  about: string;
  /** Permission codes that the mobile configuration grants. */
  permissions: number[];
  profile?: Partial<UserProfile>;
  /** On how many devices the user is signed in already. */
  devices?: number;
  /** Signs in with an access token alone. */
  withoutSession?: boolean;
  /** The tested persons. */
  people?: SamplePerson[];
  appointments?: SampleAppointment[];
  /** Free sessions for questions have just been granted. */
  isOfferedQuestions?: boolean;
  /** Vouchers by their ids. */
  vouchers?: number[];
  /** Rewards in đồng. */
  balance?: number;
  hasGift?: boolean;
  /** A product whose bank transfer has not arrived yet. */
  awaitsTransfer?: number;
  /** How many blockchain wallets: one for each of the first tested persons. */
  wallets?: number;
  hasSurveys?: boolean;
  /** Is asked the questions for new customers. */
  hasOnboarding?: boolean;
  /** The feed has one entry for each code. */
  hasEachNotification?: boolean;
  /** Leads of an advocate. */
  leads?: number;
}

const allPermissions: number[] = Object.values(USER_PEMISSION);
const without = (...codes: number[]) => allPermissions.filter((code) => !codes.includes(code));

const { ACCESS_NEW_HOMEPAGE, ACCESS_SHOPPING_PROFILE, ACCESS_NEW_SHOPFOR, CAN_BUY_CONSULTATION_IN_BOOKING } =
  USER_PEMISSION;
const { USER_TYPE_WAITING_FOR_REPORT_ONLY: WAITING, USER_TYPE_ISSUED_REPORT: REPORTED } = userType;

const bao: SamplePerson = {
  name: 'Trần Quốc Bảo',
  gender: 1,
  dob: '02/09/1984',
  phone: '+84912345678',
  tests: [
    { product: 211, issued: 4 },
    { product: 201, issued: 60 },
    { product: 204, issued: 60 },
  ],
};
const an: SamplePerson = {
  name: 'Lê Hoài An',
  gender: 2,
  dob: '07/03/1990',
  tests: [{ product: 202, issued: 12 }, { product: 212, issued: 12 }, { product: 213 }],
  step: 6,
};
const chi: SamplePerson = { name: 'Phạm Mai Chi', gender: 2, dob: '21/11/1958', tests: [{ product: 203 }], step: 3 };
const bin: SamplePerson = {
  name: 'Trần Gia Bin',
  gender: 1,
  dob: '15/06/2022',
  isChild: true,
  tests: [{ product: 221 }],
  step: 0,
};

const branch = (id: number, name: string, organization: number) => ({
  id,
  name,
  is_branch: true,
  organization: { id: organization, name: organization === 7 ? 'Example Clinic' : 'Bank of Voz' },
});

export const sampleAccounts: SampleAccount[] = [
  {
    name: 'plain',
    phone: '+84901234567',
    about: 'a customer without any extras',
    permissions: [],
    profile: { name: 'Nguyễn Minh Anh', gender: 2, dob: '14/03/1991' },
  },
  {
    name: 'rich',
    about: 'a customer with everything the service offers',
    permissions: allPermissions,
    profile: {
      name: 'Trần Quốc Bảo',
      gender: 1,
      dob: '02/09/1984',
      user_type: REPORTED,
      corporate_ref_code: {
        corporation: {
          id: 5,
          name: 'Example Foods',
          logo: icon('sun', 'F6B028'),
          allow_user_to_view_custom_info: true,
        },
      },
    },
    people: [bao, an, chi],
    appointments: [{ person: 1, day: 2, hour: 9.5, minutes: 30 }],
    vouchers: [901, 902],
    balance: 1_234_567,
    hasGift: true,
    wallets: 2,
    cart: [212],
    hasSurveys: true,
  },
  {
    name: 'full',
    about: 'many reports, wallets, bookings, surveys, devices and a payment that waits',
    devices: 23,
    permissions: allPermissions,
    profile: { name: 'Lê Hoài An', gender: 2, dob: '07/03/1990', user_type: REPORTED },
    people: [
      { ...an, tests: [...an.tests, ...[201, 203, 204, 205, 206].map((product) => ({ product, issued: 90 }))] },
      { ...bao, tests: [...bao.tests, { product: 214, issued: 200 }] },
      { ...chi, tests: [{ product: 203, issued: 30 }, { product: 206 }] },
      bin,
    ],
    appointments: [
      { person: 0, day: 0, hour: 23, minutes: 30, meeting: meetingType.google_meet },
      { person: 1, day: 3, hour: 14, minutes: 15, isForQuestions: true },
      { person: 1, day: -30, hour: 10, minutes: 30, status: bookingStatus.done, meeting: meetingType.meetUp },
      { person: 0, day: -12, hour: 9, minutes: 30, status: bookingStatus.canceled },
    ],
    vouchers: [901, 902, 903],
    balance: 250_000,
    awaitsTransfer: 214,
    wallets: 4,
    cart: [211, 203],
    hasSurveys: true,
  },
  {
    name: 'fresh',
    about: 'new here: no report yet, suggestions on the home page',
    permissions: [ACCESS_NEW_HOMEPAGE, ACCESS_NEW_SHOPFOR],
    profile: { name: 'Võ Thanh Trúc', gender: 2 },
    vouchers: [901],
  },
  {
    name: 'waiting',
    about: 'three samples under way, no report yet',
    permissions: [ACCESS_NEW_HOMEPAGE, ACCESS_NEW_SHOPFOR],
    profile: { name: 'Phạm Mai Chi', gender: 2, user_type: WAITING },
    people: [chi, { ...an, tests: [{ product: 213 }] }, bin],
  },
  {
    name: 'old',
    about: 'the former home page, one report and one sample',
    permissions: without(ACCESS_NEW_HOMEPAGE, ACCESS_NEW_SHOPFOR, ACCESS_SHOPPING_PROFILE),
    profile: { name: 'Trần Quốc Bảo', gender: 1, user_type: REPORTED },
    people: [{ ...bao, tests: [{ product: 211, issued: 20 }] }, chi],
    vouchers: [901],
  },
  {
    name: 'one-sample',
    about: 'the former home page, and the only sample is on its way',
    permissions: [],
    profile: { name: 'Phạm Mai Chi', gender: 2, user_type: WAITING },
    people: [chi],
  },
  {
    name: 'gift',
    about: 'somebody has given a voucher and a report',
    permissions: without(ACCESS_NEW_SHOPFOR),
    profile: { name: 'Hoàng Minh Tuấn', gender: 1, user_type: REPORTED },
    people: [{ ...bao, name: 'Hoàng Minh Tuấn' }],
    hasGift: true,
  },
  {
    name: 'lead',
    about: 'an advocate has prepared two orders',
    permissions: without(ACCESS_NEW_SHOPFOR),
    profile: { name: 'Đỗ Tiến Đạt', gender: 1, is_lead: true },
    prepared: [[211, 212, 204], [202]],
    payLater: [{ id: 803, products: [203, 205], saved: [213] }],
    vouchers: [901, 902],
  },
  {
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
    name: 'reviewer',
    about: 'sees no prices and no payment',
    permissions: allPermissions,
    profile: { name: 'App Reviewer', mobile_app_reviewer: true, user_type: REPORTED },
    people: [{ ...bao, name: 'Sample Person' }],
  },
  {
    name: 'adv',
    about: 'an advocate',
    permissions: allPermissions,
    profile: {
      name: 'Lê Thu Hà',
      gender: 2,
      affiliator: {
        id: 31,
        lead_definition_group_code: 'BASIC',
        code: { code: 'HALE31' },
        can_see_earnings: true,
        organization: { id: 5, name: 'Tessaron Advocates', hotline: '1900 0000', hotline_text: 'Hotline' },
      },
    },
    leads: 9,
  },
  {
    name: 'boss',
    about: 'an advocate of a partner bank who manages two branches',
    permissions: allPermissions,
    profile: {
      name: 'Đặng Quang Huy',
      gender: 1,
      is_advocate_admin: true,
      affiliator: {
        id: 32,
        lead_definition_group_code: 'VOZ',
        code: { code: 'HUY32' },
        can_see_earnings: true,
        allow_assign_lead: true,
        managed_branches: [branch(81, 'Sài Gòn', 8), branch(82, 'Thủ Đức', 8)],
      },
    },
    leads: 24,
  },
  {
    name: 'sup',
    about: 'a supporter of two partner organisations',
    permissions: [],
    profile: {
      name: 'Phạm Đức Long',
      gender: 1,
      is_supporter: true,
      support_organizations: [
        { id: 7, name: 'Example Clinic', branches: [branch(71, 'District 1', 7), branch(72, 'District 7', 7)] },
        { id: 9, name: 'Example School', branches: [] },
      ],
    },
  },
  {
    name: 'staff',
    about: 'staff who may open another account',
    permissions: allPermissions,
    profile: { name: 'Vũ Hoài Nam', gender: 1, god: true, tessaron_employee: true },
  },
  { name: 'qa1', about: 'a test account of the staff', permissions: [], profile: { name: 'QA One' } },
  { name: 'gate0', about: 'no permission', permissions: [], cart: [211] },
  {
    name: 'gate10',
    about: 'shopping profiles (permission 10)',
    permissions: [ACCESS_SHOPPING_PROFILE],
    cart: [211, 212],
    vouchers: [901],
  },
  {
    name: 'gate15',
    about: 'the new shop (permission 15)',
    permissions: [ACCESS_NEW_SHOPFOR],
    people: [an, bao],
    cart: [211],
    cartFor: [[203, 204], [205]],
  },
  {
    name: 'many',
    about: 'all permissions, all loads, one notification of each kind',
    permissions: allPermissions,
    profile: { name: 'Bùi Khánh Linh', gender: 2, user_type: REPORTED, is_lead: true },
    people: [an, bao],
    payLater: [{ id: 804, products: [211] }],
    awaitsTransfer: 214,
    hasEachNotification: true,
    hasSurveys: true,
    wallets: 1,
  },
  {
    name: 'free',
    about: 'consultations without payment',
    permissions: without(CAN_BUY_CONSULTATION_IN_BOOKING),
    profile: { name: 'Lê Hoài An', gender: 2, user_type: REPORTED },
    people: [an, bao],
  },
  {
    name: 'newcomer',
    about: 'has just signed up and is asked a few questions first',
    permissions: [ACCESS_NEW_HOMEPAGE, ACCESS_NEW_SHOPFOR],
    profile: { name: 'Đinh Gia Hân', gender: 2 },
    hasOnboarding: true,
  },
  {
    name: 'questions',
    about: 'free sessions for questions have just been granted',
    permissions: [ACCESS_NEW_HOMEPAGE],
    profile: { name: 'Trần Quốc Bảo', gender: 1, user_type: REPORTED },
    people: [bao],
    isOfferedQuestions: true,
  },
  { name: 'token-only', about: 'signs in without a session token', permissions: [], withoutSession: true },
];

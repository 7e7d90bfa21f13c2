import { bookingStatus, meetingType } from '../../../src/foundation/constants/booking';
import { ReferralStatus } from '../../../src/foundation/constants/commerce';
import { USER_PEMISSION, userType } from '../../../src/foundation/constants/permissions';
import { icon } from '../../pictures';
import type { SampleAppointment } from '../../state/bookings';
import { known } from '../persons';
import { issuedReports } from '../reports';
import { an, bao, bin, chi } from './family';
import { friends } from './friends';
import { allPermissions, type SampleAccount, without } from './sampleAccount';

const { CAN_BUY_CONSULTATION_IN_BOOKING } = USER_PEMISSION;
const { USER_TYPE_ISSUED_REPORT: REPORTED } = userType;

const wholeFamily: SampleAppointment['about'] = [
  [0, 205],
  [1, 204],
  [2, 201],
];
const past = { hour: 9.5, minutes: 45, meeting: meetingType.google_meet };

/** Customers with consultations and wallets. */
export const bookings: SampleAccount[] = [
  {
    id: 1021,
    name: 'free',
    about: 'consultations without payment',
    permissions: without(CAN_BUY_CONSULTATION_IN_BOOKING),
    profile: { name: 'Lê Hoài An', gender: 2, user_type: REPORTED },
    people: [
      known(9901, { tests: issuedReports(9901, 202, 205, 206, 211) }),
      known(9902, {
        phone: '+84912345678',
        tests: [...issuedReports(9902, 204, 214), { product: 201, issued: 5 }],
      }),
      known(9903, { tests: issuedReports(9903, 201, 202, 203) }),
    ],
    freeSessions: {
      inDepth: [
        [0, 206],
        [1, 201, 214],
      ],
      forQuestions: [[2, 201, 203]],
    },
    appointments: [
      { about: [[0, 202]], day: 0, hour: 16, minutes: 45 },
      { about: wholeFamily, day: 1, hour: 9, minutes: 120, meeting: meetingType.meetUp },
      { about: [[0, 211]], day: 7, hour: 16, minutes: 30, meeting: meetingType.google_meet },
      { about: [[2, 202]], day: 9, hour: 11.5, minutes: 60, isFixed: true },
      { ...past, about: wholeFamily, day: -18, status: bookingStatus.noShow },
      { ...past, about: [[0, 206]], day: -35, status: bookingStatus.done },
      { ...past, about: [[1, 214]], day: -77, status: bookingStatus.canceled },
      { ...past, about: [[0, 205]], day: -80, status: bookingStatus.ready },
      { ...past, about: [[1, 214]], day: -120, status: bookingStatus.rescheduled },
      { ...past, about: [[1, 214]], day: -150, status: bookingStatus.new },
    ],
  },
  {
    id: 1002,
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
    appointments: [{ about: [[1]], day: 2, hour: 9.5, minutes: 30 }],
    ownedTime: [30, 60],
    vouchers: [901, 902],
    hasGift: true,
    friends,
    wallets: 2,
    cart: [212],
    hasSurveys: true,
  },
  {
    id: 1003,
    name: 'full',
    about: 'many reports, wallets, bookings, surveys, devices and a payment that waits',
    devices: 23,
    permissions: allPermissions,
    profile: { name: 'Lê Hoài An', gender: 2, dob: '07/03/1990', user_type: REPORTED },
    people: [
      { ...an, tests: [...an.tests, ...[201, 203, 205, 206].map((product) => ({ product, issued: 90 }))] },
      { ...bao, tests: [...bao.tests, { product: 214, issued: 200 }] },
      known(9903, {
        tests: [
          { product: 203, issued: 30 },
          { product: 202, unlockedIn: 6 },
        ],
      }),
      bin,
    ],
    appointments: [
      { about: [[0]], day: 0, hour: 15, minutes: 30, meeting: meetingType.google_meet },
      { about: [[1]], day: 3, hour: 14, minutes: 15, isForQuestions: true },
      { about: [[1]], day: -30, hour: 10, minutes: 30, status: bookingStatus.done, meeting: meetingType.meetUp },
      { about: [[0]], day: -12, hour: 9, minutes: 30, status: bookingStatus.canceled },
    ],
    vouchers: [901, 902, 903],
    friends: [{ age: 33, state: ReferralStatus.RECEIVE_REWARD, reward: 250_000 }],
    awaitsTransfer: 214,
    wallets: 4,
    hasMoneyAccount: true,
    contributions: [3, 5, 6, 18, 21],
    cart: [211, 203],
    hasSurveys: true,
  },
];

import { bookingStatus, meetingType } from '../../../src/foundation/constants/booking';
import { USER_PEMISSION, userType } from '../../../src/foundation/constants/permissions';
import { icon } from '../../pictures';
import { an, bao, bin, chi } from './family';
import { allPermissions, type SampleAccount, without } from './sampleAccount';

const { CAN_BUY_CONSULTATION_IN_BOOKING } = USER_PEMISSION;
const { USER_TYPE_ISSUED_REPORT: REPORTED } = userType;

/** Customers with consultations and wallets. */
export const bookings: SampleAccount[] = [
  {
    id: 1021,
    name: 'free',
    about: 'consultations without payment',
    permissions: without(CAN_BUY_CONSULTATION_IN_BOOKING),
    profile: { name: 'Lê Hoài An', gender: 2, user_type: REPORTED },
    people: [an, bao],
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
    appointments: [{ person: 1, day: 2, hour: 9.5, minutes: 30 }],
    vouchers: [901, 902],
    balance: 1_234_567,
    hasGift: true,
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
];

import { USER_PEMISSION } from '../../foundation/constants/permissions';
import { bodyOf } from '../request/reply';
import { canAccessFeature } from '../session/access';
import { getListBooking, getListBookingV2 } from './endpoints';
import type { Bookings } from './records';

const requestBookings = () =>
  canAccessFeature(USER_PEMISSION.CAN_BUY_CONSULTATION_IN_BOOKING) ? getListBookingV2() : getListBooking();

/** What is booked and what can be, as the service has it now; nothing when it can't be asked. */
export async function getBookings(): Promise<Bookings | undefined> {
  try {
    return bodyOf(await requestBookings());
  } catch {
    return undefined;
  }
}

import { USER_PEMISSION } from '../../foundation/constants/permissions';
import { canAccessFeature, checkAffiliateMode } from '../session/access';

/** The page that lists the sessions. Whoever may buy consultation time has one of his own, as a customer. */
export function bookingRoute(): 'ConsultationBookingV2' | 'ConsultationBooking' {
  const [isAdvocate] = checkAffiliateMode();
  const buysTime = canAccessFeature(USER_PEMISSION.CAN_BUY_CONSULTATION_IN_BOOKING);
  return buysTime && !isAdvocate ? 'ConsultationBookingV2' : 'ConsultationBooking';
}

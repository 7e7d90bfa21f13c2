import { getState } from '../store/storeAccess';
import { buysTime } from './buysTime';

/** The page that lists the sessions. Whoever may buy consultation time has one of his own, as a customer. */
export const bookingRoute = (): 'ConsultationBookingV2' | 'ConsultationBooking' =>
  buysTime(getState()) ? 'ConsultationBookingV2' : 'ConsultationBooking';

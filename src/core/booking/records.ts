import type { Id } from '../request/types';

/** A tested person with the reports on which a consultation can be booked. */
export interface BookableProfile {
  id: Id;
}

export interface Appointment {
  id: Id;
}

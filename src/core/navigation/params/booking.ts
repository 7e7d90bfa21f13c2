import type { Id } from '../../../foundation/id';
import type { Appointment, BookableProfile, ConsultationType } from '../../booking/records';

/** What the free booking wizard is opened with; where it comes from decides where it leads back. */
export interface FreeBookingParams {
  /** The person and the reports to talk about, or the session that is moved. */
  dataReport?: BookableProfile | Appointment;
  /** Of these reports alone are ticked at first. */
  testReportIds?: Id[];
  type_of_consultation?: ConsultationType | null;
  /** Everybody with reports may take part. */
  familyBooking?: boolean;
  /** The session that is moved. */
  infoSession?: Appointment;
  isReschedule?: boolean;
  /** The person's, where `dataReport` names none. */
  name?: string;
  fromHome?: boolean;
  fromReport?: boolean;
}

export interface BookingParams {
  ChooseTypeSessionBook: undefined;
  /** `tabFocus` 1 shows what can be booked. */
  ConsultationBooking: { tabFocus?: number } | undefined;
  ConsultationBookingV2: undefined;
  AppointmentBooking: FreeBookingParams | undefined;
  /** The report is ticked, and its person is the one to be called. Links name further things that nobody needs here. */
  ConsultationAppointmentBook:
    | { report?: { id?: Id; customer?: { id?: Id } | null }; dataReport?: BookableProfile; testReportIds?: Id[] }
    | undefined;
}

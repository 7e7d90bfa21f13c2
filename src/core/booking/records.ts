import type { Id } from '../../foundation/id';
import type { CurrencyPrices } from '../../foundation/prices';
import type { StartedPayment } from '../payments/records';
import type { LiteCustomer } from '../profiles/records';

/** "Q_AND_A" for a question-and-answer session, absent for an in-depth one. */
export type ConsultationType = 'Q_AND_A';

/** A report that can be talked about. */
export interface BookableReport {
  id: Id;
  name?: string;
  service_id?: Id;
  /** Minutes, of an in-depth session and of one for questions. */
  consultation_session_length?: number;
  consultation_q_and_a_session_length?: number;
  type_of_consultation?: ConsultationType | null;
  /** False until the user has seen that it can be booked. */
  has_known_being_able_to_book_consultation?: boolean;
  special_report_content?: string | null;
}

/** A tested person with the reports on which a consultation can be booked. */
export interface BookableProfile {
  id?: Id;
  customer?: { id?: Id; name?: string; tessaron_id?: string; phone?: string | null };
  test_reports?: BookableReport[];
  test_report_ids?: BookableReport[];
  test_reports_in_range?: BookableReport[];
  /** An entry for a whole family. */
  is_family?: boolean;
  family_members?: BookableProfile[];
  type_of_consultation?: ConsultationType | null;
}

export interface ConsultationMethod {
  id: Id;
  name?: string;
  text?: string;
  /** 1 in person, 2 by phone, 3 by video. */
  meeting_type?: number;
}

export interface Appointment {
  id: Id;
  /** ISO 8601 */
  scheduled_at?: string;
  scheduled_end_at?: string;
  /** 1 new, 2 scheduled, 3 done, 4 cancelled, 5 not attended, 6 ready, 7 moved. */
  status?: number;
  is_family?: boolean;
  family_members?: BookableProfile[];
  customer?: BookableProfile['customer'];
  test_reports?: BookableReport[];
  test_report_ids?: BookableReport[];
  consultation_method?: ConsultationMethod;
  /** Whom the counsellor calls. */
  customer_listen_consultation?: Partial<LiteCustomer> | null;
  consultant?: { google_meet_link?: string } | null;
  can_cancel_or_reschedule?: boolean;
  type_of_consultation?: ConsultationType | null;
}

export type SessionTimes = Pick<Appointment, 'scheduled_at' | 'scheduled_end_at'>;

export interface Bookings {
  available?: BookableProfile[];
  available_q_and_a?: BookableProfile[];
  incoming?: Appointment[];
  done?: Appointment[];
}

/** Start and end in Unix seconds. */
export type BookingSlot = [start: number, end: number];

export interface SlotQuery {
  /** "YYYY/MM/DD" */
  date: string;
  days_range: number;
  /** Joined by ",", as are the ids of customers. */
  test_report_ids: string;
  consultation_method_id: Id;
  customer_id?: Id;
  customer_ids?: string;
  type_of_consultation?: ConsultationType | null;
  rescheduling_appointment_id?: Id;
  /** For bought time: the chosen length as JSON text. */
  duration_selected?: string;
}

/** A length of consultation time that the user owns or may buy. */
export interface BookingDuration {
  name?: string;
  /** Minutes */
  duration?: number;
  /** "Product": it must be paid. */
  type?: string;
  is_recommended?: boolean;
  is_hidden?: boolean;
  is_valid?: boolean;
  price?: number;
  price_by_currencies?: CurrencyPrices;
}

export interface BookingDurations {
  tracks?: BookingDuration[];
  products?: BookingDuration[];
}

/** One piece of consultation time that the user owns. */
export interface BookingTrack {
  duration?: number;
}

export interface FamilyMember {
  customer_id: Id;
  test_report_ids: Id[];
}

interface ChosenSlot {
  /** Unix seconds */
  start_time: number;
  end_time: number;
  consultation_method_id: Id;
  type_of_consultation?: ConsultationType | null;
}

interface Listener {
  /** Only when the counsellor phones. */
  customer_listen_consultation_id?: Id;
}

export interface BookingRequest extends ChosenSlot, Listener {
  customer_id: Id;
  test_report_ids: Id[];
}

export interface FamilyBookingRequest extends ChosenSlot, Listener {
  family_members: FamilyMember[];
}

export interface BoughtBookingRequest extends Omit<FamilyBookingRequest, 'type_of_consultation'> {
  duration_selected: BookingDuration;
  is_family: true;
  /** Absent for time that the user owns. */
  payment_type?: string;
}

/** Either one person's reports or a family's. */
export interface RescheduleRequest extends ChosenSlot {
  customer_id?: Id;
  test_report_ids?: Id[];
  family_members?: FamilyMember[];
}

/** The reply to a booking; one of bought time may first want a payment. */
export interface CreatedBooking {
  id?: Id;
  payment_request_id?: Id | null;
  payment_request_data?: StartedPayment | null;
}

export interface ConsultationQuestions {
  appointment_id: Id;
  questions: { test_report_id: Id; question: string }[];
}

import { bookingStatus } from '../../foundation/constants/booking';
import { arrayFormat } from '../../foundation/formats/lists';
import type { Id } from '../../foundation/id';
import type { LiteCustomer } from '../profiles/records';
import { isByPhone } from './isByPhone';
import type { Appointment, BookableProfile, BookingSlot, ConsultationMethod, FamilyMember } from './records';

interface Choice {
  slot?: BookingSlot;
  channel?: ConsultationMethod;
}

/** When and how a session takes place, as every request for one tells it. */
export const placeOf = ({ slot: [start_time, end_time] = [0, 0], channel }: Choice) => ({
  start_time,
  end_time,
  consultation_method_id: channel?.id ?? '',
});

/** Whom the counsellor calls, where anybody is called. */
export const listenerOf = ({ channel }: Choice, listener: LiteCustomer | undefined) => ({
  customer_listen_consultation_id: isByPhone(channel) ? listener?.id : undefined,
});

/** Everybody who takes part, each with the reports that the session is about. */
export const membersOf = (people: BookableProfile[]): FamilyMember[] =>
  people.map(({ customer, test_reports }) => ({
    customer_id: customer?.id ?? '',
    test_report_ids: arrayFormat(test_reports).map(({ id }) => id),
  }));

export const timesOf = ([start, end]: BookingSlot) => ({
  scheduled_at: new Date(start * 1000).toISOString(),
  scheduled_end_at: new Date(end * 1000).toISOString(),
});

/** A new session, as it stands in the lists until the service has told more. Without its id nobody can change it. */
export const asBooked = (
  { slot = [0, 0], channel }: Choice,
  id: Id | undefined,
  listener?: LiteCustomer,
): Appointment => ({
  id: id ?? '',
  ...timesOf(slot),
  status: bookingStatus.scheduled,
  consultation_method: channel,
  customer_listen_consultation: isByPhone(channel) ? listener : null,
  can_cancel_or_reschedule: id !== undefined,
});

import type { Appointment } from '../../core/booking/records';
import { bookingStatus, meetingType } from '../../foundation/constants/booking';
import { writtenNumber } from '../cards/consultationTexts';

/** A session from one of the lists; `scheduled` marks those that were still to come. */
export type ListedSession = Appointment & { scheduled?: boolean };

/** Only what has not begun can be moved or cancelled. */
export const isToCome = ({ scheduled, scheduled_at = '' }: ListedSession, now: Date): boolean =>
  Boolean(scheduled) && Date.parse(scheduled_at) > now.getTime();

/** Who is called, and under which number: `ownPhone` is the user's, when the session names none. */
export function callLine(session: Appointment, ownPhone?: string | null): { name: string; phone: string } {
  const { customer, customer_listen_consultation: listener, is_family, family_members } = session;
  const person = is_family ? family_members?.[0]?.customer : customer;
  return {
    name: listener?.name ?? customer?.name ?? '',
    phone: writtenNumber(listener?.phone ? listener : { phone: person?.phone || ownPhone }),
  };
}

/** Where to meet by video, as long as there is something to meet for. */
export function meetLink({ consultation_method, consultant, status }: Appointment): string | undefined {
  const isClosed = status === bookingStatus.canceled || status === bookingStatus.done;
  if (consultation_method?.meeting_type !== meetingType.google_meet || isClosed) return undefined;
  return consultant?.google_meet_link || undefined;
}

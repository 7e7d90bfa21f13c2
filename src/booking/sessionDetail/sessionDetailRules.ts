import type { Appointment } from '../../core/booking/records';
import { bookingStatus, meetingType } from '../../foundation/constants/booking';

/** A session from one of the lists; `scheduled` marks those that were still to come. */
export type ListedSession = Appointment & { scheduled?: boolean };

/** Only what has not begun can be moved or cancelled. */
export const isToCome = ({ scheduled, scheduled_at = '' }: ListedSession, now: Date): boolean =>
  Boolean(scheduled) && Date.parse(scheduled_at) > now.getTime();

/** Where to meet by video, as long as there is something to meet for. */
export function meetLink({ consultation_method, consultant, status }: Appointment): string | undefined {
  const isClosed = status === bookingStatus.canceled || status === bookingStatus.done;
  if (consultation_method?.meeting_type !== meetingType.google_meet || isClosed) return undefined;
  return consultant?.google_meet_link || undefined;
}

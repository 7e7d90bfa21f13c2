import { isStillOn } from '../../core/booking/isStillOn';
import type { Appointment } from '../../core/booking/records';

/** What is still to come today, or goes on just now. */
export const todaysAppointments = (incoming: readonly Appointment[], now: Date): Appointment[] =>
  incoming.filter(
    (session) => new Date(session.scheduled_at ?? '').toDateString() === now.toDateString() && isStillOn(session, now),
  );

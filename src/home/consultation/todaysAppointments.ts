import type { Appointment } from '../../core/booking/records';

/** A session may take longer than planned. */
const GRACE = 15 * 60_000;

/** What is still to come today, or goes on just now. */
export const todaysAppointments = (incoming: readonly Appointment[], now: Date): Appointment[] =>
  incoming.filter(
    ({ scheduled_at = '', scheduled_end_at = '' }) =>
      new Date(scheduled_at).toDateString() === now.toDateString() &&
      now.getTime() < Date.parse(scheduled_end_at) + GRACE,
  );

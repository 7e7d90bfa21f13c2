import { isStillOn } from '../../core/booking/isStillOn';
import { isToday } from '../../core/booking/isToday';
import type { SessionTimes } from '../../core/booking/records';

/** What is still to come today, or goes on just now. */
export const todaysAppointments = <T extends SessionTimes>(incoming: readonly T[], now: Date): T[] =>
  incoming.filter((session) => isToday(session, now) && isStillOn(session, now));

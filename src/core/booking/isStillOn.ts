import type { Appointment } from './records';

/** A session may take longer than planned. */
const GRACE = 15 * 60_000;

/** Also as long as nobody knows its end: it must not be missed. */
export const isStillOn = ({ scheduled_end_at = '' }: Partial<Appointment>, now: Date): boolean =>
  !(now.getTime() >= Date.parse(scheduled_end_at) + GRACE);

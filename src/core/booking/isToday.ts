import type { Appointment } from './records';

export const isToday = ({ scheduled_at = '' }: Partial<Appointment>, now: Date): boolean =>
  new Date(scheduled_at).toDateString() === now.toDateString();

import type { Appointment, BookingSlot } from './records';

/** When a session takes place, in the form of the slots from which it was chosen. */
export const slotOf = ({ scheduled_at = '', scheduled_end_at = '' }: Partial<Appointment>): BookingSlot => [
  Date.parse(scheduled_at) / 1000,
  Date.parse(scheduled_end_at) / 1000,
];

import type { BookingSlot } from './records';

/** A slot belongs to the day on which it starts. Days and slots stay in the order in which they came. */
export function groupSlotsByDay(slots: readonly BookingSlot[]): BookingSlot[][] {
  const days = new Map<string, BookingSlot[]>();
  for (const slot of slots) {
    const day = new Date(slot[0] * 1000).toDateString();
    days.set(day, [...(days.get(day) ?? []), slot]);
  }
  return [...days.values()];
}

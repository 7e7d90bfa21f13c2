import { arrayFormat } from '../../foundation/formats/lists';
import type { BookingSlot } from './records';

const isSlot = (slot: unknown): slot is BookingSlot =>
  Array.isArray(slot) && slot.length === 2 && slot.every(Number.isFinite);

/** A slot belongs to the day on which it starts. Days and slots stay in the order in which they came. */
export function groupSlotsByDay(slots: BookingSlot[] | null | undefined): BookingSlot[][] {
  const days = new Map<string, BookingSlot[]>();
  for (const slot of arrayFormat(slots).filter(isSlot)) {
    const day = new Date(slot[0] * 1000).toDateString();
    days.set(day, [...(days.get(day) ?? []), slot]);
  }
  return [...days.values()];
}

import { dateTimestamp } from '../../foundation/formats/dates';
import { MISSING_TEXT } from '../../foundation/formats/missing';
import { useTimeZone } from '../../foundation/formats/useTimeZone';
import { perLanguage, useLanguage } from '../../foundation/texts/perLanguage';
import { groupSlotsByDay } from './groupSlotsByDay';
import type { BookingSlot } from './records';

/** "9:00 - 11:00 AM"; the start has its own mark only when it is another one. Chinese has six of them. */
export function slotText([start, end]: BookingSlot): string {
  if (Number.isNaN(start)) return MISSING_TEXT;
  if (Number.isNaN(end)) return dateTimestamp(start, 'h:mm A');
  const isSameHalf = dateTimestamp(start, 'A') === dateTimestamp(end, 'A');
  return `${dateTimestamp(start, isSameHalf ? 'h:mm' : 'h:mm A')} - ${dateTimestamp(end, 'h:mm A')}`;
}

const HOME = 7;

/** Tells the phone's time zone at that time to whoever is not in Vietnam. */
export function zoneMark(seconds: number): string {
  const hours = -new Date(seconds * 1000).getTimezoneOffset() / 60;
  if (hours === HOME) return '';
  return ` (UTC ${hours > 0 ? '+' : '-'}${Math.abs(hours)})`;
}

const textsIn = perLanguage({ slotText, zoneMark, groupSlotsByDay });

/** For components: these draw again when language or time zone change. */
export const useSlotTexts = () => textsIn(useLanguage(), useTimeZone());

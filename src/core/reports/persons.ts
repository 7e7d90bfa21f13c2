import dayjs, { type Dayjs } from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import type { TextKey } from '../../foundation/texts/keys';

dayjs.extend(customParseFormat);

/** A birthday as the service writes it, "DD/MM/YYYY"; nothing when it can't be one. */
export function birthday(dob: string | null | undefined, now: Date): Dayjs | undefined {
  const day = dayjs(dob ?? '', 'DD/MM/YYYY', true);
  return day.isValid() && !day.isAfter(now) ? day : undefined;
}

/** Whole years. */
export function ageOf(dob: string | null | undefined, now: Date): number | undefined {
  const born = birthday(dob, now);
  return born && dayjs(now).diff(born, 'year');
}

const keys: Partial<Record<number, TextKey>> = { 1: 'male', 2: 'female', 3: 'unspecified' };

export const sexKey = (gender: number | null | undefined): TextKey | undefined => keys[gender ?? 0];

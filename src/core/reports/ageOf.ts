import dayjs, { type Dayjs } from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';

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

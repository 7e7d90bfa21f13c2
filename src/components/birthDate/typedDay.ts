import type { TextKey } from '../../foundation/texts/keys';
import { type Day, readDay, today } from './days';

/** A birthday as it is typed, each part as it stands in its field. */
export type TypedDay = Record<keyof Day, string>;

/** In the order in which they are typed. */
export const dayParts = ['day', 'month', 'year'] as const satisfies (keyof Day)[];

const FIRST_YEAR = 1900;

const faults: Record<keyof Day, TextKey> = { day: 'invalid_date', month: 'invalid_month', year: 'invalid_year' };

const limits = (last: Day): Record<keyof Day, [number, number]> => ({
  day: [1, 31],
  month: [1, 12],
  year: [FIRST_YEAR, last.year],
});

export function isPossible(part: keyof Day, text: string, last = today()): boolean {
  const [least, most] = limits(last)[part];
  return /^\d+$/.test(text) && Number(text) >= least && Number(text) <= most;
}

/** What a stored "DD/MM/YYYY" puts into the fields; nothing for any other text. */
export function typedDay(stored: string | null | undefined): TypedDay {
  const [day = '', month = '', year = ''] = readDay(stored) ? (stored ?? '').split('/') : [];
  return { day, month, year };
}

/** The typed day as "DD/MM/YYYY", when the calendar has it and it isn't still to come. */
export function dayOf({ day, month, year }: TypedDay, last = today()): string | undefined {
  const text = [day.padStart(2, '0'), month.padStart(2, '0'), year].join('/');
  const read = readDay(text);
  const order = (one: Day) => one.year * 10_000 + one.month * 100 + one.day;
  return read && read.year >= FIRST_YEAR && order(read) <= order(last) ? text : undefined;
}

/** A form takes them among its own. A day that doesn't exist is a fault of the day's field. */
export function dayFaults(typed: TypedDay, last = today()): { [Part in keyof Day]?: TextKey } {
  const found: { [Part in keyof Day]?: TextKey } = {};
  for (const part of dayParts) {
    if (!typed[part]) found[part] = 'require';
    else if (!isPossible(part, typed[part], last)) found[part] = faults[part];
  }
  const isComplete = !Object.keys(found).length;
  return isComplete && !dayOf(typed, last) ? { day: 'please_enter_valid_birthday' } : found;
}

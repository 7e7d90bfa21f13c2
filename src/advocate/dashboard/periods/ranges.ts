import dayjs, { type Dayjs } from 'dayjs';

/** One or two days ("YYYY-MM-DD") or months ("YYYY-MM"), the earlier first; nothing while none is chosen. */
export type Range = readonly string[];

export const DAY = 'YYYY-MM-DD';
export const MONTH = 'YYYY-MM';

/** A second press makes a range, a third one begins anew. */
export function nextRange(range: Range, pressed: string): Range {
  const [first, second] = range;
  if (first === undefined || second !== undefined) return [pressed];
  return first === pressed ? [] : [first, pressed].sort();
}

export interface Band {
  begins: boolean;
  ends: boolean;
}

/** The part of the band between two chosen dates that lies behind this one. */
export function bandOf([first, second]: Range, date: string): Band | undefined {
  if (first === undefined || second === undefined || date < first || date > second) return undefined;
  return { begins: date === first, ends: date === second };
}

/** This month until today. */
export function daysSoFar(now: Dayjs): Range {
  const today = now.format(DAY);
  const first = now.startOf('month').format(DAY);
  return first === today ? [today] : [first, today];
}

/** The days of a month in weeks that begin on Monday; the first one begins after empty places. */
export function weeksOf(month: string): (string | undefined)[][] {
  const first = dayjs(`${month}-01`);
  const before = (first.day() + 6) % 7;
  const days = Array.from({ length: first.daysInMonth() }, (_, index) => first.add(index, 'day').format(DAY));
  const places = [...Array.from({ length: before }, () => undefined), ...days];
  return Array.from({ length: Math.ceil(places.length / 7) }, (_, week) => places.slice(week * 7, week * 7 + 7));
}

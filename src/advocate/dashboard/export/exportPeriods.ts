import type { Dayjs } from 'dayjs';
import dayjs from 'dayjs';
import { DAY, MONTH, type Range } from '../periods/ranges';

/** "YYYY-MM-DD"; both days belong to it. */
export interface Period {
  start_date: string;
  end_date: string;
}

/** How many months the ready choices reach back, this one included. */
export const PRESETS = [1, 3, 6, 12] as const;

/** Whole months until the last one's end, or until today. */
export function periodOfMonths([first, last = first]: Range, now: Dayjs): Period | undefined {
  if (first === undefined || last === undefined) return undefined;
  const isRunning = last === now.format(MONTH);
  return {
    start_date: `${first}-01`,
    end_date: (isRunning ? now : dayjs(`${last}-01`).endOf('month')).format(DAY),
  };
}

export function periodOfPreset(months: number, now: Dayjs): Period {
  const first = now.startOf('month').subtract(months - 1, 'month');
  return { start_date: first.format(DAY), end_date: now.format(DAY) };
}

export const periodOfDays = ([first, last = first]: Range): Period | undefined =>
  first === undefined || last === undefined ? undefined : { start_date: first, end_date: last };

import dayjs from 'dayjs';
import { birthday } from '../../../core/reports/persons';

/** By the month in which each ends. */
const bands = [
  { below: 6 },
  { below: 12, id: 'From_6_months_to_12_months' },
  { below: 36, id: 'From_12_months_to_36_months' },
  { below: Number.POSITIVE_INFINITY, id: 'From_36_months_to_60_months' },
];

/** The nutrition guideline for a child's age. Who is about to reach the next band reads that one already. */
export function ageBand(dob: string | null | undefined, now: Date): string | undefined {
  const born = birthday(dob, now);
  if (!born) return undefined;
  const months = dayjs(now).add(15, 'day').diff(born, 'month');
  return bands.find(({ below }) => months < below)?.id;
}

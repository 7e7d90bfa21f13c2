import { resultValue } from './resultValue';

export const LOCKED_TEXT = '?';
export const MISSING_TEXT = '–';

/** A count as people read it: one that is locked or missing is never 0. */
export function countText(count: unknown): string {
  const result = resultValue(count);
  if (result.is === 'known') return String(result.value);
  return result.is === 'locked' ? LOCKED_TEXT : MISSING_TEXT;
}

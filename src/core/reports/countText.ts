import { MISSING_TEXT } from '../../foundation/formats/missing';
import { resultValue } from './resultValue';

export const LOCKED_TEXT = '?';

/** A count as people read it, or a score, which has a greatest one. What is locked or missing is never 0. */
export function countText(count: unknown, most?: number): string {
  const result = resultValue(count, most);
  if (result.is === 'known') return String(result.value);
  return result.is === 'locked' ? LOCKED_TEXT : MISSING_TEXT;
}

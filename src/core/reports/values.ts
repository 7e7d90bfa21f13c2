import { MISSING_TEXT } from '../../foundation/formats/missing';

/** Stands in place of a value that the user could unlock. */
const LOCKED = -1;

type ResultValue = { is: 'known'; value: number } | { is: 'locked' } | { is: 'missing' };

/**
 * What the service tells in a count, score or estimate; a score has a greatest one. Whatever can't be such a value is
 * missing: no result is better than a wrong one.
 */
export function resultValue(value: unknown, most = Number.POSITIVE_INFINITY): ResultValue {
  if (value === LOCKED) return { is: 'locked' };
  return typeof value === 'number' && value >= 0 && value <= most ? { is: 'known', value } : { is: 'missing' };
}

export function knownValue(value: unknown, most?: number): number | undefined {
  const result = resultValue(value, most);
  return result.is === 'known' ? result.value : undefined;
}

export const LOCKED_TEXT = '?';

/** Whether a sentence can be said of these counts: of locked ones it reads "?", without one it is left out. */
export const areTold = (...counts: unknown[]): boolean => counts.every((count) => resultValue(count).is !== 'missing');

/** A count as people read it, or a score, which has a greatest one. What is locked or missing is never 0. */
export function countText(count: unknown, most?: number): string {
  const result = resultValue(count, most);
  if (result.is === 'known') return String(result.value);
  return result.is === 'locked' ? LOCKED_TEXT : MISSING_TEXT;
}

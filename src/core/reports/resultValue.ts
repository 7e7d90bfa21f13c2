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

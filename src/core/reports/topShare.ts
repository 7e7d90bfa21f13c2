import { knownValue } from './resultValue';

/** "Top N%" of all people: whole per cent, and nobody is better than all of them. */
export function topShare(value: number | null | undefined): number | undefined {
  const share = knownValue(value, 100);
  return share === undefined ? undefined : Math.max(Math.round(share), 1);
}

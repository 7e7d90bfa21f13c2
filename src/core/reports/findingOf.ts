import { asianFlushType } from '../../foundation/constants/reports';
import type { Trait } from './records';
import { knownValue } from './resultValue';

type Found = Pick<Trait, 'has_mutation' | 'variant_count' | 'asian_flush_status' | 'isLocked'> & { locked?: boolean };

/** Whether a variant was found for one cancer, or for Asian flush. */
export function findingOf(item: Found): 'found' | 'none' | 'unknown' {
  if (item.locked || item.isLocked) return 'unknown';
  const { has_mutation: hasMutation, asian_flush_status: flush } = item;
  const count = knownValue(item.variant_count?.PL);
  if (hasMutation === true || count || flush === asianFlushType.positive) return 'found';
  return hasMutation === false || count === 0 || flush === asianFlushType.negative ? 'none' : 'unknown';
}

import type { VariantCounts } from './records';
import { resultValue } from './resultValue';

/** Pathogenic and likely pathogenic variants together; -1 when locked. */
export function pathogenicCount(counts: VariantCounts): number | undefined {
  const results = [
    resultValue(counts.rsc_pathogenic_variants_count),
    resultValue(counts.rsc_likely_pathogenic_variants_count),
  ];
  if (results.some(({ is }) => is === 'locked')) return -1;
  const known = results.flatMap((result) => (result.is === 'known' ? result.value : []));
  const sum = known.reduce((one, other) => one + other, 0);
  // Half of a total can tell that there are some, not that there are none
  return known.length === 2 || sum > 0 ? sum : undefined;
}

import { knownValue } from './resultValue';

export interface VariantKinds {
  pathogenic?: number;
  harmful?: number;
  protective?: number;
}

/** The kind of variant that a result is named after; nothing as long as a count that could outrank it isn't known. */
export function strongest(counts: VariantKinds): keyof VariantKinds | undefined {
  const pathogenic = knownValue(counts.pathogenic);
  const harmful = knownValue(counts.harmful);
  const protective = knownValue(counts.protective);
  if (pathogenic) return 'pathogenic';
  if (pathogenic === undefined || harmful === undefined || protective === undefined) return undefined;
  if (harmful >= protective) return harmful ? 'harmful' : undefined;
  return 'protective';
}

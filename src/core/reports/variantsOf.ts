import { variantResult } from '../../foundation/constants/reports';
import { arrayFormat } from '../../foundation/formats/lists';
import type { Id } from '../../foundation/id';
import type { ReportVariant } from './records';

const { pathogenicVariant, likelyPathogenicVariant, riskVariant, normal, protectVariant, uncertainSignificance } =
  variantResult;

const statuses = {
  pathogenic: [pathogenicVariant, likelyPathogenicVariant],
  harmful: [riskVariant],
  normal: [normal],
  protective: [protectVariant],
  uncertain: [uncertainSignificance],
} satisfies Record<string, number[]>;

export type VariantClassName = keyof typeof statuses;

/** One class of variants, or those that belong to an allergy. */
export type VariantGroup = VariantClassName | { allergy: Id | undefined };

/** The variants behind a count. */
export function variantsOf(group: VariantGroup, items: ReportVariant[] | undefined): ReportVariant[] {
  const variants = arrayFormat(items);
  if (typeof group === 'object') {
    const { allergy } = group;
    return variants.filter(({ type_id }) => allergy !== undefined && String(type_id) === String(allergy));
  }
  const wanted: readonly (number | undefined)[] = statuses[group];
  return variants.filter(({ status }) => wanted.includes(status));
}

import { variantResult } from '../../foundation/constants/reports';
import { arrayFormat } from '../../foundation/formats/lists';
import { type Id, sameId } from '../../foundation/id';
import type { TextKey } from '../../foundation/texts/keys';
import type { Gene, ReportVariant } from './records';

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
    return variants.filter(({ type_id }) => sameId(type_id, allergy));
  }
  const wanted: readonly (number | undefined)[] = statuses[group];
  return variants.filter(({ status }) => wanted.includes(status));
}

/** The codes of the genes in which variants lie, each once. */
export const genesOf = (variants: readonly { gene?: Gene }[]): string[] => [
  ...new Set(variants.flatMap(({ gene }) => gene?.code || [])),
];

/** What to do about a variant, as texts with markup; the service also sends empty ones. */
export const adviceOf = ({ recommendation }: ReportVariant): string[] =>
  arrayFormat(recommendation).filter((text) => typeof text === 'string' && text.trim() !== '');

interface VariantClass {
  name: TextKey;
  color: string;
}

const classes: Partial<Record<number, VariantClass>> = {
  [variantResult.pathogenicVariant]: { name: 'test_report.pathogenic', color: '#ED3D51' },
  [variantResult.likelyPathogenicVariant]: { name: 'nestling.risk', color: '#DC0D0D' },
  [variantResult.riskVariant]: { name: 'nestling.alert', color: '#E4583A' },
  [variantResult.protectVariant]: { name: 'nestling.advantageous', color: '#36BF70' },
  [variantResult.normal]: { name: 'test_report.normal', color: '#2561D0' },
  [variantResult.uncertainSignificance]: { name: 'canner_report.uncertain_significant', color: '#B9B9B9' },
};

/** The class of a variant by its `status`, in words and colour; nothing for one that isn't known. */
export const variantClass = (status: number | undefined): VariantClass | undefined => classes[status ?? Number.NaN];

const impacts: Partial<Record<number, TextKey>> = {
  1: 'test_report.low',
  2: 'test_report.medium',
  4: 'test_report.medium_high',
  3: 'test_report.high',
};

/** How much a variant does, by its `effect`; the fourth level stands below the third. */
export const impactKey = (effect: number | undefined): TextKey | undefined => impacts[effect ?? 0];

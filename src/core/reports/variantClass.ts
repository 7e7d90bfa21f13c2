import { variantResult } from '../../foundation/constants/reports';
import type { TextKey } from '../../foundation/texts/keys';

interface VariantClass {
  name: TextKey;
  color: string;
}

const uncertain: VariantClass = { name: 'canner_report.uncertain_significant', color: '#B9B9B9' };

const classes: Partial<Record<number, VariantClass>> = {
  [variantResult.pathogenicVariant]: { name: 'test_report.pathogenic', color: '#ED3D51' },
  [variantResult.likelyPathogenicVariant]: { name: 'nestling.risk', color: '#DC0D0D' },
  [variantResult.riskVariant]: { name: 'nestling.alert', color: '#E4583A' },
  [variantResult.protectVariant]: { name: 'nestling.advantageous', color: '#36BF70' },
  [variantResult.normal]: { name: 'test_report.normal', color: '#2561D0' },
};

/** The class of a variant by its `status`, in words and colour. */
export const variantClass = (status: number | undefined): VariantClass => classes[status ?? Number.NaN] ?? uncertain;

const impacts: Partial<Record<number, TextKey>> = {
  1: 'test_report.low',
  2: 'test_report.medium',
  4: 'test_report.medium_high',
  3: 'test_report.high',
};

/** How much a variant does, by its `effect`; the fourth level stands below the third. */
export const impactKey = (effect: number | undefined): TextKey | undefined => impacts[effect ?? 0];

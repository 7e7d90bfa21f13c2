import type { VariantKind } from '../../../core/reports/findings';

/** The kinds of variants that a stroke report tells apart. */
export const strokeKinds = ['pathogenic', 'harmful', 'protective', 'vus'] as const satisfies VariantKind[];
export type StrokeKind = (typeof strokeKinds)[number];

export const strokeColours: Readonly<Record<StrokeKind, string>> = {
  pathogenic: '#741A06',
  harmful: '#E4583A',
  protective: '#36BF70',
  vus: '#2B3E64',
};

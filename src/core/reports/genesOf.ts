import type { ReportVariant } from './records';

/** The codes of the genes in which the variants lie, each once. */
export const genesOf = (variants: readonly ReportVariant[]): string[] => [
  ...new Set(variants.flatMap(({ gene }) => gene?.code || [])),
];

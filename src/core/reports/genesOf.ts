import type { Gene } from './records';

/** The codes of the genes in which variants lie, each once. */
export const genesOf = (variants: readonly { gene?: Gene }[]): string[] => [
  ...new Set(variants.flatMap(({ gene }) => gene?.code || [])),
];

import type { useTexts } from '../../../foundation/texts/useTexts';

/** Stands behind a number of genes. */
export const geneWord = (count: number | undefined, { t }: Pick<ReturnType<typeof useTexts>, 't'>): string =>
  count === 1 ? t('test_report.gene').toLowerCase() : t('genetic_report.genes');

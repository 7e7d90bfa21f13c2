import type { PhenotypeEntry } from '../../core/reports/phenotypes';
import type { TraitIcon } from '../../core/reports/records';

/** The picture of a trait: one icon serves the adult form and the child's. */
export const iconOf = ({ score_mapper_id }: PhenotypeEntry, icons: readonly TraitIcon[]): string =>
  icons.find(({ score_mapper_id: code }) => code && score_mapper_id.includes(String(code)))?.icon ?? '';

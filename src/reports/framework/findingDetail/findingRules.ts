import type { TestedPerson } from '../../../core/profiles/records';
import { isFlush } from '../../../core/reports/findings';
import type { HealthTestItem } from '../../../core/reports/records';
import { gender as Gender } from '../../../foundation/constants/persons';
import { Values } from '../../../foundation/constants/reports';

/** Each is told in its own way. */
export type FindingKind = 'flush' | 'womansBreast' | 'cervical' | 'other';

/** Names the texts on a finding: men's breast cancer has its own. */
export function cancerCode(
  { category }: HealthTestItem,
  gender: TestedPerson['gender'],
  product: number | undefined,
): string {
  // The service may leave out its code
  if (isFlush(category)) return 'AsianFlush';
  const code = String(category?.score_mapper_id ?? '');
  const isMan = gender === Gender.MALE;
  const isMans =
    (code === 'BREAST' && (product === Values.T_HEALTH_M || (product === Values.T_HEALTH && isMan))) ||
    (code === 'BreastCancer' && isMan);
  return isMans ? 'BREASTM' : code;
}

export function kindOf(code: string, gender: TestedPerson['gender']): FindingKind {
  if (code === 'AsianFlush') return 'flush';
  if (code === 'CERVICAL') return 'cervical';
  return code === 'BREAST' && gender === Gender.FEMALE ? 'womansBreast' : 'other';
}

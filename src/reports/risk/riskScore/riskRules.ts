import type { RiskBreakdown } from '../../../core/reports/records';
import { knownValue } from '../../../core/reports/values';
import { AllergyVariantLevel } from '../../../foundation/constants/reports';
import type { TextKey } from '../../../foundation/texts/keys';

/** The service writes the codes in several ways. */
const names: Partial<Record<string, TextKey>> = {
  Influenza: 'test_report.Influenza',
  INFLUENZA: 'test_report.Influenza',
  SARS: 'test_report.SARS',
  'SARS-CoV': 'test_report.SARS',
  ARDS: 'test_report.ARDS',
};

/** The name of a condition, as the client translates it. */
export const conditionKey = (code: unknown): TextKey | undefined => names[String(code)];

/**
 * The conditions to which a person is more susceptible than average, as text keys. Only when each estimate is known
 * can there be none; otherwise nothing is said.
 */
export function susceptibility(breakdowns: readonly RiskBreakdown[] = []): TextKey[] | 'none' | undefined {
  const estimates = breakdowns.map(({ risk_estimate }) => knownValue(risk_estimate));
  const raised = breakdowns.filter((_, index) => (estimates[index] ?? 0) > 1);
  const found = raised.flatMap(({ score_mapper_id: code }) => conditionKey(code) ?? []);
  if (found.length) return found;
  return breakdowns.length && !raised.length && !estimates.includes(undefined) ? 'none' : undefined;
}

/** "A, B and C." The word between the last two brings its blanks along. */
export function listed(words: readonly string[], and: string): string {
  const last = words.at(-1);
  if (last === undefined) return '';
  const before = words.slice(0, -1).join(', ');
  return `${before}${before && and}${last}.`;
}

const levels: Partial<Record<number, TextKey>> = {
  [AllergyVariantLevel.LOW]: 'test_report.low',
  [AllergyVariantLevel.NORMAL]: 'test_report.normal',
  [AllergyVariantLevel.INCREASED]: 'test_report.increased',
  [AllergyVariantLevel.INCREASED_2]: 'test_report.increased',
  [AllergyVariantLevel.HIGHT]: 'test_report.risk_high',
};

/** A risk level in words; here -1 is low. Nothing when it is locked, which reads "?". */
export const riskLevelKey = (level: number | null | undefined): TextKey | undefined => levels[level ?? Number.NaN];

import type { TestReport } from '../../../core/reports/records';

export const isWaitingForSample = (code?: string): boolean => code === 'EXTERNAL_STATE_000';

/** Days until the report; nothing when nobody can say. A passed date means: any moment now. */
export function daysToPublication({ time_until_report_issuance, gene_test }: TestReport): number | undefined {
  const days = time_until_report_issuance || gene_test?.time_until_report_issuance;
  return days ? Math.max(days, 0) : undefined;
}

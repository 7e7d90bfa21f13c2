import { ReportClass } from '../../foundation/constants/reports';
import { pathogenicCount } from './pathogenicCount';
import type { TestReport } from './records';
import { knownValue } from './resultValue';
import { variantsOf } from './variantsOf';

export type Verdict = 'positive' | 'negative' | 'unknown';

/** Whether a cancer report has found anything: one sign is enough for that, and nothing found needs all of them. */
export function verdictOf(report: TestReport): Verdict {
  const { rsc_pathogenic_variants_count: certain, rsc_likely_pathogenic_variants_count: likely } = report;
  if (knownValue(certain) || knownValue(likely)) return 'positive';
  const count = pathogenicCount(report);
  if (count === -1) return 'unknown';
  const finding = report.test_sections?.[0]?.health_test_items?.[0];
  if (finding?.has_mutation === true || variantsOf('pathogenic', report.rsc_detail_items).length) return 'positive';
  const isExamined = report.service?.type === ReportClass.CANCER_CLASS || finding !== undefined;
  return count === 0 && isExamined ? 'negative' : 'unknown';
}

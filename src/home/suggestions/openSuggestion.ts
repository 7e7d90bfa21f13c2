import type { Suggestion } from '../../core/account/records';
import { openProduct, openReport } from '../../core/navigation/openers';

/** The report that a finding comes from. */
export function openFinding({ test_service, test_report_id }: Suggestion): void {
  const report_class = Number(test_service?.type);
  const testReportsID = Number(test_service?.score_mapper_id);
  const id = Number(test_report_id);
  openReport(report_class, testReportsID, { record: { report: { id } }, ids: { testReportsID, report_class, id } });
}

/** The test that would tell more. */
export const openTest = ({ test_category }: Suggestion): void => openProduct(test_category?.id);

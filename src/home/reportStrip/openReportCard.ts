import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { openReport } from '../../core/navigation/openers';
import { isUnderWay } from '../../core/reports/issue';
import type { TestReport } from '../../core/reports/records';
import { ReportClass } from '../../foundation/constants/reports';

/** The report of a card, or the way of its sample. */
export function openReportCard(report: TestReport): void {
  if (isUnderWay(report)) {
    NavigationHelper.navigate('TrackingProfileScreen', { geneTest: report });
    return;
  }
  const { type = 0, score_mapper_id: testReportsID = 0, name } = report.service ?? {};
  const ids = { testReportsID, id: report.id, name };
  openReport(type, testReportsID, {
    record: { report },
    ids: type === ReportClass.RISK_SCORE_CLASS ? ids : { ...ids, report_class: type },
  });
}

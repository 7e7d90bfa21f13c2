import CardRow from '../../../components/lists/CardRow';
import SectionTitle from '../../../components/titles/SectionTitle';
import { openReport } from '../../../core/navigation/openers';
import type { TestReport } from '../../../core/reports/records';
import { ReportClass } from '../../../foundation/constants/reports';
import { useTexts } from '../../../foundation/texts/useTexts';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import ProductTile from '../../profile/cards/ProductTile';

const WIDTH = scale(162);

function open(report: TestReport): void {
  const { type = ReportClass.WELLNESS_CASS, score_mapper_id: testReportsID = 0, name } = report.service ?? {};
  openReport(type, testReportsID, {
    record: { report },
    ids: { testReportsID, report_class: type, id: report.id, name },
  });
}

/** The person's other reports. */
export default function OtherReports({ reports }: { reports: readonly TestReport[] }) {
  const { t } = useTexts();
  return (
    <>
      <SectionTitle title={t('genetic_report.other_reports')} place="report" style={{ marginHorizontal: SIDE }} />
      <CardRow
        items={reports}
        cardWidth={WIDTH + scale(12)}
        side={SIDE}
        renderItem={(report) => (
          <ProductTile
            service={report.service}
            text={report.summary}
            width={WIDTH}
            onPress={() => open(report)}
            testID={`other-report-${report.id}`}
          />
        )}
      />
    </>
  );
}

const SIDE = percentOfWidth(5);

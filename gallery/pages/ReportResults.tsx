/*
 * Shows the rows of a report's results: scored ones, findings and recommendations. Two builders
 * make the items, and leaving out their optional argument gives the case where the value is
 * missing. The findings also share the report's own fields, which are spread into each row as
 * properties beside the item.
 */
import type { HealthTestItem, Point, TestItem } from '../../src/core/reports/records';
import { Values } from '../../src/foundation/constants/reports';
import PhenoTypeItem from '../../src/reports/framework/resultDetail/PhenoTypeItem';
import HealthReportItem from '../../src/reports/framework/results/HealthReportItem';
import ReportDetailItem from '../../src/reports/framework/results/ReportDetailItem';
import { State, States } from '../States';

/**
 * The bell is 10.8 high at x = 5 and falls to about 0.3 at both ends, 0 and 10.
 */
const series: Point[] = Array.from({ length: 41 }, (_, step) => [
  step / 4,
  10.8 * Math.exp(-((step / 4 - 5) ** 2) / 7),
]);

const result = (DATA_POINT?: number): TestItem => ({
  category: { name: 'Phản ứng với chế độ ăn ít tinh bột và nhiều chất xơ', score_mapper_id: 'WLD' },
  higher_is_better: 1,
  bell_curve_data: { DATA_SERIES: series, DATA_POINT },
  short_genetic_standing_str: 'Nhu cầu cao hơn một chút so với trung bình',
  genetic_scoring: { DESCRIPTION: 'Gen của bạn giúp giữ mức vitamin D tốt.' },
  genetic_standing: { DESCRIPTION: 'Gen chỉ là một phần: nắng, quần áo và thức ăn cũng góp phần.' },
  result_recommendations: [{ id: 1 }, { id: 2 }],
});

/**
 * Leaving has_mutation undefined must stay distinct from false: the first is shown as not known,
 * the second as nothing found.
 */
const finding = (score_mapper_id: string, has_mutation?: boolean): HealthTestItem => ({
  has_mutation,
  category: { name: 'Ung thư đại trực tràng di truyền', score_mapper_id, cancer_average_person_risk_female: 13.33 },
});
const report = { id: 1, section_id: 1, customer: { gender: 2 }, testReportsID: Values.T_HEALTH };

export default function ReportResultsPage() {
  // The last group maps over bare status numbers, which serve as keys too and so must differ. 1 is
  // beneficial and -1 harmful, while 9 stands for a kind without a meaning yet. The recommendation
  // holds a bare less-than sign, so it also shows how such a text comes out.
  return (
    <States>
      <State name="Scored results: known, missing">
        <ReportDetailItem item={result(7.2)} gender={2} onClickItem={() => undefined} />
        <ReportDetailItem item={result()} onClickItem={() => undefined} />
      </State>
      <State name="Findings: found, none, not known, Asian flush">
        <HealthReportItem item={finding('BREAST', true)} {...report} />
        <HealthReportItem item={finding('BREAST', false)} {...report} />
        <HealthReportItem item={finding('BREAST')} {...report} />
        <HealthReportItem item={finding('AsianFlush', true)} {...report} />
      </State>
      <State name="What is recommended: beneficial, harmful, a kind that nobody knows yet">
        {[1, -1, 9].map((status) => (
          <PhenoTypeItem
            key={status}
            item={{ status, result: 'Da tạo vitamin D chậm hơn một chút', recommendation_list: ['Ăn <5 g muối.'] }}
          />
        ))}
      </State>
    </States>
  );
}

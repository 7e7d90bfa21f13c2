import type { TestItem, TestReport, TestSection } from '../../../core/reports/records';
import { Values } from '../../../foundation/constants/reports';
import { arrayFormat } from '../../../foundation/formats/lists';
import type { Id } from '../../../foundation/id';

/** Its results belong to a profile, too. */
const BEHAVIOR_OF_CHILDREN = 56;

/** Results that come from elsewhere remember from where. */
const itemsFrom = (section: TestSection | undefined): (TestItem & { test_section_id?: Id })[] =>
  arrayFormat(section?.test_items).map((item) => ({ ...item, test_section_id: section?.id }));

/** The profile in a report of many parts, as a report of one; nothing when it has none. */
export function mergedProfile(report: TestReport): TestReport | undefined {
  const sections = arrayFormat(report.test_sections);
  const main = sections.find(({ test_overview_details: details }) => details?.length);
  if (!main?.test_overview_details?.[0]?.category?.score_mapper_id) return undefined;
  const sectionOf = (code: number) => sections.find(({ category }) => category?.score_mapper_id === code);
  const items = [
    ...arrayFormat(main.test_items),
    ...itemsFrom(sectionOf(Values.T_SCHOLASTIC)),
    ...itemsFrom(sectionOf(BEHAVIOR_OF_CHILDREN)),
  ];
  return { ...report, test_sections: [{ ...main, test_items: items }] };
}

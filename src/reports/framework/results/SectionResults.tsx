/*
 * Lays out one part of a report: a title, perhaps a summary, the cards of its findings and then
 * its scored results. `drawn` limits both lists together, with the findings served first, and
 * `resultsIn` gives the total that such a limit can be measured against. Each result sits in a
 * view that registers itself with `anchor` under its code, so that it can be found from outside.
 * Findings open their own page, while scored results go through `openResult`.
 */
import { type ComponentRef, memo } from 'react';
import { StyleSheet, View } from 'react-native';
import HtmlParagraph from '../../../components/richText/HtmlParagraph';
import SectionTitle from '../../../components/titles/SectionTitle';
import type { TestItem, TestReport, TestSection } from '../../../core/reports/records';
import { ReportClass, Values } from '../../../foundation/constants/reports';
import { arrayFormat } from '../../../foundation/formats/lists';
import { sameId } from '../../../foundation/id';
import { useTexts } from '../../../foundation/texts/useTexts';
import { scale } from '../../../foundation/theme/sizes';
import { cancersIn } from '../../profile/traitCards/categoryRules';
import HealthReportItem from './HealthReportItem';
import { openResult } from './openResult';
import ReportDetailItem from './ReportDetailItem';

interface Props {
  report: TestReport;
  section: TestSection;
  /** Of a report on health the parts have no names of their own. */
  reportClass?: number;
  /** How many of its results are drawn. */
  drawn?: number;
  /** `section` of `useAnchors`; each result is found by its code. */
  anchor: (name: string) => (view: ComponentRef<typeof View> | null) => void;
}

/**
 * For these products a summary is left out even if the section has one. Undefined is allowed in
 * the type so that `includes` accepts a missing product.
 */
const withoutSummary: readonly (number | undefined)[] = [Values.V_DETOX, Values.V_K_DETOX];

/** Flushing is no cancer. */
const countOf = ({ no_of_test_items, health_test_items }: TestSection, product?: number) =>
  product === Values.T_HEALTH
    ? cancersIn(arrayFormat(health_test_items).map(({ category }) => category))
    : no_of_test_items;

/** Of one part, the findings and the scored ones. */
export const resultsIn = ({ health_test_items, test_items }: TestSection) =>
  arrayFormat(health_test_items).length + arrayFormat(test_items).length;

interface ResultProps extends Pick<Props, 'report' | 'section'> {
  item: TestItem;
}

/** Not drawn anew when another one follows it. */
const ScoredResult = memo(function ScoredResult({ report, section, item }: ResultProps) {
  const { customer } = report;
  // Made in here and not in the list, where a new function for each item would defeat `memo`. When
  // `drawn` grows from 5 to 6, five results whose report, section and item are the same objects
  // stay untouched and one is added.
  const open = () => openResult(report, section.id, item);
  return (
    <ReportDetailItem
      item={item}
      gender={customer?.gender}
      sectionID={section.category?.score_mapper_id}
      onClickItem={open}
    />
  );
});

/** One part of a report: its findings, then its scored results. */
export default function SectionResults({
  report,
  section,
  reportClass,
  drawn = Number.POSITIVE_INFINITY,
  anchor,
}: Props) {
  const { t } = useTexts();
  const { id, category, summary_text: summary } = section;
  const { service, customer } = report;
  const product = service?.score_mapper_id;
  const isHealth = reportClass === ReportClass.HEALTH_CLASS;
  const findings = arrayFormat(section.health_test_items);
  // Gets what the findings leave over: of 5 drawn with 3 findings, 2. With 8 findings the
  // difference is -3, and without the lower limit `slice(0, -3)` would keep all but the last
  // three. The default of infinity stays infinite and keeps the whole list.
  const scored = arrayFormat(section.test_items).slice(0, Math.max(0, drawn - findings.length));
  // Used only in the title of a health report. Undefined hides that title, whereas 0 would be
  // shown.
  const count = countOf(section, product);
  // Lets the summary appear for a part that has findings, and also for one with the code
  // `T_HEALTH` whose findings are empty. Other parts with scored results alone show none.
  const isOnFindings = findings.length > 0 || sameId(category?.score_mapper_id, Values.T_HEALTH);

  return (
    <View style={styles.section}>
      {!isHealth && category?.name && <SectionTitle title={category.name} place="report" />}
      {isHealth && findings.length > 0 && count !== undefined && (
        <SectionTitle title={t('test_report.common', { value: count })} place="report" />
      )}
      {isOnFindings && !isHealth && summary && !withoutSummary.includes(product) && (
        <HtmlParagraph htmlContent={summary} containerStyle={styles.summary} />
      )}
      {findings.slice(0, drawn).map((item, index) => (
        <View key={item.id ?? index} ref={anchor(String(item.category?.score_mapper_id))}>
          <HealthReportItem item={item} id={report.id} section_id={id} customer={customer} testReportsID={product} />
        </View>
      ))}
      {scored.map((item, index) => (
        // The contents lead to its place even where nothing is drawn
        <View key={item.id ?? index} ref={anchor(String(item.category?.score_mapper_id))}>
          {item.bell_curve_data && <ScoredResult report={report} section={section} item={item} />}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingBottom: scale(4) },
  summary: { marginBottom: scale(16) },
});

import type { TestReport, Trait } from '../../src/core/reports/records';
import { ReportClass, traitsType, Values } from '../../src/foundation/constants/reports';
import { inDays } from '../days';
import { icon } from '../pictures';
import { productOf } from '../samples/products';
import { type Worded, words } from '../words';
import { isReported, type Person, personRecord, sampleRecord, type Test } from './people';
import { mostNotable, traitsOf, wholeReport } from './results';

/** Each fits into one line of a list. */
const sentences = {
  found: words('A variant was found', 'Phát hiện biến thể', '发现变异'),
  // There may be others, which raise a risk a little
  none: words('No pathogenic variant', 'Không có biến thể gây bệnh', '无致病变异'),
  locked: words('Ready to unlock', 'Sẵn sàng để mở khóa', '可以解锁'),
  notable: words('A few results worth a look', 'Có vài kết quả đáng chú ý', '有几项结果值得关注'),
  usual: words('All within the usual range', 'Đều trong mức bình thường', '均在正常范围内'),
};

const isNotable = ({ result_score: score, higher_is_better: better }: Worded<Trait>) =>
  score !== undefined && score !== null && (better === 1 ? score < 4 : better === -1 && score >= 6);

/** A report in one sentence; nothing where only the whole of it can tell. */
function summaryOf(report: Worded<TestReport>): Worded<string> | undefined {
  if (report.summary) return report.summary;
  const traits = traitsOf(report);
  // Nobody falls ill from flushing
  const examined = traits.filter(({ category }) => category?.trait_type === traitsType.CANCER);
  const {
    rsc_pathogenic_variants_count: certain = examined.length ? 0 : undefined,
    rsc_likely_pathogenic_variants_count: likely,
  } = report;
  if (certain !== undefined) {
    const hasFound = Number(certain) + Number(likely ?? 0) > 0 || examined.some(({ has_mutation }) => has_mutation);
    return hasFound ? sentences.found : sentences.none;
  }
  return traits.some(isNotable) ? sentences.notable : sentences.usual;
}

export const progressOf = (test: Test) => ({
  slug: isReported(test) ? Values.STATE_REPORT_ISSUANCE : 'REPORT_PROCESSING',
});

/** A report in short, as lists carry it. */
export function reportRecord(person: Person, test: Test): Worded<TestReport> {
  const sample = sampleRecord(person);
  const isIssued = isReported(test);
  const report = wholeReport(person, test);
  const daysLeft = test.unlockedIn ?? sample.time_until_report_issuance ?? null;
  return {
    id: test.id,
    service: report.service,
    has_issued: isIssued,
    state: progressOf(test),
    is_new: isIssued && (test.issued ?? 0) < 7,
    is_unlock: test.unlockedIn !== undefined,
    summary: test.isLocked ? sentences.locked : isIssued ? summaryOf(report) : undefined,
    time_until_report_issuance: isIssued ? null : daysLeft,
    send_to_customer_planned_at: isIssued || daysLeft === null ? null : inDays(daysLeft),
  };
}

/** The same with the person and the sample. */
export const previewRecord = (person: Person, test: Test): Worded<TestReport> => ({
  ...reportRecord(person, test),
  customer: { ...personRecord(person), test_reports: [], gene_test: sampleRecord(person) },
  gene_test: sampleRecord(person),
});

/** As many as a card has room for, one after another. */
const SHOWN_TRAITS = 4;

/** The risk of a stroke with its score, in the report's own words. */
const strokeTrait = ({ id, service, summary, rsc_chart_data, rsc_risk_score }: Worded<TestReport>): Worded<Trait> => ({
  id,
  name: service?.name,
  category: { name: summary ?? service?.name },
  higher_is_better: -1,
  bell_curve_data: { ...rsc_chart_data, DATA_POINT: rsc_risk_score },
});

/** A report on variants as a whole, where no single trait tells what was found. */
function verdictTrait(report: Worded<TestReport>): Worded<Trait>[] {
  const { rsc_pathogenic_variants_count: certain, rsc_likely_pathogenic_variants_count: likely, service } = report;
  if (certain === undefined) return [];
  const isFound = Number(certain) + Number(likely) > 0;
  // The risk may be high without any such variant
  if (!isFound && service?.type === ReportClass.NEW_STROKE) return [strokeTrait(report)];
  const picture = icon(productOf(Number(service?.id))?.motif ?? 'ribbon', 'ED3D51');
  return [
    {
      id: report.id,
      name: service?.name,
      category: {
        name: service?.name,
        trait_type: traitsType.CANCER,
        trait_male_icon: picture,
        trait_female_icon: picture,
      },
      customer: { id: report.customer?.id, gender: report.customer?.gender },
      has_mutation: isFound,
    },
  ];
}

/** A report as the cards of the home page show it. */
export function cardRecord(person: Person, test: Test): Worded<TestReport> {
  const card = previewRecord(person, test);
  if (!isReported(test)) return card;
  const report = wholeReport(person, test);
  const all = traitsOf(report);
  const isFinding = ({ has_mutation }: Worded<Trait>) => has_mutation !== undefined;
  const findings = all.filter(isFinding);
  const found = findings.filter(({ has_mutation }) => has_mutation);
  // Beside a variant that was found nobody is told of one that wasn't
  const traits = [...(found.length ? found : findings), ...mostNotable(all.filter((trait) => !isFinding(trait)))];
  const verdict = report.test_sections || test.isLocked ? [] : verdictTrait(report);
  return {
    ...card,
    traits: [...traits, ...verdict].slice(0, SHOWN_TRAITS),
    rsc_pathogenic_variants_count: report.rsc_pathogenic_variants_count,
    rsc_likely_pathogenic_variants_count: report.rsc_likely_pathogenic_variants_count,
    rsc_increased_risk_variants_count: report.rsc_increased_risk_variants_count,
    rsc_protective_variants_count: report.rsc_protective_variants_count,
    rsc_risk_score: report.rsc_risk_score,
    rsc_chart_data: report.rsc_chart_data,
  };
}

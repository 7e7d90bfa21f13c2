import type { Discovery, Point, TestReport, Trait } from '../../src/core/reports/records';
import { traitsType, Values, variantResult } from '../../src/foundation/constants/reports';
import { inDays } from '../days';
import { icon } from '../pictures';
import { productOf } from '../samples/products';
import type { SampleTrait } from '../samples/traits';
import { type Worded, words } from '../words';
import { isReported, type Person, personRecord, sampleRecord, type Test } from './people';
import { traitsOf, wholeReport } from './results';

/** The same person always has the same results. From 0 to 10. */
export const scoreOf = (person: Person, seed: number): number => ((person.id * 7 + seed * 13) % 97) / 10;

const bell: Point[] = Array.from({ length: 41 }, (_, step) => [
  step / 4,
  Math.round(1000 * Math.exp(-((step / 4 - 5) ** 2) / 4)) / 100,
]);

const sentences = {
  found: words(
    'A variant was found that raises your risk',
    'Phát hiện biến thể làm tăng nguy cơ',
    '发现增加风险的变异',
  ),
  none: words(
    'No variant found that raises your risk',
    'Không phát hiện biến thể làm tăng nguy cơ',
    '未发现增加风险的变异',
  ),
  notable: words('A few results worth a look', 'Có vài kết quả đáng chú ý', '有几项结果值得关注'),
  usual: words('All within the usual range', 'Tất cả trong khoảng thông thường', '均在正常范围内'),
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

/** A report in short, as lists carry it. */
export function reportRecord(person: Person, test: Test): Worded<TestReport> {
  const sample = sampleRecord(person);
  const isIssued = isReported(test);
  const report = wholeReport(person, test);
  const daysLeft = test.unlockedIn ?? sample.time_until_report_issuance ?? 0;
  return {
    id: test.id,
    service: report.service,
    has_issued: isIssued,
    state: { slug: isIssued ? Values.STATE_REPORT_ISSUANCE : 'REPORT_PROCESSING' },
    is_new: isIssued && (test.issued ?? 0) < 7,
    is_unlock: test.unlockedIn !== undefined,
    summary: isIssued ? summaryOf(report) : undefined,
    time_until_report_issuance: isIssued ? null : daysLeft,
    send_to_customer_planned_at: isIssued ? null : inDays(daysLeft),
  };
}

const withPerson = (person: Person, test: Test): Worded<TestReport> => ({
  ...reportRecord(person, test),
  customer: { ...personRecord(person), test_reports: [], gene_test: sampleRecord(person) },
  gene_test: sampleRecord(person),
});

export const previewRecord = withPerson;

const findingRecord = (trait: SampleTrait, index: number): Worded<Discovery> => {
  const finding = trait.findings[index];
  return {
    id: trait.id * 10 + index,
    status: index ? variantResult.protectVariant : variantResult.riskVariant,
    icon: finding && icon(finding.motif, '5086F2'),
    result: finding?.short,
    condensed_result: finding?.short,
    description: finding?.advice,
    recommendation: finding?.advice,
  };
};

export function traitRecord(person: Person, trait: SampleTrait): Worded<Trait> {
  const score = scoreOf(person, trait.id);
  const share = Math.round(score * 10);
  return {
    id: trait.id,
    name: trait.name,
    category: {
      id: trait.id,
      name: trait.name,
      score_mapper_id: trait.code,
      trait_type: trait.kind,
      trait_male_icon: icon(trait.motif, '5086F2'),
      trait_female_icon: icon(trait.motif, '5086F2'),
      no_of_gene_analyzed: 4 + (trait.id % 9),
    },
    customer: { id: person.id, gender: person.gender },
    result_score: score,
    higher_is_better: trait.better,
    bell_curve_data: { DATA_SERIES: bell, DATA_POINT: score, DIRECTION: trait.better },
    genetic_standing: {
      TITLE: words(`Higher than ${share}% of people`, `Cao hơn ${share}% mọi người`, `高于 ${share}% 的人`),
      VALUE: share,
    },
    has_mutation: false,
    result_recommendations: trait.findings.map((_, index) => findingRecord(trait, index)),
    result_recommendations_count: trait.findings.length,
    no_of_risk_variants: 1,
    no_of_beneficial_variants: trait.findings.length - 1,
  };
}

/** As many as a card has room for, one after another. */
const SHOWN_TRAITS = 4;

/** A report on variants as a whole, where no single trait tells what was found. */
function verdictTrait(report: Worded<TestReport>): Worded<Trait>[] {
  const { rsc_pathogenic_variants_count: certain, rsc_likely_pathogenic_variants_count: likely, service } = report;
  if (certain === undefined) return [];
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
      has_mutation: Number(certain) + Number(likely) > 0,
    },
  ];
}

/** A report as the cards of the home page show it. */
export function cardRecord(person: Person, test: Test): Worded<TestReport> {
  const card = withPerson(person, test);
  if (!isReported(test)) return card;
  const report = wholeReport(person, test);
  return {
    ...card,
    traits: [...traitsOf(report), ...(report.test_sections ? [] : verdictTrait(report))].slice(0, SHOWN_TRAITS),
    rsc_pathogenic_variants_count: report.rsc_pathogenic_variants_count,
    rsc_likely_pathogenic_variants_count: report.rsc_likely_pathogenic_variants_count,
    rsc_increased_risk_variants_count: report.rsc_increased_risk_variants_count,
    rsc_protective_variants_count: report.rsc_protective_variants_count,
    rsc_risk_score: report.rsc_risk_score,
    rsc_chart_data: report.rsc_chart_data,
  };
}

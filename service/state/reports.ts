import type { Discovery, Point, ReportService, TestReport, Trait } from '../../src/core/reports/records';
import { ReportClass, traitsType, Values, variantResult } from '../../src/foundation/constants/reports';
import { inDays } from '../days';
import { icon, pictureSizes } from '../pictures';
import { type Product, productOf } from '../samples/products';
import { type SampleTrait, traits } from '../samples/traits';
import { type Worded, type Wording, words } from '../words';
import { isReported, type Person, personRecord, sampleRecord } from './people';

/** The same person always has the same results. From 0 to 10. */
export const scoreOf = (person: Person, seed: number): number => ((person.id * 7 + seed * 13) % 97) / 10;

const bell: Point[] = Array.from({ length: 41 }, (_, step) => [
  step / 4,
  Math.round(1000 * Math.exp(-((step / 4 - 5) ** 2) / 4)) / 100,
]);

export const serviceRecord = ({ id, name, motif, colour, report }: Product): Worded<ReportService> => ({
  id,
  name,
  type: report?.type,
  score_mapper_id: report?.code,
  is_kid_service: report?.isForChildren,
  representative_color_code: colour,
  images: [{ type: 2, ...pictureSizes(motif, colour) }],
  no_of_gene_analyzed: report?.genes,
});

/** One variant or none for each thing that a report looks at; the same in all that tells of it. */
const hasVariant = ({ id }: Person, index: number): boolean => (id + index) % 5 === 0;

function summaryOf(person: Person, { id, report }: Product, score: number) {
  if (examined[id]?.some((_, index) => hasVariant(person, index))) {
    return words(
      'A variant was found that raises your risk',
      'Phát hiện biến thể làm tăng nguy cơ',
      '发现增加风险的变异',
    );
  }
  if (examined[id] || report?.type === ReportClass.HEALTH_CLASS) {
    return words(
      'No variant found that raises your risk',
      'Không phát hiện biến thể làm tăng nguy cơ',
      '未发现增加风险的变异',
    );
  }
  return score < 6
    ? words('All within the usual range', 'Tất cả trong khoảng thông thường', '均在正常范围内')
    : words('A few results worth a look', 'Có vài kết quả đáng chú ý', '有几项结果值得关注');
}

/** A report in short, as lists carry it. */
export function reportRecord(person: Person, test: Person['tests'][number]): Worded<TestReport> {
  const product = productOf(test.product);
  const sample = sampleRecord(person);
  const isIssued = isReported(test);
  return {
    id: test.id,
    service: product && serviceRecord(product),
    has_issued: isIssued,
    state: { slug: isIssued ? Values.STATE_REPORT_ISSUANCE : 'REPORT_PROCESSING' },
    is_new: isIssued && (test.issued ?? 0) < 7,
    is_unlock: false,
    summary: isIssued && product ? summaryOf(person, product, scoreOf(person, test.product)) : undefined,
    time_until_report_issuance: isIssued ? null : sample.time_until_report_issuance,
    send_to_customer_planned_at: isIssued ? null : inDays(sample.time_until_report_issuance ?? 0),
  };
}

const withPerson = (person: Person, test: Person['tests'][number]): Worded<TestReport> => ({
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
    icon: finding && icon(finding.motif, '31BE7B'),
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

/** What the reports of some products look at, one variant or none each. */
const examined: Readonly<Record<number, Wording[]>> = {
  201: [
    words('Stomach cancer', 'Ung thư dạ dày', '胃癌'),
    words('Bowel cancer', 'Ung thư đại trực tràng', '结直肠癌'),
    words('Pancreatic cancer', 'Ung thư tuyến tụy', '胰腺癌'),
  ],
  202: [words('Breast cancer', 'Ung thư vú', '乳腺癌'), words('Ovarian cancer', 'Ung thư buồng trứng', '卵巢癌')],
  203: [words('Inherited stroke', 'Đột quỵ di truyền', '遗传性脑卒中')],
};

function findingTrait(person: Person, { motif, colour }: Product, name: Wording, index: number): Worded<Trait> {
  const picture = icon(motif, colour);
  return {
    id: person.id * 100 + index,
    name,
    category: { name, trait_type: traitsType.CANCER, trait_male_icon: picture, trait_female_icon: picture },
    customer: { id: person.id, gender: person.gender },
    has_mutation: hasVariant(person, index),
  };
}

/** A report as the cards of the home page show it. */
export function cardRecord(person: Person, test: Person['tests'][number]): Worded<TestReport> {
  const card = withPerson(person, test);
  if (!isReported(test)) return card;
  const product = productOf(test.product);
  const found = product && examined[product.id];
  if (found) return { ...card, traits: found.map((name, index) => findingTrait(person, product, name, index)) };
  if (product?.report?.type !== ReportClass.RISK_SCORE_CLASS) {
    const first = test.product % traits.length;
    const shown = [...traits, ...traits].slice(first, first + 3);
    return { ...card, traits: shown.map((trait) => traitRecord(person, trait)) };
  }
  const score = scoreOf(person, test.product);
  return {
    ...card,
    rsc_protective_variants_count: 2,
    rsc_increased_risk_variants_count: score > 5 ? 3 : 1,
    rsc_likely_pathogenic_variants_count: 0,
    rsc_risk_score: score,
    rsc_chart_data: { DATA_SERIES: bell, RISK_SCORE: score, RISK_ESTIMATE: 1.2, RISK_LEVEL: score > 6 ? 2 : 0 },
  };
}

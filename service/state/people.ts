import type { KitToCollect } from '../../src/core/account/records';
import type { GeneTest, GeneTestState } from '../../src/core/profiles/records';
import type {
  Discovery,
  GeneticProfile,
  Point,
  ReportService,
  TestedPerson,
  TestReport,
  TrackingProfile,
  Trait,
} from '../../src/core/reports/records';
import { ReportClass, traitsType, Values, variantResult } from '../../src/foundation/constants/reports';
import { inDays } from '../days';
import { icon, picture, pictureSizes } from '../pictures';
import { type Product, productOf } from '../samples/products';
import { steps } from '../samples/steps';
import { type SampleTrait, traitGroups, traits } from '../samples/traits';
import { type Worded, type Wording, words } from '../words';

/** A tested person as the sample accounts describe one. */
export interface SamplePerson {
  name: string;
  /** 1 male, 2 female. */
  gender: number;
  /** "DD/MM/YYYY" */
  dob: string;
  isChild?: boolean;
  phone?: string;
  /** Where the newest sample is, see `steps`; absent: all has been reported. */
  step?: number;
  /** Products, each with the days since its report was issued; without them it waits for the newest sample. */
  tests: { product: number; issued?: number }[];
}

export interface Person extends SamplePerson {
  id: number;
  /** The code of the kit. */
  tessaron_id: string;
  tests: { id: number; product: number; issued?: number }[];
}

export function seedPeople(accountId: number, samples: SamplePerson[] = []): Person[] {
  return samples.map((sample, index) => {
    const id = accountId * 10 + index + 1;
    return {
      ...sample,
      id,
      tessaron_id: `TS${id}`,
      tests: sample.tests.map((test, place) => ({ ...test, id: id * 10 + place + 1 })),
    };
  });
}

/** As long as an address on the chain, and always the same. */
export const walletAddress = ({ id }: Pick<Person, 'id'>): string => `0x${String(id).repeat(10).slice(0, 40)}`;

const isReported = ({ issued }: Person['tests'][number]): boolean => issued !== undefined;
export const reportsOf = (person: Person) => person.tests.filter(isReported);
const lastIssued = (person: Person) => Math.min(...reportsOf(person).map(({ issued = 0 }) => issued));

/** The same person always has the same results. From 0 to 10. */
const scoreOf = (person: Person, seed: number): number => ((person.id * 7 + seed * 13) % 97) / 10;

const bell: Point[] = Array.from({ length: 41 }, (_, step) => [
  step / 4,
  Math.round(1000 * Math.exp(-((step / 4 - 5) ** 2) / 4)) / 100,
]);

export const personRecord = (person: Person): TestedPerson => ({
  id: person.id,
  name: person.name,
  gender: person.gender,
  dob: person.dob,
  tessaron_id: person.tessaron_id,
  is_kid: Boolean(person.isChild),
  is_confirmed: true,
});

export function sampleRecord({ id, step, gender }: Person): Worded<GeneTest> {
  const current = Math.min(step ?? steps.length - 1, steps.length - 1);
  const { name, daysLeft } = steps[current] ?? {};
  return {
    id: id * 10,
    received_sample_kit_at: current > 1 ? inDays(-3 * current) : null,
    apply_new_external_states: true,
    max_steps_external_state: steps.length - 1,
    current_external_state: {
      code: `EXTERNAL_STATE_${String(step === undefined ? steps.length : current).padStart(3, '0')}`,
      name,
      current_step: current,
      changed_at: inDays(-2),
      images: [{ image: picture(current < 4 ? 'droplet' : 'dna', '5086F2'), role: gender, status: 1 }],
    },
    time_until_report_issuance: daysLeft,
  };
}

/** The whole way of a person's sample. */
export const sampleSteps = ({ step = steps.length - 1, gender }: Person): Worded<GeneTestState>[] =>
  steps.map(({ name, about, daysLeft }, index) => ({
    active: index <= step,
    is_failed_state: false,
    name,
    name_past: name,
    name_present: name,
    name_future: name,
    short_description: about,
    step_description: about,
    step_description_past: about,
    step_description_present: about,
    step_description_future: about,
    estimated_time_until_next_step: daysLeft - (steps[index + 1]?.daysLeft ?? 0),
    changed_at: index <= step ? inDays(-2 * (step - index) - 1) : null,
    planned_at: index > step ? inDays((steps[step]?.daysLeft ?? 0) - daysLeft) : null,
    report_available_at: index === steps.length - 1 ? inDays(steps[step]?.daysLeft ?? 0) : null,
    images: [1, 2, 3].map((status) => ({
      image: picture(index < 4 ? 'droplet' : 'dna', status === 2 ? 'CCCCCC' : '5086F2'),
      role: gender,
      status,
    })),
  }));

export const kitRecord = ({ id, name, tessaron_id }: Person): KitToCollect => ({
  id,
  tessaron_id,
  customer_data: { name },
});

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

function traitRecord(person: Person, trait: SampleTrait): Worded<Trait> {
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

/** A tested person with all tests, as the profiles tab lists them. */
export function profileRecord(person: Person): Worded<TrackingProfile> {
  const reports = reportsOf(person);
  const unlocked = Math.min(reports.length * 12, 120);
  return {
    ...personRecord(person),
    id: person.id,
    gene_test: sampleRecord(person),
    test_reports: person.tests.map((test) => reportRecord(person, test)),
    should_show_mini_genetic_profile: reports.length > 0,
    last_report_issued_at: reports.length ? inDays(-lastIssued(person)) : null,
    total_traits: 120,
    total_unlocked_traits: unlocked,
    population_standings: reports.length
      ? traits.slice(0, 3).map((trait) => ({
          PHENOTYPE: trait.name,
          DESCRIPTION: trait.findings[0]?.short,
          VALUE: Math.round(scoreOf(person, trait.id) * 10),
          COLOR: '#5086F2',
          ICON: icon(trait.motif, '5086F2'),
        }))
      : [],
  };
}

/** What the genetic profile of a person tells. */
export const geneticRecord = (person: Person): Worded<GeneticProfile> => ({
  ...personRecord(person),
  total_unlocked_traits: traits.length,
  profile_detail: [
    {
      name: words('Body and nutrition', 'Cơ thể và dinh dưỡng', '身体与营养'),
      categories: traitGroups.map((group) => ({
        id: group.id,
        name: group.name,
        icon: icon(group.motif, group.colour),
        category_type: group.type,
        illustration_present: picture(group.motif, group.colour),
        predisposition: group.predisposition,
        metabolic_risk_text: group.predisposition,
        traits: traits.filter((trait) => trait.group === group.id).map((trait) => traitRecord(person, trait)),
        locked_traits: [],
      })),
      rsc_traits: [],
    },
  ],
});

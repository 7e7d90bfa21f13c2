import { Colors } from '../../foundation/theme/Colors';
import { findingOf, genesByResult, strongest, type VariantKind, variantLine, verdictOf } from './findings';
import { ageOf } from './persons';
import type { TestReport, VariantCounts } from './records';
import { averageRisk, estimateText, riskGroup, riskScore } from './risks';
import { riskScoreColor, scoreColor } from './scores';
import { fitEthnicity, fitPronouns, signMarkup } from './templates';

const counts = (pathogenic?: number, likely?: number): VariantCounts => ({
  rsc_pathogenic_variants_count: pathogenic,
  rsc_likely_pathogenic_variants_count: likely,
});
const cancer = { service: { type: 5 } };
const examined = (has_mutation?: boolean) => ({ test_sections: [{ health_test_items: [{ has_mutation }] }] });

it.each<[string, Partial<TestReport>, string]>([
  ['two pathogenic, one likely', { ...cancer, ...counts(2, 1) }, 'positive'],
  ['a likely one alone', { ...cancer, ...counts(0, 1) }, 'positive'],
  ['one found, the other count locked', { ...cancer, ...counts(3, -1) }, 'positive'],
  ['none at all', { ...cancer, ...counts(0, 0) }, 'negative'],
  ['locked', { ...cancer, ...counts(-1, -1), ...examined(true) }, 'unknown'],
  ['none, the other count missing', { ...cancer, ...counts(0) }, 'unknown'],
  ['no counts', cancer, 'unknown'],
  [
    'a variant in the list under counts of 0',
    { ...cancer, ...counts(0, 0), rsc_detail_items: [{ status: -3 }] },
    'positive',
  ],
  ['a finding alone', examined(true), 'positive'],
  ['no finding, both counts 0', { ...counts(0, 0), ...examined(false) }, 'negative'],
  ['no finding, no counts', examined(false), 'unknown'],
  ['counts of 0 in a report that examines no cancer', { service: { type: 1 }, ...counts(0, 0) }, 'unknown'],
])('a cancer report with %s', (_, report, verdict) => {
  expect(verdictOf({ id: 1, ...report })).toBe(verdict);
});

it.each<[Parameters<typeof findingOf>[0], string]>([
  [{ has_mutation: true }, 'found'],
  [{ has_mutation: false }, 'none'],
  [{ has_mutation: false, variant_count: { PL: 2 } }, 'found'],
  [{ variant_count: { PL: 0 } }, 'none'],
  [{ variant_count: { PL: -1 } }, 'unknown'],
  [{ asian_flush_status: 1 }, 'found'],
  [{ asian_flush_status: -1 }, 'none'],
  [{ gene_items: [{ has_mutation: true }] }, 'found'],
  [{ has_mutation: true, locked: true }, 'unknown'],
  [{ has_mutation: false, isLocked: true }, 'unknown'],
  [{}, 'unknown'],
])('a finding of %j is %s', (item, finding) => expect(findingOf(item)).toBe(finding));

it.each<[VariantKind, Partial<TestReport>, string, string]>([
  ['pathogenic', counts(2, 1), 'test_report.pathogenic_variant_or_likely', '3'],
  ['pathogenic', counts(1, 0), 'test_report.pathogenic_variant', '1'],
  ['pathogenic', counts(0, 1), 'test_report.likely_pathogenic_variant', '1'],
  ['pathogenic', counts(undefined, 2), 'test_report.likely_pathogenic_variants', '2'],
  ['pathogenic', counts(undefined, 0), 'test_report.pathogenic_variants', '–'],
  // There may be a likely one
  ['pathogenic', counts(0), 'test_report.pathogenic_variants', '–'],
  ['pathogenic', counts(0, 0), 'test_report.pathogenic_variants', '0'],
  ['pathogenic', counts(3, -1), 'test_report.pathogenic_variants', '?'],
  ['pathogenic', counts(), 'test_report.pathogenic_variants', '–'],
  ['harmful', { rsc_increased_risk_variants_count: 3 }, 'diabetes.harmful_variants', '3'],
  ['increased', { rsc_increased_risk_variants_count: 1 }, 'test_report.increased_risk_variant', '1'],
  ['protective', { rsc_protective_variants_count: -1 }, 'test_report.protective_variants', '?'],
  ['protective', {}, 'test_report.protective_variants', '–'],
  ['uncertain', { rsc_detail_items: [] }, 'test_report.uncertain_significance_variants', '0'],
  ['uncertain', { rsc_detail_items: [{ status: 2 }] }, 'test_report.uncertain_significance_variants', '–'],
  ['uncertain', { ...counts(-1, -1), rsc_detail_items: [] }, 'test_report.uncertain_significance_variants', '–'],
  ['uncertain', {}, 'test_report.uncertain_significance_variants', '–'],
  ['vus', { rsc_uncertain_significance_variants_count: 1 }, 'test_report.vus_variant_value', '1'],
])('counts %s variants of %j', (kind, found, key, shown) => {
  const colour = /\d/.test(shown) ? Colors.riskColor : Colors.darkGray;
  expect(variantLine(kind, found, { [kind]: Colors.riskColor })).toEqual({ key, shown, colour });
});

const gene = (code?: string, has_mutation?: boolean) => ({ gene: { code }, has_mutation });

it.each([
  ['each with its result', [gene('A', true), gene('B', false)], { found: ['A'], clear: ['B'] }],
  ['none with a variant', [gene('A', false)], undefined],
  ['one without a result', [gene('A', true), gene('B')], undefined],
  ['one without a name', [gene('A', true), gene(undefined, true)], undefined],
  ['none at all', undefined, undefined],
])('of genes, %s, the others are known only if all are', (_, genes, known) => {
  expect(genesByResult(genes)).toEqual(known);
});

const levels = [
  { start: 0, end: 4, NAME: 'low' },
  { start: 4, end: 6, NAME: 'medium' },
  { start: 6, end: 10, NAME: 'high' },
];

it.each([
  [0, 'low', Colors.greenApple, Colors.risk],
  [3, 'low', Colors.greenApple, Colors.risk],
  [4, 'medium', Colors.greenApple, Colors.medium],
  [6, 'high', '#FC1553', Colors.good],
  [7, 'high', '#FC1553', Colors.good],
  [10, 'high', '#FC1553', Colors.good],
  [-1, undefined, Colors.darkGray, Colors.darkGray],
  [undefined, undefined, Colors.darkGray, Colors.darkGray],
])('a score of %s belongs to its bands', (score, group, risk, trait) => {
  expect(riskGroup(levels, score)?.NAME).toBe(group);
  const unbegun = levels.map(({ start, ...level }) => level);
  expect(riskGroup(unbegun, score)?.NAME).toBe(group);
  expect(riskScoreColor(score)).toBe(risk);
  expect(scoreColor(score, 1)).toBe(trait);
});

it('a risk is locked as soon as one of its scores is', () => {
  const report = { id: 1, rsc_chart_data: { RISK_SCORE: 5, RISK_ESTIMATE: 1.3 } };
  expect(riskScore(report)).toBe(5);
  expect(riskScore({ ...report, rsc_risk_score: -1 })).toBe(-1);
  expect(estimateText({ ...report, rsc_risk_score: -1 })).toBe('?');
  expect(riskScore({ id: 1, rsc_chart_data: { RISK_SCORE: 72 } })).toBeUndefined();
});

it.each([
  [5, 65, 37.5, '37.5%'],
  [5, 63, 7.56, '7.56x'],
  [5, 63, 8.2, '8.20x'],
  [5, 63, 1.159, '1.15x'],
  // Per cent or a multiple: nobody knows
  [5, undefined, 0.92, '0.92'],
  [8, 35, 1.3, '1.3x'],
  [8, 35, undefined, '–'],
  [undefined, 65, 50, '–'],
])('a report of class %s and product %s tells an estimate of %s as %s', (type, product, estimate, text) => {
  const service = { type, score_mapper_id: product };
  expect(estimateText({ id: 1, service, rsc_chart_data: { RISK_ESTIMATE: estimate } })).toBe(text);
});

it('the average risk is that of the own sex', () => {
  const breast = { cancer_average_person_risk_female: 13.33, cancer_average_person_risk_male: 0.1 };
  expect([1, 2, 3, undefined].map((sex) => averageRisk(breast, sex))).toEqual([0.1, 13.33, undefined, undefined]);
  expect(averageRisk(breast, 1, 26)).toBe(13.33);
  expect(averageRisk({ ...breast, cancer_average_person_risk: 7 }, undefined)).toBe(7);
  expect(averageRisk({ score_mapper_id: 'PPC' }, 2)).toBe(0.02);
  const general = { cancer_average_person_risk: 13.33 };
  expect(averageRisk({ ...general, score_mapper_id: 'BREAST' }, 1)).toBeUndefined();
  expect(averageRisk({ ...general, score_mapper_id: 'COLORECTAL' }, 1)).toBe(13.33);
});

it('a result is named after its strongest variants, unless a stronger kind may be there', () => {
  expect(strongest({ pathogenic: 1 })).toBe('pathogenic');
  expect(strongest({ pathogenic: 0, harmful: 3, protective: 1 })).toBe('harmful');
  expect(strongest({ pathogenic: 0, harmful: 1, protective: 2 })).toBe('protective');
  expect(strongest({ pathogenic: -1, harmful: 3, protective: 1 })).toBeUndefined();
  expect(strongest({ pathogenic: 0, harmful: 0, protective: 0 })).toBeUndefined();
});

it('ages come from a birthday that can be one', () => {
  const now = new Date(2026, 11, 23);
  expect(['02/09/1984', '24/12/1984', '31/02/1984', '01/01/2030', undefined].map((dob) => ageOf(dob, now))).toEqual([
    42,
    41,
    undefined,
    undefined,
    undefined,
  ]);
});

it('takes only shapes for a sign', () => {
  const shapes = '<g fill="red"><path d="M0 0h4"/></g>';
  expect(signMarkup(shapes)).toBe(shapes);
  expect(signMarkup('<image href="https://x.example/a.png"/><style>a{}</style><circle r="2" href="//x"/>')).toBe(
    '<circle r="2"/>',
  );
  expect(signMarkup('<rect fill="url(https://x.example/a.svg#b)" width="3"/><script>alert(1)</script>')).toBe(
    '<rect width="3"/>',
  );
  expect(signMarkup(undefined)).toBe('');
});

it('fits texts to the person', () => {
  expect(fitPronouns('He can do it for him. It’s his: he’s Nietzsche’s friend.', 2)).toBe(
    'She can do it for her. It’s her: she’s Nietzsche’s friend.',
  );
  expect(fitPronouns('He can', 1) + fitPronouns('He can', 2, true)).toBe('He canHe can');
  expect(fitEthnicity('An Asian man’s risk. For Asian women, an Asian woman: Asian flush.')).toBe(
    'A man’s risk. For women, a woman: Asian flush.',
  );
  expect(fitEthnicity('An Asian person, an Asian adult and the average Asian. Asian Flush, an Asian flush')).toBe(
    'A person, an adult and the average person. Asian Flush, an Asian flush',
  );
  expect(fitEthnicity('An Asian man', 1)).toBe('An Asian man');
  expect(fitEthnicity('If you are Asian, your risk is that of Asian women.')).toBe(
    'If you are Asian, your risk is that of women.',
  );
  expect(fitEthnicity('Nếu bạn là người Châu Á: phụ nữ Châu Á')).toBe('Nếu bạn là người Châu Á: phụ nữ');
});

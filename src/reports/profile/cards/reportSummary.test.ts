import type { TestReport, Trait } from '../../../core/reports/records';
import { t } from '../../../foundation/texts/i18n';
import { Colors } from '../../../foundation/theme/Colors';
import { reportSummary } from './reportSummary';

const summaryOf = (report: Partial<TestReport>, turn = 0, isVietnamese = false) =>
  reportSummary({ id: 1, ...report }, turn, isVietnamese, { t });

const trait = (name: string, more: Trait): TestReport => ({
  id: 1,
  traits: [{ ...more, category: { name, ...more.category } }],
});

it('shows one variant count after another, and a locked one as such', () => {
  const report = {
    service: { type: 3 },
    rsc_protective_variants_count: 2,
    rsc_increased_risk_variants_count: 1,
    rsc_pathogenic_variants_count: 1,
    rsc_likely_pathogenic_variants_count: 0,
  };
  expect([0, 1, 2, 3].map((turn) => summaryOf(report, turn))).toEqual([
    { text: '2 protective variants', colour: Colors.greenApple },
    { text: '1 harmful variant', colour: Colors.riskColor },
    { text: '1 pathogenic variant', colour: Colors.pathogenicColor },
    { text: '2 protective variants', colour: Colors.greenApple },
  ]);
  expect(summaryOf({ ...report, rsc_likely_pathogenic_variants_count: -1 }, 2)).toEqual({
    text: '? pathogenic variants',
    colour: Colors.darkGray,
  });
});

it.each([
  ['Stomach cancer', true, false, 'Stomach cancer: Pathogenic variant found', Colors.pathogenicColor],
  ['Stomach cancer', false, true, 'Stomach cancer:\nNo pathogenic variant', Colors.greenApple],
  ['Cancer of the bowel', false, false, 'Cancer of the bowel:\nNo pathogenic variant', Colors.greenApple],
  // Nobody is told that nothing was found when nobody has looked
  ['Stomach cancer', undefined, false, 'Stomach cancer: ?', Colors.darkGray],
])('tells a finding: %s, %s', (name, has_mutation, isVietnamese, text, colour) => {
  const report = trait(name, { has_mutation, category: { trait_type: 3 } });
  expect(summaryOf(report, 0, isVietnamese)).toEqual({ text, colour });
});

it('tells of flushing what its report tells', () => {
  const report = trait('Flushing', { has_mutation: true, category: { trait_type: 4 } });
  expect(summaryOf(report)).toEqual({ text: 'Flushing: Harmful variant detected', colour: Colors.riskColor });
});

it.each([
  ['Fat', 'Top 10%', 3.9, 1, 'Fat: Top 10%', Colors.risk],
  ['Fat', 'Top 10%', 3.9, -1, 'Fat: Top 10%', Colors.good],
  ['Fat', 'Top 10%', 3.9, 0, 'Fat: Top 10%', Colors.medium1],
  ['Fat', 'Top 10%', 6, 1, 'Fat: Top 10%', Colors.good],
  ['Fat', 'Average', 5, 1, 'Fat', Colors.medium],
  ['Fat', 74, 5, 1, 'Fat', Colors.medium],
  ['Response to weight-loss diets!', 'Top 10%', 6, 1, 'Response to weight-loss diets!:\nTop 10%', Colors.good],
  ['Fat', 'Top 10%', null, 1, 'Fat: ?', Colors.darkGray],
])('tells a score: %s, %s, %s', (name, TITLE, DATA_POINT, higher_is_better, text, colour) => {
  const report = trait(name, { genetic_standing: { TITLE }, bell_curve_data: { DATA_POINT }, higher_is_better });
  expect(summaryOf(report)).toEqual({ text, colour });
});

it('has nothing to tell without traits', () => {
  expect(summaryOf({ traits: [] })).toBeUndefined();
});

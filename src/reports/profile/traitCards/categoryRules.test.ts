import type { GeneticCategory, Trait } from '../../../core/reports/records';
import { Colors } from '../../../foundation/theme/Colors';
import { categoryChart, categorySummary } from './categoryRules';

const trait = (score_mapper_id: string, result_score?: number, DIRECTION = 1): Trait => ({
  category: { score_mapper_id, name: score_mapper_id },
  result_score,
  bell_curve_data: { DIRECTION },
});

it('draws a blue bar for a good score and a red one for a bad one, and none for a score that nobody knows', () => {
  const traits = [trait('A', 5), trait('B', 4.9), trait('C', 5, -1), trait('D', 4.9, -1), trait('E'), trait('F', -1)];
  const chart = categoryChart({ id: 1, category_type: 1, traits });
  expect(chart?.bars.map(({ color }) => color)).toEqual(['#5086f2', '#FF5271', '#FF5271', '#5086f2']);
  expect(categoryChart({ id: 4, category_type: 2, traits })).toBeUndefined();
  // Whether a high one is good isn't known
  const undirected = { id: 1, category_type: 1, traits: [{ result_score: 7.2 }] };
  expect(categoryChart(undirected)?.bars.map(({ color }) => color)).toEqual([Colors.darkGray]);
});

it('shows three sides of a character', () => {
  const traits = [trait('Neuroticism', 4), trait('Risk', 4), trait('Extraversion', 6)];
  const chart = categoryChart({ id: 6, category_type: 1, traits });
  expect([chart?.is, chart?.bars.map(({ title }) => title)]).toEqual(['tracks', ['Neuroticism', 'Extraversion']]);
});

it.each<[GeneticCategory, unknown]>([
  [
    {
      category_type: 1,
      traits: [{ result_recommendations_count: 2 }, { result_recommendations_count: 1 }],
      locked_traits: [{}],
    },
    [['genetic_profiles.traits_discoveries', { traits: '2/3', discoveries: 3 }]],
  ],
  // One isn't counted
  [
    { category_type: 1, traits: [{ result_recommendations_count: 2 }, {}], locked_traits: [{}] },
    [['genetic_profiles.traits_known', { traits: '2/3' }]],
  ],
  // How many are locked isn't told
  [{ category_type: 1, traits: [{}] }, [['genetic_profiles.traits_known', { traits: '1' }]]],
  [
    { category_type: 1, traits: [], locked_traits: [{}] },
    [['genetic_profiles.traits_discoveries', { traits: '0/1', discoveries: 0 }]],
  ],
  // One of them stands for two cancers
  [
    {
      category_type: 3,
      traits: [trait('PPC'), trait('COLORECTAL')],
      locked_traits: [{ score_mapper_id: 'LUNG' }],
      no_of_elevated_risks: 1,
    },
    [
      ['genetic_profiles.cancers', { value: '3/4' }],
      ['genetic_profiles.with_elevated_risk', { value: 1 }],
    ],
  ],
  [
    { category_type: 3, traits: [trait('LUNG')], locked_traits: [{ score_mapper_id: 'PPC' }] },
    [['genetic_profiles.cancers', { value: '1/3' }]],
  ],
])('counts what is in the category %j', (category, lines) => {
  expect(categorySummary(category).lines).toEqual(lines);
});

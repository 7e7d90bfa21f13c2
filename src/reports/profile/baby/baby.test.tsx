/*
 * Checks which guideline a child's birthday selects, and that ScoreLine tells a score of 0 from no
 * score.
 */
import { render, screen } from '@testing-library/react-native';
import { guidelineFor } from './BabyNutritionGuideline';
import ScoreLine from './ScoreLine';

const ids = ['From_6_months_to_12_months', 'From_12_months_to_36_months', 'From_36_months_to_60_months'];
const nutrition_guidelines = ids.map((guideline_id) => ({ guideline_id }));
const born = (dob?: string) => ({
  id: 1,
  customer: { dob },
  test_sections: [{ detail_summaries: [{ nutrition_guidelines }] }],
});

// With 15 days added, 23 December 2026 becomes 7 January 2027, so a child born on 3 January 2026
// counts twelve full months. A birthday that can't be read selects nothing.
test.each([
  ['01/11/2026', undefined],
  ['01/03/2026', ids[0]],
  // Twelve months old within the next two weeks
  ['03/01/2026', ids[1]],
  ['15/06/2022', ids[2]],
  ['soon', undefined],
  [undefined, undefined],
])('for a child born %s the guideline is %s', (dob, id) => {
  expect(guidelineFor(born(dob) as never, new Date(2026, 11, 23))?.guideline_id).toBe(id);
});

test('a result without a score has a scale and no mark', () => {
  const item = { category: { name: 'Protein' }, higher_is_better: 1, score_text: 'average' };
  // The same item is drawn twice, differing in its data point alone.
  const { rerender } = render(<ScoreLine item={{ ...item, bell_curve_data: { DATA_POINT: 0 } }} />);
  screen.getByText('0/10');
  rerender(<ScoreLine item={item} />);
  expect(screen.queryByText(/\/10/)).toBeNull();
  screen.getByText('Higher');
});

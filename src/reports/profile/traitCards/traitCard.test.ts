import { riskLine, tintOf } from './traitCard';

it.each([
  [0, 'low_risk', '#ffeaef'],
  [3, 'slightly_lower_risk', '#ffeaef'],
  [4, 'normal', '#19bbec'],
  [6, 'slightly_higher_risk', '#e9f8e5'],
  [7, 'high_risk', '#e9f8e5'],
  [-1, undefined, '#ededed'],
  [undefined, undefined, '#ededed'],
])('a card tells a score of %s in its words and edge', (result_score, words, tint) => {
  const source = { trait: { id: 1, result_score, higher_is_better: 1 } };
  expect(riskLine(source)?.key).toBe(words && `genetic_profiles.${words}`);
  expect(tintOf(source).colour).toBe(tint);
  // Whether that is good isn't known
  expect(tintOf({ trait: { id: 1, result_score } }).colour).toBe('#ededed');
});

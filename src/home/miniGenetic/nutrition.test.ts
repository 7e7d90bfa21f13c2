import { getAllResultRecommendations, getTestSelectionAvailable } from './nutrition';

const nutrition = { id: 1, category_type: 1, traits: [{ id: 1 }] };

test.each([
  ['nothing', undefined, []],
  ['no categories', [{}], []],
  [
    'only tested categories of nutrition, in order',
    [
      { categories: [{ id: 2, category_type: 2, traits: [{ id: 1 }] }, nutrition] },
      {
        categories: [
          { id: 3, category_type: 1, traits: [] },
          { ...nutrition, id: 4 },
          { id: 5, category_type: 1 },
        ],
      },
    ],
    [1, 4],
  ],
])('%s', (_, groups, expected) => {
  expect(getTestSelectionAvailable(groups).map(({ id }) => id)).toEqual(expected);
});

test('a discovery without a short result is no highlight', () => {
  const trait = {
    id: 1,
    result_recommendations: [
      { id: 10 },
      { id: 11, condensed_result: '', star_result: '***' },
      { id: 12, condensed_result: 'Low' },
    ],
  };
  expect(getAllResultRecommendations([{ id: 2 }, trait])).toEqual([
    { id: 11, condensed_result: '', star_result: '***', trait },
    { id: 12, condensed_result: 'Low', trait },
  ]);
});

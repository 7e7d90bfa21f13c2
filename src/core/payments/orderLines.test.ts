import { orderLines } from './orderLines';

const nutrition = { id: 211, name: 'V-Nutri', display_name: 'Nutrition', images: [{ origin: 'nutrition.png' }] };
const heart = { id: 203, name: 'Heart', images: [] };

test('a test that was ordered twice is one line; unlocks and products of partners follow', () => {
  const request = {
    items: [
      { id: 1, test_category: heart, is_unlock: true },
      { id: 2, test_category: nutrition },
      { id: 3, test_category: nutrition },
    ],
    order: { buy_product: [{ product: { id: 9, name: 'Yoga mat', preview_images: [{ origin: 'mat.png' }] } }] },
  };
  expect(orderLines(request)).toEqual([
    { name: 'Nutrition', picture: 'nutrition.png', count: 2, isUnlock: false },
    { name: 'Heart', picture: undefined, count: 1, isUnlock: true },
    { name: 'Yoga mat', picture: 'mat.png', count: 1, isUnlock: false },
  ]);
  expect(orderLines({})).toEqual([]);
});

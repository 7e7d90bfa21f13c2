import { getPercentSavings } from './savings';

test.each([
  [56, 100, 44],
  [120, 100, 20],
  [71, 100, 29],
  [0.57, 1, 43],
  [2, 3, 33],
  [100, 100, 0],
  [50, 0, 0],
])('%d against %d: %d%%', (price, regular, expected) => {
  expect(getPercentSavings(price, regular)).toBe(expected);
});

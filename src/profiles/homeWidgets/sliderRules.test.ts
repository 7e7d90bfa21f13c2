/*
 * Pins down the slider's arithmetic: which step shows first, how large the five dots are, which of
 * them is dark and which picture a step gets.
 */
import { currentStep, dotsOf, stepPicture } from './sliderRules';

/**
 * The first `reached` steps are active, so steps(9, 7) has its last active one at index 6.
 */
const steps = (count: number, reached: number) =>
  Array.from({ length: count }, (_, index) => ({ active: index < reached }));

it.each([
  [9, 0, 0],
  [9, 1, 0],
  [9, 7, 6],
  // Eight done: the ninth is under way, when there is one
  [9, 8, 8],
  [8, 8, 7],
  [0, 0, 0],
])('of %i steps with %i reached, number %i shows first', (count, reached, current) => {
  expect(currentStep(steps(count, reached))).toBe(current);
});

// Pages count from 0. On page 8 the distances are 8, 6, 4, 2 and 0, which give 4, 5, 6, 6, 6.
it.each([
  [0, 0, [6, 5, 5, 4, 4]],
  [1, 1, [5, 6, 5, 5, 4]],
  [2, 2, [3, 5, 6, 5, 3]],
  [6, 2, [3, 5, 6, 5, 3]],
  [7, 3, [3, 5, 6, 5, 3]],
  [8, 4, [4, 5, 6, 6, 6]],
  [9, 4, [4, 4, 5, 5, 6]],
])('on page %i of nine, dot %i is dark', (shown, dark, sizes) => {
  const dots = dotsOf(shown, 9);
  expect(dots.map(({ size }) => size)).toEqual(sizes);
  expect(dots.findIndex(({ isActive }) => isActive)).toBe(dark);
});

it('draws a step for the person, as it is: reached or still ahead', () => {
  // Role 3 has no picture here, hence the undefined below.
  const images = [1, 2].flatMap((role) => [1, 2, 3].map((status) => ({ role, status, image: `${role}-${status}` })));
  expect(stepPicture({ images, active: true }, 2)).toBe('2-1');
  expect(stepPicture({ images, active: false }, 1)).toBe('1-2');
  expect(stepPicture({ images, active: true }, 3)).toBeUndefined();
});

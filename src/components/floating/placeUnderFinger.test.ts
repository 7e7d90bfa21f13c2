/*
 * Checks that a 75-wide square is centred on the finger and held within the bounds.
 */
import { placeUnderFinger } from './placeUnderFinger';

const bounds = { minX: 0, maxX: 375, minY: 44, maxY: 768 };
const size = { width: 75, height: 75 };

// At the bottom, 812 - 37.5 = 774.5 is cut to 768 - 2 × 75 = 618.
test.each([
  ['under the finger', { x: 200, y: 400 }, { x: 162.5, y: 362.5 }],
  ['at the top', { x: 200, y: 0 }, { x: 162.5, y: 44 }],
  ['above the bottom, with room for one more', { x: 200, y: 812 }, { x: 162.5, y: 618 }],
  ['at the right edge', { x: 374, y: 400 }, { x: 300, y: 362.5 }],
  ['at the left edge', { x: 1, y: 400 }, { x: 0, y: 362.5 }],
])('it stands %s', (_, finger, place) => {
  expect(placeUnderFinger(finger, size, bounds)).toEqual(place);
});

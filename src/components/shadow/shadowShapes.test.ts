/*
 * Pins down the arithmetic behind the shadows with worked numbers: the tones derived from a base
 * colour, the reading of hex colours, and the place and size of the parts a shadow is made of. The
 * functions are pure, so each case is just input and expected result.
 */
import { hexToRgb, shapesOf, tonesOf } from './shadowShapes';

// The dark and the light grey reach the limits: 20 off a lightness of about 10 stops at 0, which
// is black, and 5 on top of 98 stops at 100, which is white.
test.each([
  ['#444444', '#525252', '#383838', '#121212'],
  ['#2b73b3', '#3187c9', '#2767a0', '#184063'],
  ['#1a1a1a', '#262626', '#0d0d0d', '#000000'],
  ['#fafafa', '#ffffff', '#ededed', '#c7c7c7'],
  // Hardly off pure red: its hue must not run past the full circle
  ['#ff0001', '#ff1a1a', '#e60000', '#990000'],
])('%s turns into light %s, mid %s and dark %s', (color, light, mid, dark) => {
  expect(tonesOf(color)).toEqual({ light, mid, dark });
});

// Short digits are doubled, so "a" counts as "aa", 170. Other notations and wrong lengths give
// undefined.
test.each([
  ['#abc', { r: 170, g: 187, b: 204 }],
  ['2B73b3', { r: 43, g: 115, b: 179 }],
  ['rgb(1,2,3)', undefined],
  ['#12', undefined],
])('%s is read as %j', (text, rgb) => {
  expect(hexToRgb(text)).toEqual(rgb);
});

// Half the blur comes off the radius, 10 - 5 = 5 inside, and the full blur adds up to 15 outside.
// The drawing is 90 + 2 * 10 = 110 wide and starts at (100 - 110) / 2 + 3 = -2. The top strip runs
// from 15 to 95, where the right corner begins.
test('a shadow fades out half inside and half outside of its box, and its parts meet', () => {
  const shapes = shapesOf({ width: 100, height: 60, borderRadius: 10, blur: 10, offsetX: 3, offsetY: -4 });
  expect(shapes).toMatchObject({ left: -2, top: -9, width: 110, height: 70, fadeStart: 5 / 15 });
  expect(shapes?.solid).toEqual({ x: 10, y: 10, rx: 5, width: 90, height: 50 });
  expect(shapes?.corners.leftTop).toBe('M0 15A15 15 0 0 1 15 0v10A5 5 0 0 0 10 15Z');
  expect(shapes?.edges.top).toEqual({ x: 15, y: 0, width: 80, height: 10 });
  expect(shapes?.edges.right).toEqual({ x: 100, y: 15, width: 10, height: 40 });
});

// The last two columns are the inner and outer radius of the corners. In the third case 99 is cut
// to 10, half of 20; less half the blur that makes 8, and with the whole blur 12.
test.each([
  ['square corners are quarter discs as wide as the blur', { width: 40, height: 40, blur: 6 }, 0, 6],
  ['corners smaller than the fading leave no gap', { width: 40, height: 40, borderRadius: 2, blur: 10 }, 0, 10],
  ['a radius counts up to half the smaller side', { width: 80, height: 20, borderRadius: 99, blur: 4 }, 8, 12],
  ['without blur there is no fading', { width: 40, height: 40, blur: 0 }, 0, 0],
])('%s', (_, box, inner, outer) => {
  const shapes = shapesOf(box);
  expect(shapes?.solid.rx).toBe(inner);
  expect(shapes?.edges.top.x).toBe(outer);
  // Without a radius the share is 0 and not the result of 0 / 0.
  expect(shapes?.fadeStart).toBe(outer && inner / outer);
});

test('nothing is drawn for a box that has not been measured, nor negative parts for one that is small', () => {
  expect(shapesOf({ width: 0, height: 50 })).toBeUndefined();
  // A blur of 10 on a width of 4 would leave -6 for the middle; the width stops at 0 instead.
  const { solid, edges } = shapesOf({ width: 4, height: 50, blur: 10 }) ?? {};
  expect([solid?.width, edges?.top.width]).toEqual([0, 0]);
});

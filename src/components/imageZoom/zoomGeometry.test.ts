/*
 * Checks the placement arithmetic with one wide picture in one tall container, so that width and
 * height meet their limits at different zooms.
 */
import { fitted, panned, zoomed } from './zoomGeometry';

/**
 * The fitting zoom is 300 / 600 = 0.5. The picture is then 300 by 200, which leaves (500 - 200) /
 * 2 = 150 above it.
 */
const frame = { container: { width: 300, height: 500 }, picture: { width: 600, height: 400 } };
const first = fitted(frame);

test('a picture is fitted to the width and stands in the middle, where nothing moves it', () => {
  expect(first).toEqual({ zoom: 0.5, left: 0, top: 150 });
  expect(panned(frame, first, { x: 80, y: -90 })).toEqual(first);
  expect(zoomed(frame, first, 0.4)).toEqual(first);
});

test('it grows about its middle, and every edge can be reached', () => {
  // Drawn at 900 by 600, the picture overhangs by 600 and 100, so the offsets run from -600 to 0
  // and from -100 to 0.
  const large = zoomed(frame, first, 3);
  expect(large).toEqual({ zoom: 1.5, left: -300, top: -50 });
  expect(panned(frame, large, { x: -999, y: -999 })).toEqual({ zoom: 1.5, left: -600, top: -100 });
  expect(panned(frame, large, { x: 999, y: 999 })).toEqual({ zoom: 1.5, left: 0, top: 0 });
  expect(zoomed(frame, large, 0.1)).toEqual(first);
});

test('it grows to eight times its first size', () => {
  // 0.5 * 99 would be 49.5; the limit is 0.5 * 8 = 4.
  expect(zoomed(frame, first, 99).zoom).toBe(4);
});

test('while it is lower than its container it stays in the middle of the height', () => {
  // At 600 by 400 the width overhangs while the height still fits, so only the left offset is
  // negative.
  expect(zoomed(frame, first, 2)).toEqual({ zoom: 1, left: -150, top: 50 });
});

/*
 * Pins the stretched sizes for three windows and the bar measures for several kinds of phone. The
 * scaling ratios are fixed when `sizes` loads, so that module is loaded afresh for each window,
 * while `barsOf` takes its phone as an argument.
 */
import { barsOf } from './Dimens';
import type { Phone } from './phone';

const phoneOf = (width: number, height: number): Phone => ({
  os: 'android',
  insets: { top: 0, bottom: 0 },
  width,
  height,
});

// At 360 x 640, 14 becomes 14 * 640 / 812 = 11.034 by height and 14 * 360 / 375 = 13.44 by width;
// the moderate size lies halfway between 14 and 11.034.
test.each([
  [375, 812, { scale: 14, verticleSale: 14, moderateScale: 14 }],
  [360, 640, { scale: 11.034, verticleSale: 13.44, moderateScale: 12.517 }],
  [414, 896, { scale: 15.448, verticleSale: 15.456, moderateScale: 14.724 }],
])('sizes stretch to a window of %i x %i', (width, height, expected) => {
  jest.isolateModules(() => {
    // Must come before the `require`, or `sizes` would take its ratios from the real phone.
    jest.doMock('./phone', () => ({ phone: phoneOf(width, height) }));
    const sizes = require('./sizes');
    for (const [name, size] of Object.entries(expected)) expect(sizes[name](14)).toBeCloseTo(size, 3);
  });
});

// In the Android rows each bar is 56 plus its padding: 56 + 24 = 80 at the top and 56 + 48 = 104
// at the bottom.
test.each([
  ['an iPhone with a dynamic island', { os: 'ios', width: 393, height: 852 }, [96, 44, 90, 44, 28]],
  ['an iPhone with a notch', { os: 'ios', width: 390, height: 844 }, [86, 34, 90, 34, 28]],
  ['an iPhone with a home button', { os: 'ios', width: 375, height: 667 }, [72, 20, 52, 0, 25]],
  ['Android with three buttons', { insets: { top: 24, bottom: 48 } }, [80, 24, 104, 48, 25]],
  ['Android with gestures and a camera in the glass', { insets: { top: 39, bottom: 16 } }, [95, 39, 72, 16, 25]],
  ['a browser', { os: 'web' }, [56, 0, 56, 0, 25]],
])('the bars of %s', (_, phone, expected) => {
  const bars = barsOf({ ...phoneOf(375, 812), ...phone });
  expect([
    bars.navBarHeight,
    bars.navBarPaddingTop,
    bars.tabBarHeight,
    bars.tabBarPaddingBottom,
    bars.tabBarIconSize,
  ]).toEqual(expected);
});

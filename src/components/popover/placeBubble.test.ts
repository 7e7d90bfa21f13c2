/*
 * Checks the pure arithmetic of `placeBubble`. Each case changes a few values of `usual` and names
 * only the results that matter to it, which `toMatchObject` allows.
 */
import { placeBubble } from './placeBubble';

const window = { width: 375, height: 812 };
const button = { x: 150, y: 400, width: 20, height: 20 };
const bubble = { width: 200, height: 100 };
const usual = { button, bubble, window, insets: { top: 44, bottom: 34 }, gap: 10, isAbove: true };

// In the usual case the button's middle is 160, so `left` is 160 - 100 = 60 and `top` is 400 - 100
// - 10 = 290. At `y` 640 the bubble moves up because 640 + 100 + 80 exceeds 812.
test.each([
  ['above, its tip at the middle of the button', {}, { left: 60, tip: 100, top: 290, isAbove: true }],
  ['below when wanted', { isAbove: false }, { top: 430, isAbove: false }],
  ['below a button near the top', { button: { ...button, y: 50 } }, { top: 80, isAbove: false }],
  ['above a button near the end', { isAbove: false, button: { ...button, y: 640 } }, { top: 530, isAbove: true }],
  ['up to the right edge', { button: { ...button, x: 350 } }, { left: 175, tip: 185 }],
  ['from the left edge', { button: { ...button, x: 5 } }, { left: 0, tip: 15 }],
  ['where it fits at all', { button: { ...button, y: 350 }, bubble: { width: 200, height: 400 } }, { top: 380 }],
  [
    'from the top, scrolling, when it fits nowhere',
    { bubble: { width: 200, height: 900 } },
    { top: 44, maxHeight: 734 },
  ],
])('%s', (_, situation, expected) => {
  expect(placeBubble({ ...usual, ...situation })).toMatchObject(expected);
});

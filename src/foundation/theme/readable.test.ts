/*
 * Checks which text colours `readable` darkens and which it hands back unchanged. The expected
 * shades are exact, so another threshold or step in its search can change them.
 */
import { Colors } from './Colors';
import { readable } from './readable';

// An undefined ground means white. In the last row white takes the disc's hue, and the search
// stops at 0.4 of it: 167, 194, 248 become 67, 78, 99.
test.each([
  ['yellow on white', Colors.medium3, undefined, '#877305'],
  ['orange on white', Colors.riskColor, undefined, '#a56526'],
  ['green on its pale shade', Colors.greenApple, '#e1f2dd', '#417637'],
  ['grey on white', Colors.gray66, undefined, '#767676'],
  ['white on a pale blue disc', Colors.white, '#a7c2f8', '#434e63'],
])('%s is written in a darker shade', (_, colour, ground, expected) => {
  expect(readable(colour, ground)).toBe(expected);
});

test.each([
  ['a button’s white', Colors.white, Colors.lightBlue],
  ['red on white', Colors.risk, undefined],
  ['white on black, which nothing darker could replace', Colors.white, Colors.black],
  ['a colour that is no hex code', 'rgba(0, 0, 0, 0.1)', undefined],
])('%s stays', (_, colour, ground) => {
  expect(readable(colour, ground)).toBe(colour);
});

import type { TextStyle } from 'react-native';
import { accentRoom } from './accentRoom';
import { Fonts } from './fontStyles';

jest.mock('./phone', () => ({ phone: { os: 'android', insets: { top: 0, bottom: 0 }, width: 375, height: 812 } }));

test.each<[TextStyle, TextStyle, number]>([
  [Fonts.text16, {}, 0],
  [Fonts.text10Bold, {}, 0],
  [Fonts.text40, { marginVertical: 12 }, 12],
  [Fonts.text14Semi, { margin: 8, padding: 1 }, 9],
])('the accents of %j with %j lie inside its box, and nothing around it moves', (font, own, distance) => {
  const {
    paddingTop = 0,
    marginTop = 0,
    paddingBottom,
    marginBottom,
  } = accentRoom([font, own]) as Record<string, number>;
  const { fontSize = 0, lineHeight = 0 } = font;
  const ascent = fontSize + (lineHeight - 1.265 * fontSize) / 2;
  expect(ascent + paddingTop).toBeCloseTo(1.22 * fontSize);
  expect(paddingTop + marginTop).toBeCloseTo(distance);
  if (paddingBottom) expect(paddingBottom + Number(marginBottom)).toBeCloseTo(distance);
});

test.each([
  ['a text with air', { fontSize: 14, lineHeight: 24 }],
  ['a text with its own padding', { fontSize: 16, lineHeight: 22, paddingVertical: 4 }],
  ['a badge', { fontSize: 10, lineHeight: 14, backgroundColor: 'red' }],
  ['a line of the usual height', { fontSize: 16 }],
])('%s stays as it is', (_, style) => {
  expect({ ...accentRoom(style) }).toEqual({});
});

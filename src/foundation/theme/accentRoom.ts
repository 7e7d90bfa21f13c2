import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { phone } from './phone';

/**
 * How far the highest and the lowest letters reach from the line that they stand on ("Ẳ", "ậ"), and what the face
 * promises, in shares of the letters' size.
 */
const HIGHEST = 1.22;
const LOWEST = 0.25;
const ASCENT = 1;
const DESCENT = 0.265;

type Side = 'Top' | 'Bottom';

function sideOf(style: TextStyle, property: 'margin' | 'padding', side: Side): number | undefined {
  const value = style[`${property}${side}`] ?? style[`${property}Vertical`] ?? style[property] ?? 0;
  return typeof value === 'number' ? value : undefined;
}

/** Moves an edge outwards without moving anything else. */
function widened(style: TextStyle, side: Side, room: number): TextStyle | undefined {
  const padding = sideOf(style, 'padding', side);
  const margin = sideOf(style, 'margin', side);
  if (padding === undefined || margin === undefined || padding >= room) return undefined;
  return { [`padding${side}`]: room, [`margin${side}`]: margin - (room - padding) };
}

/**
 * Phones cut off whatever reaches out of a text's box, as the accents of Vietnamese capitals do in tight lines. The
 * box grows by what they need and overlaps its surroundings by as much. Browsers draw beyond the box.
 */
export function accentRoom(style: StyleProp<TextStyle>): TextStyle | undefined {
  const text = StyleSheet.flatten(style);
  const { fontSize = 0, backgroundColor, borderWidth, height } = text;
  // Android gives lines without a height the room by itself
  const lineHeight = text.lineHeight ?? (phone.os === 'ios' ? fontSize * (ASCENT + DESCENT) : undefined);
  // A box that can be seen, or whose height is given, has to stay as it is
  if (!lineHeight || backgroundColor || borderWidth || height !== undefined) return undefined;

  const half = (lineHeight - fontSize * (ASCENT + DESCENT)) / 2;
  return {
    ...widened(text, 'Top', (HIGHEST - ASCENT) * fontSize - half),
    ...widened(text, 'Bottom', (LOWEST - DESCENT) * fontSize - half),
  };
}

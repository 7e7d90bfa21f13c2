import type { TextStyle } from 'react-native';
import { Fonts } from '../../foundation/theme/Fonts';

/** From thin to bold: the upright face and the slanted one beside it. Thin and bold have none of their own. */
const FACES: readonly (readonly [upright: string, slanted: string])[] = [
  [Fonts.THIN_FONT, Fonts.LIGHT_ITALIC_FONT],
  [Fonts.LIGHT_FONT, Fonts.LIGHT_ITALIC_FONT],
  [Fonts.REGULAR_FONT, Fonts.ITALIC_FONT],
  [Fonts.SEMI_BOLD_FONT, Fonts.SEMI_BOLD_FONT_ITALIC],
  [Fonts.BOLD_FONT, Fonts.SEMI_BOLD_FONT_ITALIC],
];
const REGULAR = 2;
const BOLD = 4;

function weightIndex(weight: TextStyle['fontWeight']): number | undefined {
  if (weight === 'bold') return BOLD;
  if (weight === 'normal') return REGULAR;
  const number = Number(weight);
  if (!(number > 0)) return undefined;
  if (number >= 600) return BOLD;
  if (number >= 500) return BOLD - 1;
  if (number >= 400) return REGULAR;
  return number >= 300 ? 1 : 0;
}

/**
 * The face for a weight and a slant within the given one. Both must be said by the face's name: Android
 * leaves the client's family for any that asks for them beside it.
 */
export function faceOf(family: string | undefined, { fontWeight, fontStyle }: TextStyle): string | undefined {
  const current = FACES.findIndex((faces) => faces.includes(family ?? Fonts.REGULAR_FONT));
  const faces = FACES[weightIndex(fontWeight) ?? current];
  if (current < 0 || !faces) return family;
  const isSlanted = fontStyle ? fontStyle === 'italic' : FACES[current]?.[1] === family;
  return faces[isSlanted ? 1 : 0];
}

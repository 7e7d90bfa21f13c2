import type { Face } from '../../platform/fonts/types';

/** The faces of the client's one family. A face is chosen by its name alone, never by a weight on top of it. */
export const Fonts = {
  BOLD_FONT: 'TessaronSans-Bold',
  LIGHT_FONT: 'TessaronSans-Light',
  LIGHT_ITALIC_FONT: 'TessaronSans-LightItalic',
  REGULAR_FONT: 'TessaronSans',
  THIN_FONT: 'TessaronSans-Thin',
  SEMI_BOLD_FONT: 'TessaronSans-Medium',
  ITALIC_FONT: 'TessaronSans-Italic',
  SEMI_BOLD_FONT_ITALIC: 'TessaronSans-MediumItalic',
} as const satisfies Record<string, Face>;

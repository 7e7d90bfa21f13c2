/*
 * Holds the looks of rich text and joins them with a page's wishes into one Looks object. While
 * markup is laid out, enter applies the look of the tag in usual, then the one in tags, then those
 * of the classes, and last the style attribute, so each later source overrides the earlier ones.
 * Weights and slants given here end up as the name of a face, through inherit.
 */
import type { TextStyle } from 'react-native';
import { Colors } from '../../foundation/theme/Colors';
import { Fonts } from '../../foundation/theme/Fonts';
import { GlobalStyles } from '../../foundation/theme/GlobalStyles';
import { readable } from '../../foundation/theme/readable';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import type { MarkupStyles } from './HtmlParagraphProps';
import { inherit, type Looks } from './surroundings';

const bold = { fontWeight: 'bold' } as const;
const italic = { fontStyle: 'italic' } as const;
const underlined = { textDecorationLine: 'underline' } as const;
const struck = { textDecorationLine: 'line-through' } as const;
/**
 * A radius of half the width makes a circle, and flexShrink 0 keeps it one when the text beside it
 * needs room.
 */
const round = {
  width: 6,
  height: 6,
  borderRadius: 3,
  backgroundColor: '#242424',
  marginRight: 10,
  flexShrink: 0,
} as const;
const row = { flexDirection: 'row', paddingRight: percentOfWidth(4) } as const;
/**
 * Size and line height are scaled together, so their proportion stays.
 */
const sized = (size: number, lineHeight: number) => ({ fontSize: scale(size), lineHeight: scale(lineHeight) });

/** How browsers tell tags apart, in the client's measures. */
const usual: MarkupStyles = {
  b: bold,
  strong: bold,
  i: italic,
  em: italic,
  cite: italic,
  u: underlined,
  ins: underlined,
  s: struck,
  del: struck,
  strike: struck,
  a: { color: Colors.lightBlue },
  small: { fontSize: scale(13) },
  big: sized(20, 30),
  mark: { backgroundColor: Colors.riskPaleColor },
  h1: { ...sized(24, 32), ...bold },
  h2: { ...sized(22, 30), ...bold },
  h3: { ...sized(20, 27), fontWeight: '500' },
  h4: { ...sized(18, 25), fontWeight: '500' },
  h5: { fontWeight: '500' },
  h6: { fontWeight: '500' },
  dt: { fontWeight: '500' },
  dd: { paddingLeft: 16 },
  th: { fontWeight: '500', backgroundColor: Colors.whiteSmokeF8 },
  center: { textAlign: 'center' },
  blockquote: { paddingLeft: 14, borderLeftWidth: 3, borderColor: Colors.whisperGrey, color: Colors.davyGrey },
  figcaption: { ...sized(13, 19), color: Colors.darkGray, textAlign: 'center', paddingTop: 6 },
  caption: { ...sized(13, 19), color: Colors.darkGray },
  hr: { height: 1, marginVertical: 16, backgroundColor: Colors.whisperGrey },
};

/**
 * The paddingTop of h2 and h3 adds to their sizes in usual. Being space of their own, it stands in
 * for the gap between paragraphs.
 */
const tags: MarkupStyles = {
  h2: { paddingTop: 20 },
  h3: { paddingTop: 20 },
  // Fixed elements of our own, which no attribute changes
  diot: { ...round, marginTop: scale(8) },
  margin: { marginTop: 32 },
  margin8: { marginTop: 8 },
};

/**
 * The names row and row-view are also known to boxesOf, which lays their children side by side;
 * renaming them here alone would part the two. The width of text-i makes it a column of its own
 * within such a row.
 */
const classes: MarkupStyles = {
  'row-view': { ...row, marginTop: 13 },
  row,
  'text-i': { width: percentOfWidth(81) },
  bold: { ...sized(12, 16), fontFamily: Fonts.SEMI_BOLD_FONT, color: readable(Colors.eucalyptus) },
  text12: { ...sized(12, 16), fontFamily: Fonts.REGULAR_FONT, color: Colors.textBlack },
  text14: { fontSize: scale(13), fontFamily: Fonts.ITALIC_FONT, color: Colors.textBlack },
  sup: { fontSize: scale(9), fontFamily: Fonts.REGULAR_FONT, color: Colors.textBlack },
  text20Semi: { ...sized(20, 26), fontFamily: Fonts.SEMI_BOLD_FONT },
  underline: underlined,
  boldTitle: GlobalStyles.text18Bold,
};

interface Wishes {
  FontStyle: TextStyle;
  newFont: boolean;
  justifyAlign: boolean;
  /**
   * An entry replaces the whole entry of that name in tags: an h2 with only a colour loses its
   * paddingTop of 20. The looks in usual still apply beneath.
   */
  tagsStyles?: MarkupStyles;
  /**
   * These come last and can replace semiBold and boldFont as well.
   */
  classesStyles?: MarkupStyles;
}

/** What a page wishes, laid over the looks that all rich text has. */
export function looksOf({ FontStyle, newFont, justifyAlign, tagsStyles, classesStyles }: Wishes): Looks {
  // With newFont the base ignores FontStyle, though semiBold and boldFont still take it. The line
  // height of the base also places the dot of a list: 22 gives (22 - 6) / 2 = 8 above it, the
  // middle of the first line.
  const base = newFont ? GlobalStyles.fontPhenotype : inherit(GlobalStyles.baseFontStyle, FontStyle);
  return {
    base: justifyAlign ? { ...base, textAlign: 'justify' } : base,
    usual,
    tags: { ...tags, ...tagsStyles },
    classes: {
      ...classes,
      semiBold: { ...GlobalStyles.semiFontStyle, ...FontStyle },
      boldFont: { ...GlobalStyles.boldFont, ...FontStyle },
      ...classesStyles,
    },
    dot: { ...round, marginTop: ((base.lineHeight ?? 0) - 6) / 2 },
    lineColor: Colors.whisperGrey,
    width: percentOfWidth(90),
  };
}

/*
 * Builds the shared text styles: sizes with or without a line height and a face, then separate
 * entries for colour, alignment and decoration that can be combined with them in a style array.
 * The fragments and helpers below are merged into the entries while the module loads, so the sizes
 * and the `readable` colours are worked out once, from the window measured at start. `lazyTable`
 * puts off only the registering of a style until it is first read. Colours that pass through
 * `readable` are judged against its default white ground, so their contrast isn't assured on a
 * coloured one.
 */
import { themeColors as Colors } from './Colors';
import { Fonts as Faces } from './Fonts';
import { lazyTable } from './lazyStyles';
import { readable } from './readable';
import { scale, verticleSale } from './sizes';

/**
 * The face fragments set nothing but `fontFamily`, so they can be spread after any size without
 * undoing its numbers. `textSemi` uses this fragment by itself, to change the face and leave the
 * size alone.
 */
const semi = { fontFamily: Faces.SEMI_BOLD_FONT } as const;
const bold = { fontFamily: Faces.BOLD_FONT } as const;
const light = { fontFamily: Faces.LIGHT_FONT } as const;
const thin = { fontFamily: Faces.THIN_FONT } as const;
/**
 * An explicit zero, not a missing value: it overrides a top padding set earlier in a style array.
 * `[paddingTop2, text14]` ends with 0, while `[paddingTop2, text12]` keeps its scaled 2, because
 * `text12` leaves the property out.
 */
const flush = { paddingTop: 0 } as const;

/**
 * Leaves the line height open, for the `lineHeight…` entries to fill in. A line height that came
 * earlier in the array therefore survives: `[text12, text18]` draws size 18 with the line height
 * of 20 from `text12`, both scaled.
 */
const size = (fontSize: number) => ({ fontSize: scale(fontSize) });
/**
 * One ratio for both numbers keeps their proportion. In a window 640 high, `sized(14, 22)` gives
 * about 11.03 and 17.34.
 */
const sized = (fontSize: number, lineHeight: number) => ({
  fontSize: scale(fontSize),
  lineHeight: scale(lineHeight),
});
/**
 * The counterpart for the entries ending in `v`, which follow the window's width. At 360 x 640,
 * `sizedByWidth(14, 22)` gives 13.44 and 21.12, clearly larger than `sized` does, so the two can't
 * be swapped without changing the look.
 */
const sizedByWidth = (fontSize: number, lineHeight: number) => ({
  fontSize: verticleSale(fontSize),
  lineHeight: verticleSale(lineHeight),
});

/** Text styles. Those that name no face are drawn in the regular one. */
export const Fonts = lazyTable({
  text8: { ...sized(8, 11), ...flush },
  text8Semi: { ...sized(8, 10), ...flush, ...semi },
  text10: sized(10, 14),
  text10Semi: { ...sized(10, 14), ...flush, ...semi },
  text10Bold: { ...sized(10, 10), ...flush, ...bold },
  text10v: sizedByWidth(10, 12),
  text12: sized(12, 20),
  text12Semi: { ...sized(12, 20), ...semi },
  text12Bold: { ...sized(12, 20), ...bold },
  text12Light: { ...sized(12, 20), ...light },
  text14: { ...sized(14, 22), ...flush },
  text14Semi: { ...sized(14, 20), ...semi },
  text14Bold: { ...size(14), ...bold },
  text14v: { ...sizedByWidth(14, 22), ...flush },
  text14vSemi: { ...sizedByWidth(14, 22), ...flush, ...semi },
  text16: { ...sized(16, 22), ...flush },
  text16Semi: { ...sized(16, 22), ...flush, ...semi },
  text16Bold: { ...sized(16, 22), ...flush, ...bold },
  text16Thin: { ...sized(16, 20), ...flush, ...thin },
  text16Light: { ...sized(16, 20), ...flush, ...light },
  text18: size(18),
  text18Semi: { ...sized(18, 27), ...flush, ...semi },
  text18Bold: { ...size(18), ...bold },
  text18Boldv: { fontSize: verticleSale(18), ...bold },
  text20: size(20),
  text20Semi: { ...sized(20, 27), ...semi },
  text20Bold: { ...size(20), ...bold },
  text22: size(22),
  text22Semi: { ...size(22), ...semi },
  text22Bold: { ...sized(22, 30), ...bold },
  text24: sized(24, 36),
  text24Semi: { ...sized(24, 36), ...semi },
  text24Bold: { ...sized(24, 36), ...bold },
  text28Semi: { ...sized(28, 36), ...semi },
  text28Bold: { ...sized(28, 36), ...bold },
  text30Semi: { ...sized(30, 42), ...semi },
  text30Bold: { ...sized(30, 42), ...bold },
  text36: size(36),
  text36Semi: { ...sized(36, 43), paddingTop: scale(3), ...semi },
  text40: sized(40, 40),
  text40Semi: { ...sized(40, 40), ...semi },

  textSemi: semi,
  textItalic: { fontFamily: Faces.ITALIC_FONT },
  baseFont: { fontFamily: Faces.REGULAR_FONT, color: Colors.textBlack },

  lineHeight10: { lineHeight: scale(10) },
  lineHeight12: { lineHeight: scale(12) },
  lineHeight14: { lineHeight: scale(14) },
  lineHeight16: { lineHeight: scale(16) },
  lineHeight22: { lineHeight: scale(22) },
  lineHeight26: { lineHeight: scale(26) },
  lineHeight36: { lineHeight: scale(36) },

  textWhite: { color: Colors.white },
  textDardGray: { color: Colors.darkGray },
  textGray66: { color: readable(Colors.gray66) },
  textGray44: { color: Colors.gray44 },
  textGray20: { color: Colors.gray20 },
  textgreenApple: { color: readable(Colors.greenApple) },
  textJapaneseLaurel: { color: Colors.japaneseLaurel },
  textLustyColor: { color: Colors.lustyColor },
  textGray60: { color: Colors.gray60 },
  textBlue: { color: Colors.lightBlue },
  textlightBlue: { color: Colors.lightBlue },
  textNobelGrey: { color: readable(Colors.nobelGrey) },
  textRiskColor: { color: readable(Colors.riskColor) },
  textDavyGrey: { color: Colors.davyGrey },
  textDisable: { color: readable(Colors.disable) },
  textmoderateOrange: { color: readable(Colors.moderateOrange) },
  textVenetianRed: { color: Colors.pathogenicColor },
  textRockBlue: { color: readable(Colors.rockBlue) },
  textRhino: { color: Colors.rhino },
  textRhino1: { color: Colors.rhino1 },
  textRisk: { color: Colors.risk },
  textFantasyRomance: { color: Colors.fantasyRomance },
  textDimGray: { color: Colors.dimGray },
  textNoMutation: { color: readable(Colors.noMutation) },
  textsohiRed: { color: Colors.sohiRed },
  textCeruleanBlue: { color: Colors.ceruleanBlue },

  textCenter: { textAlign: 'center' },
  textRight: { textAlign: 'right' },
  textLeft: { textAlign: 'left' },
  textDecorationLine: { textDecorationLine: 'line-through' },
  textUnderline: { textDecorationLine: 'underline' },
  txtErr: { color: Colors.red, marginVertical: scale(5), ...sized(12, 14) },
  paddingTop2: { paddingTop: scale(2) },
  textCapitalize: { textTransform: 'capitalize' },
  // Screens rely on the first letter alone being raised
  textUppercase: { textTransform: 'capitalize' },
});

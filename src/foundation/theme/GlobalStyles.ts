/*
 * Builds the table of style presets for shadows, text, layout and buttons from the theme's
 * colours, faces and measures, and hands it to `lazyTable`. The table is an ordinary object
 * literal, so every `scale`, `percentOfWidth` and `percentOfHeight` in it runs when this module
 * loads, and the results stay as they were then. The shadow presets state each shadow twice: React
 * Native reads the `shadow` properties on iOS and `elevation` on Android, so a change to one needs
 * its match in the other. Four fragments below are spread into many presets and keep them alike.
 */
import { Colors } from './Colors';
import { Dimens } from './Dimens';
import { Fonts } from './Fonts';
import { lazyTable } from './lazyStyles';
import { readable } from './readable';
import { percentOfHeight, percentOfWidth, scale } from './sizes';

/**
 * Emphasis is given by the name of the face alone. Adding a `fontWeight` here would ask the system
 * to look for, or imitate, another weight on top of a face that already has one. Presets without
 * this fragment, `text12` for example, set no face at all and leave that to the styles beside
 * them.
 */
const semi = { fontFamily: Fonts.SEMI_BOLD_FONT } as const;
/**
 * Also stands in the table itself as `boldFont`, so whatever is added here reaches that preset and
 * every `Bold` size together.
 */
const bold = { fontFamily: Fonts.BOLD_FONT } as const;
/**
 * Needed wherever children lie side by side, because React Native stacks them in a column by
 * default. `as const` keeps the type at the literal `'row'`; widened to `string`, it would not be
 * accepted as a direction.
 */
const row = { flexDirection: 'row' } as const;
/**
 * Centres on both axes. It is spread at the start of an entry, so that properties written after it
 * win. `flat` and `viewNoConnect` take `row` with `alignItems` alone instead: their children are
 * centred vertically but still begin at the left edge.
 */
const centred = { justifyContent: 'center', alignItems: 'center' } as const;

/** Presets that screens lay beside their own styles. */
export const GlobalStyles = lazyTable({
  shadow: {
    shadowColor: Colors.black,
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.1,
    shadowRadius: 2,
    elevation: 2,
  },
  shadowNavBar: {
    shadowColor: Colors.black,
    shadowOffset: { width: 0, height: 4 },
    shadowOpacity: 0.25,
    shadowRadius: 4,
    elevation: 4,
  },
  shadowAround: {
    shadowColor: Colors.black,
    shadowOffset: { width: 0, height: 0 },
    shadowOpacity: 0.25,
    shadowRadius: 4,
    elevation: 4,
  },
  shadowMessage: {
    shadowColor: Colors.black,
    shadowOffset: { width: 1, height: 3 },
    shadowOpacity: 0.1,
    shadowRadius: 3,
    elevation: 3,
  },
  shadowLeft: {
    shadowColor: '#000',
    shadowOffset: { width: 1, height: 2 },
    shadowOpacity: 0.3,
    shadowRadius: 3.84,
    elevation: 5,
  },
  shadowInput: {
    shadowColor: 'rgba(0, 0, 0, 0.16)',
    shadowOffset: { width: 3, height: 1 },
    shadowOpacity: 0.3,
    shadowRadius: 3.84,
    elevation: 5,
  },
  shadowButton: {
    shadowColor: '#000',
    shadowOffset: { width: 2, height: 4 },
    shadowOpacity: 0.2,
    shadowRadius: 5.83,
    elevation: 5,
  },
  noShadow: { shadowOffset: { width: 0, height: 0 }, shadowOpacity: 0, shadowRadius: 0, elevation: 0 },

  text12: { fontSize: scale(12) },
  text12Semi: { fontSize: scale(12), ...semi },
  text12Bold: { fontSize: scale(12), ...bold },
  text14: { fontSize: scale(14) },
  text14Semi: { fontSize: scale(14), ...semi },
  text14Bold: { fontSize: scale(14), ...bold },
  text18: { fontSize: scale(18) },
  text18Semi: { fontSize: scale(18), ...semi },
  text18Bold: { fontSize: scale(18), ...bold },
  text20: { fontSize: scale(20) },
  text20Semi: { fontSize: scale(20), ...semi },
  text20Bold: { fontSize: scale(20), ...bold },
  text22: { fontSize: scale(22) },
  text22Semi: { fontSize: scale(22), ...semi },
  text22Bold: { fontSize: scale(22), ...bold },
  text24: { fontSize: scale(24) },
  text24Semi: { fontSize: scale(24), ...semi },
  text24Bold: { fontSize: scale(24), ...bold },

  regularText: { color: Colors.textBlack, fontSize: scale(14) },
  smallRegularText: { color: Colors.textBlack, fontSize: scale(12) },
  baseFontStyle: {
    fontFamily: Fonts.REGULAR_FONT,
    color: Colors.textBlack,
    fontSize: scale(16),
    lineHeight: scale(22),
  },
  fontPhenotype: {
    fontFamily: Fonts.REGULAR_FONT,
    color: Colors.textBlack,
    fontSize: scale(14),
    lineHeight: scale(24),
  },
  semiFontStyle: { ...semi, color: Colors.textBlack },
  boldFont: bold,
  whiteText: { color: Colors.white },
  textWhite: { color: Colors.white },
  textlightBlue: { color: Colors.lightBlue },
  textGray: { color: Colors.darkGray },
  textGray66: { color: readable(Colors.gray66) },
  textgreenApple: { color: readable(Colors.greenApple) },

  container: { flex: 1, backgroundColor: 'rgb(248, 248, 248)' },
  contentView: { flex: 1 },
  navBarContainer: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: Dimens.navBarHeight,
    backgroundColor: Colors.transparent,
    flex: 1,
  },
  fullScreen: { position: 'absolute', top: 0, left: 0, bottom: 0, right: 0 },
  rowView: row,
  rowViewCenter: { ...row, alignItems: 'center' },
  rowBetween: { ...row, justifyContent: 'space-between' },
  centerView: centred,
  alignItemsEnd: { alignItems: 'flex-end' },
  maxWidth70: { maxWidth: percentOfWidth(70) },
  paddingHContent: { paddingHorizontal: percentOfWidth(5) },
  paddingBottomStyle: { paddingBottom: 80 },
  imageRemote: { width: '100%', height: '100%' },

  buttonStyle: { ...centred, height: percentOfHeight(6.2), borderRadius: 5, backgroundColor: Colors.eucalyptus },
  textButton: { color: '#fff', fontSize: percentOfHeight(2.2), ...semi },
  textButtonSemiBold: { color: Colors.white, ...semi },
  closeButtonStyle: {
    ...centred,
    position: 'absolute',
    top: percentOfWidth(1),
    right: percentOfWidth(1),
    width: 50,
    height: 50,
  },
  buttonGreen: {
    ...centred,
    backgroundColor: Colors.lightBlue,
    shadowColor: '#000',
    shadowOffset: { width: 2, height: 7 },
    shadowOpacity: 0.3,
    shadowRadius: 14.84,
    elevation: 5,
    height: 50,
  },
  buttonAdvocate: {
    ...centred,
    backgroundColor: Colors.advocatePrimaryColor,
    height: scale(50),
    borderRadius: 6,
  },
  flat: {
    ...row,
    height: percentOfHeight(6.3),
    alignItems: 'center',
    borderBottomWidth: 1,
    backgroundColor: '#f4f4f4',
    paddingHorizontal: 10,
    paddingTop: 5,
  },

  viewNoConnect: {
    ...row,
    backgroundColor: '#434343',
    alignItems: 'center',
    paddingVertical: 15,
    paddingHorizontal: percentOfWidth(6.67),
    paddingTop: Dimens.navBarPaddingTop + 5,
  },
  txtConnect: { color: '#fff', marginLeft: 15, ...semi, fontSize: scale(12) },
});

/*
 * Provides the styles that arrange, place and size views. The fragments below are spread into the
 * entries, where a later property replaces an earlier one of the same name. Entries measured with
 * `Dimens` or the percent helpers become fixed numbers while the module loads, whereas those with
 * '100%' follow their parent. The names don't always tell which side is measured: at 375 x 812,
 * `height70` is 568.4, a share of the height, but `height70w` is 262.5, a share of the width.
 */
import { Colors } from './Colors';
import { Dimens } from './Dimens';
import { lazyTable } from './lazyStyles';
import { percentOfHeight, percentOfWidth, scale } from './sizes';

/**
 * Column is React Native's default direction, yet it is written out so that these entries can undo
 * a row set earlier in a style array. `center` names no direction and keeps whichever is in force.
 */
const column = { flexDirection: 'column' } as const;
/**
 * A row turns the axes: `justified` then works from left to right and `aligned` from top to
 * bottom. That is why `rowVCenter` takes `justified` while `colVCenter` takes `aligned`.
 */
const row = { flexDirection: 'row' } as const;
/**
 * Centres along the direction of the children. It is also exported as it stands, as
 * `justifyContent` and `justifyContentCenter`, so a change here reaches those as well as the
 * combined entries.
 */
const justified = { justifyContent: 'center' } as const;
/**
 * Centres across the direction of the children.
 */
const aligned = { alignItems: 'center' } as const;
/**
 * Names no edge, so `absoluteView` leaves the place to the styles combined with it. Pinning all
 * four edges, as `absoluteCenter` does, stretches the view over its parent and centres the
 * children inside it, not the view itself. `absoluteScreen` adds a `zIndex` of 1 to that.
 */
const absolute = { position: 'absolute' } as const;
/**
 * The bar paddings are added as they are, and only the extra distance is scaled. With a
 * `tabBarPaddingBottom` of 48 in a window 812 high, `absoluteBottom` gets a bottom padding of 60
 * and `marginBottom` one of 68.
 */
const { screenWidth, screenHeight, navBarPaddingTop, tabBarPaddingBottom } = Dimens;

/** Arrangement and position. `VCenter` centres from left to right, `HCenter` from top to bottom. */
export const Layout = lazyTable({
  column,
  columnReverse: { flexDirection: 'column-reverse' },
  row,
  rowReverse: { flexDirection: 'row-reverse' },
  colCenter: { ...column, ...justified, ...aligned },
  colVCenter: { ...column, ...aligned },
  colHCenter: { ...column, ...justified },
  rowCenter: { ...row, ...justified, ...aligned },
  rowVCenter: { ...row, ...justified },
  rowHCenter: { ...row, ...aligned },
  rowBetween: { ...row, justifyContent: 'space-between' },

  center: { ...justified, ...aligned },
  alignItemsCenter: aligned,
  alignItemsStart: { alignItems: 'flex-start' },
  alignItemsEnd: { alignItems: 'flex-end' },
  alignItemsEnds: { alignItems: 'flex-end' },
  alignItemsStretch: { alignItems: 'stretch' },
  justifyContent: justified,
  justifyContentCenter: justified,
  justifyContentStart: { justifyContent: 'flex-start' },
  justifyContentEnd: { justifyContent: 'flex-end' },
  justifyContentAround: { justifyContent: 'space-around' },
  justifyContentBetween: { justifyContent: 'space-between' },
  selfStretch: { alignSelf: 'stretch' },
  scrollSpaceAround: { flexGrow: 1, justifyContent: 'space-around' },
  scrollSpaceBetween: { flexGrow: 1, justifyContent: 'space-between' },

  fill: { flex: 1 },
  flex2: { flex: 2 },
  flex3: { flex: 3 },
  fullSize: { width: '100%', height: '100%' },
  fullWidth: { width: '100%' },
  fullHeight: { height: '100%' },
  maxWidth: { width: screenWidth },
  maxWidthImage: { width: screenWidth, height: screenWidth },
  fullScreen: { width: screenWidth, height: screenHeight },

  mirror: { transform: [{ scaleX: -1 }] },
  rotate90: { transform: [{ rotate: '90deg' }] },
  rotate90Inverse: { transform: [{ rotate: '-90deg' }] },

  absoluteView: absolute,
  absoluteScreen: { ...absolute, top: 0, left: 0, bottom: 0, right: 0, ...justified, ...aligned, zIndex: 1 },
  absoluteCenter: { ...absolute, top: 0, left: 0, bottom: 0, right: 0, ...justified, ...aligned },
  absoluteTopRight: { ...absolute, top: 0, right: 0 },
  absoluteTopLeft: { ...absolute, top: 0, left: 0 },
  absoluteTop: { ...absolute, top: 0, left: 0, right: 0 },
  absoluteBottomRight: { ...absolute, bottom: 0, right: 0 },
  absoluteBottomLeft: { ...absolute, bottom: 0, left: 0 },
  absoluteBottom: {
    ...absolute,
    bottom: 0,
    left: 0,
    right: 0,
    backgroundColor: Colors.white,
    paddingBottom: tabBarPaddingBottom + scale(12),
  },
  absoluteTopPadding: { ...absolute, top: navBarPaddingTop + scale(20), left: scale(10) },
  absoluteTopRightPadding: { ...absolute, top: navBarPaddingTop + scale(20), right: scale(20) },
  absoluteRight: { ...absolute, top: -scale(1), right: -scale(1) },
  zIndex10: { zIndex: 10 },

  width15: { width: percentOfWidth(15) },
  width25: { width: percentOfWidth(25) },
  width35: { width: percentOfWidth(35) },
  width40: { width: percentOfWidth(40) },
  width45: { width: percentOfWidth(45) },
  width50: { width: percentOfWidth(50) },
  width55: { width: percentOfWidth(55) },
  width70: { width: percentOfWidth(70) },
  width75: { width: percentOfWidth(75) },
  width90: { width: percentOfWidth(90) },
  maxWidth20: { maxWidth: percentOfWidth(20) },
  maxWidth30: { maxWidth: percentOfWidth(30) },
  maxWidth35: { maxWidth: percentOfWidth(35) },
  maxWidth50: { maxWidth: percentOfWidth(50) },
  maxWidth55: { maxWidth: percentOfWidth(55) },
  maxWidth60: { maxWidth: percentOfWidth(60) },
  maxWidth65: { maxWidth: percentOfWidth(65) },
  maxWidth70: { maxWidth: percentOfWidth(70) },
  maxWidth75: { maxWidth: percentOfWidth(75) },
  minWidth30: { minWidth: percentOfWidth(30) },
  heigh40w: { height: percentOfWidth(40) },
  heigh45w: { height: percentOfWidth(45) },
  heigh50w: { height: percentOfWidth(50) },
  height70w: { height: percentOfWidth(70) },
  // Of the width, like its twin above
  height50: { height: percentOfWidth(50) },
  height70: { height: percentOfHeight(70) },
  maxHeight40: { maxHeight: percentOfHeight(40) },
  maxHeight50: { maxHeight: percentOfHeight(50) },
  maxHeight70: { maxHeight: percentOfHeight(70) },
  maxWidthContent: { width: percentOfWidth(90), marginHorizontal: percentOfWidth(5) },

  paddingBottom: { paddingBottom: tabBarPaddingBottom },
  // Padding, so that a background reaches under the system's bar
  marginBottom: { paddingBottom: tabBarPaddingBottom + scale(20) },
  overflow: { overflow: 'hidden' },
  flexWrap: { flexWrap: 'wrap' },
});

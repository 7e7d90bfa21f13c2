/*
 * Provides tints, icon boxes and picture frames for image styles. The measures are worked out
 * while the module loads, some from the window's height and some from its width, and `lazyTable`
 * registers each style when it is first read.
 */
import { themeColors as Colors } from './Colors';
import { Dimens } from './Dimens';
import { lazyTable } from './lazyStyles';
import { percentOfWidth, scale, verticleSale } from './sizes';

/**
 * Both sides use the height ratio, so the box stays square in a window of any shape. At a height
 * of 640, `square(24)` is about 18.9 on each side.
 */
const square = (side: number) => ({ width: scale(side), height: scale(side) });
/**
 * Square as well, but following the window's width. At 360 x 640, `squareByWidth(40)` is 38.4 on
 * each side, where `square(40)` is only about 31.5.
 */
const squareByWidth = (side: number) => ({ width: verticleSale(side), height: verticleSale(side) });

/**
 * Heights given by `percentOfWidth` are shares of the width, so a frame whose width is also taken
 * from the window keeps its proportions: at a width of 375, `voucherThumb` is 375 x 210. Where the
 * width is '100%', it follows the parent while the height still follows the window.
 * `nestlingSectionImage` takes 32 scaled by height off the width, which leaves about 334.8 at 360
 * x 640.
 */
export const imageStyles = lazyTable({
  tintLightBlue: { tintColor: Colors.lightBlue },
  tintWhite: { tintColor: Colors.white },
  tintBlack: { tintColor: Colors.textBlack },
  tintGray44: { tintColor: Colors.gray44 },
  tintDarkGray: { tintColor: Colors.darkGray },
  tintGreenApple: { tintColor: Colors.greenApple },
  tintrockBlue: { tintColor: Colors.rockBlue },
  tintArsenic: { tintColor: Colors.arsenic },

  icon10: square(10),
  icon12: square(12),
  icon14: square(14),
  icon16: square(16),
  icon18: square(18),
  icon20: square(20),
  icon22: square(22),
  icon24: square(24),
  icon30: square(30),
  icon32: square(32),
  icon36: square(36),
  icon40: square(40),
  icon44: square(44),
  icon72: square(72),
  icon88: square(88),
  icon115: square(115),
  icon15v: squareByWidth(15),
  icon16v: squareByWidth(16),
  icon40v: squareByWidth(40),
  iconCollapse: { height: scale(7), width: scale(11) },
  iconFlag: { height: scale(22), width: scale(33) },
  iconCorrect: { width: scale(10), height: scale(8), tintColor: Colors.lightBlue },

  voucherThumb: { width: Dimens.screenWidth, height: percentOfWidth(56), backgroundColor: Colors.whiteSmokeF2 },
  productThumb: { width: '100%', height: verticleSale(211) },
  useGuide: { width: '100%', height: percentOfWidth(57.33), borderRadius: scale(5) },
  bannerGift: { width: percentOfWidth(90), height: percentOfWidth(26.77) },
  imgEmptyNoti: { width: percentOfWidth(65), height: percentOfWidth(65) },
  imgGiftCode: { width: percentOfWidth(34.14), height: percentOfWidth(28.27) },
  imgBannerCategory: {
    width: '100%',
    height: percentOfWidth(26.66),
    marginTop: scale(15),
    borderRadius: scale(5),
  },
  imgMobileBanner: { width: percentOfWidth(89.06), height: percentOfWidth(44.53), flex: 1, borderRadius: 5 },
  imgThumbRivOruv: { width: '100%', height: percentOfWidth(22.1) },
  imgThumb: { width: '100%', height: percentOfWidth(29.5) },
  imgEmptyProfiles: { width: percentOfWidth(53.97), height: percentOfWidth(73.33) },
  imgBookingSuccess: { width: percentOfWidth(71.2), height: percentOfWidth(40) },
  nestlingSectionImage: { width: Dimens.screenWidth - scale(32), height: Dimens.screenWidth - scale(32) },
  bgHomepage: {
    position: 'absolute',
    width: Dimens.screenWidth,
    height: percentOfWidth(47.2),
    backgroundColor: '#d9e6ff',
  },
  imgTestCategory: {
    width: percentOfWidth(43.2),
    height: percentOfWidth(32.8),
    marginBottom: scale(10),
    backgroundColor: '#b9b9b9',
    borderRadius: scale(5),
  },
  logoBrand: { height: scale(25), width: scale(69), marginTop: scale(6.5), marginRight: 5, resizeMode: 'contain' },
});

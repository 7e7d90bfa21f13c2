/*
 * Derives bar sizes from the phone's system, window and insets, and puts them among the fixed
 * measures of the layout. They are worked out once, when the module loads, and don't follow a
 * window that changes later.
 */
import { type Phone, phone } from './phone';

/** Window heights of the iPhones with a notch; the other long ones have a dynamic island. */
const NOTCH_HEIGHTS = [693, 812, 844, 896, 926];

interface Bars {
  navBarHeight: number;
  navBarPaddingTop: number;
  tabBarHeight: number;
  tabBarPaddingBottom: number;
  tabBarIconSize: number;
}

/** The bars reach under the system's own ones, which every phone draws over the client. */
export function barsOf({ os, insets, width, height }: Phone): Bars {
  if (os === 'ios' && height / width > 2) {
    // iPhones get fixed insets here, not the reported ones. A window of 390 by 844 has a ratio of
    // 2.16 and a listed height: inset 34, navigation bar 86. At 393 by 852 they are 44 and 96.
    const inset = NOTCH_HEIGHTS.includes(height) ? 34 : 44;
    return {
      navBarHeight: 52 + inset,
      navBarPaddingTop: inset,
      tabBarHeight: 90,
      tabBarPaddingBottom: inset,
      tabBarIconSize: 28,
    };
  }
  if (os === 'ios') {
    return { navBarHeight: 72, navBarPaddingTop: 20, tabBarHeight: 52, tabBarPaddingBottom: 0, tabBarIconSize: 25 };
  }
  // Elsewhere the reported insets count: 24 at the top gives a bar of 80.
  return {
    navBarHeight: 56 + insets.top,
    navBarPaddingTop: insets.top,
    tabBarHeight: 56 + insets.bottom,
    tabBarPaddingBottom: insets.bottom,
    tabBarIconSize: 25,
  };
}

export const Dimens = {
  baseMargin: 10,
  basePadding: 8,
  marginHorizontal: 16,
  marginVertical: 16,
  section: 25,
  doubleBaseMargin: 16,
  largeBaseMargin: 20,
  smallBaseMargin: 5,
  horizontalLineHeight: 1,
  searchBarHeight: 30,
  screenWidth: phone.width,
  screenHeight: phone.height,
  ...barsOf(phone),
  buttonRadius: 3,
  buttonHeight: 44,
  icons: { tiny: 15, small: 20, medium: 30, large: 45, xl: 60 },
  images: { small: 20, medium: 40, large: 60, logo: 300 },
  separatorHeight: 1,
  bottomBar: 49,
  loginViewHeight: 310,
  safetyScreenHeight: phone.os === 'ios' ? phone.height : phone.height + 64,
} as const;

import { Dimens } from '../../foundation/theme/Dimens';
import { phone } from '../../foundation/theme/phone';
import { scale } from '../../foundation/theme/sizes';

const { screenWidth, screenHeight, navBarPaddingTop, tabBarHeight, tabBarPaddingBottom } = Dimens;

/** How far a floating button can be dragged. */
export const BUTTON_BOUNDS = {
  minX: 0,
  maxX: screenWidth,
  minY: navBarPaddingTop,
  maxY: screenHeight - navBarPaddingTop - tabBarPaddingBottom,
};

/** Of its picture, whose shadow takes a tenth on each side. */
export const CONTACT_BUTTON = scale(75);
/** How far the button's top stands above the tabs. */
export const ABOVE_TABS = phone.os === 'ios' ? 70 : 110;

/** Where the contact button stands at first; the others stand in line with it. */
export const CONTACT_START = {
  x: screenWidth - 90,
  y: screenHeight - tabBarHeight - tabBarPaddingBottom - ABOVE_TABS,
};

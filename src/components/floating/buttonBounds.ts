import { Dimens } from '../../foundation/theme/Dimens';

const { screenWidth, screenHeight, navBarPaddingTop, tabBarPaddingBottom } = Dimens;

/** How far a floating button can be dragged. */
export const BUTTON_BOUNDS = {
  minX: 0,
  maxX: screenWidth,
  minY: navBarPaddingTop,
  maxY: screenHeight - navBarPaddingTop - tabBarPaddingBottom,
};

import type { LayoutChangeEvent, LayoutRectangle } from 'react-native';

/**
 * For `onLayout`. In a browser all that a covered screen holds measures nothing: whoever takes that for its size draws
 * the page shorter, and nobody comes back to the place they left.
 */
export const laidOut =
  (tell: (layout: LayoutRectangle) => void) =>
  ({ nativeEvent: { layout } }: LayoutChangeEvent): void => {
    if (layout.width !== 0) tell(layout);
  };

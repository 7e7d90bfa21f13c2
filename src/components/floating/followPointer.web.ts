import type { ViewProps } from 'react-native';

/** Tells while a press that began on the view lasts, and keeps a mouse that is quicker than the view. */
export const followPointer = (hold: (isOn: boolean) => void): ViewProps => ({
  onPointerDown: ({ target, nativeEvent }) => {
    hold(true);
    (target as unknown as Element).setPointerCapture(nativeEvent.pointerId);
  },
  onPointerUp: () => hold(false),
  onPointerCancel: () => hold(false),
});

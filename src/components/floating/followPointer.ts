import type { ViewProps } from 'react-native';

/** Tells while a press that began on the view lasts. */
export const followPointer = (hold: (isOn: boolean) => void): ViewProps => ({
  onTouchStart: () => hold(true),
  onTouchEnd: () => hold(false),
  onTouchCancel: () => hold(false),
});

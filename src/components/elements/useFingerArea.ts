import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/** What a finger hits without aiming. */
const COMFORTABLE_HEIGHT = 44;
/** Reaching further would take presses from the neighbours. */
const FURTHEST = 12;

/** Lets a pressable that is drawn small answer above and below itself as well. */
export function useFingerArea() {
  const [reach, setReach] = useState(0);
  return {
    hitSlop: reach > 0 ? { top: reach, bottom: reach } : undefined,
    onLayout: ({ nativeEvent }: LayoutChangeEvent) =>
      setReach(Math.min(Math.max((COMFORTABLE_HEIGHT - nativeEvent.layout.height) / 2, 0), FURTHEST)),
  };
}

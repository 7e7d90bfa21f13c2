import { useRef } from 'react';
import type { NativeScrollPoint, ScrollViewProps } from 'react-native';

/** Tells where a scroll view has come to rest; spread the result into its properties. */
export function useScrollRest(onRest: (offset: NativeScrollPoint) => void): Partial<ScrollViewProps> {
  const isRunning = useRef(false);
  return {
    onMomentumScrollBegin: () => {
      isRunning.current = true;
    },
    onMomentumScrollEnd: ({ nativeEvent }) => {
      isRunning.current = false;
      onRest(nativeEvent.contentOffset);
    },
    // Let go without a push it stands still at once, and no run begins
    onScrollEndDrag: ({ nativeEvent: { contentOffset } }) => {
      setTimeout(() => !isRunning.current && onRest(contentOffset), 50);
    },
  };
}

import { useEffect, useEffectEvent, useRef } from 'react';
import type { ScrollViewProps } from 'react-native';
import { device } from '../../../platform/device';

/** How much of the content is left, as a share of the view. */
const NEAR = device.os === 'ios' ? 0 : 0.6;

/** Tells that a scroll view stands near its end, also when its content doesn't fill it. Spread the result into it. */
export function useNearEnd(onNear: () => void, rows: number): Partial<ScrollViewProps> {
  const view = useRef({ height: 0, content: 0, offset: 0 });

  const check = useEffectEvent(() => {
    const { height, content, offset } = view.current;
    if (height && content && content - offset - height <= height * NEAR) onNear();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: further rows may still not fill the view
  useEffect(() => check(), [rows]);

  const measure = (part: Partial<typeof view.current>) => {
    Object.assign(view.current, part);
  };
  return {
    scrollEventThrottle: 100,
    onLayout: ({ nativeEvent }) => measure({ height: nativeEvent.layout.height }),
    onContentSizeChange: (_, content) => measure({ content }),
    onScroll: ({ nativeEvent }) => {
      measure({ offset: nativeEvent.contentOffset.y });
      const { height, content, offset } = view.current;
      if (content - offset - height <= height * NEAR) onNear();
    },
  };
}

import { useRef } from 'react';
import type { ScrollViewProps } from 'react-native';
import { device } from '../../platform/device';

/** How much of the content is left, as a share of the view. */
const NEAR = device.os === 'ios' ? 0 : 0.6;

/**
 * Tells that a scroll view stands near its end, also when its content doesn't fill it. Spread the result into it.
 * `isMeant`: somebody has scrolled there, or nothing can be scrolled.
 */
export function useNearEnd(onNear: (isMeant: boolean) => void): Partial<ScrollViewProps> {
  const view = useRef({ height: 0, content: 0, offset: 0 });

  const follow = (change: Partial<typeof view.current>) => {
    Object.assign(view.current, change);
    const { height, content, offset } = view.current;
    if (height && content && content - offset - height <= height * NEAR) onNear(offset > 0 || content <= height);
  };
  return {
    scrollEventThrottle: 100,
    onLayout: ({ nativeEvent }) => follow({ height: nativeEvent.layout.height }),
    onContentSizeChange: (_, content) => follow({ content }),
    onScroll: ({ nativeEvent }) => follow({ offset: nativeEvent.contentOffset.y }),
  };
}

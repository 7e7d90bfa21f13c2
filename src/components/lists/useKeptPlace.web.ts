import { useRef, useState } from 'react';
import type { ContentProps } from './useKeptPlace';

/** By then even a slow phone has measured the rows again. */
const MEASURED = 1000;

/**
 * In a browser a covered screen has no size: the list measures its rows as nothing, and would come back at its top.
 * As long as the content keeps its height, the browser keeps the place.
 */
export function useKeptPlace({ onContentSizeChange, contentContainerStyle }: ContentProps): ContentProps {
  const height = useRef(0);
  const [minHeight, setMinHeight] = useState(0);

  const follow = (width: number, current: number) => {
    onContentSizeChange?.(width, current);
    if (current === 0) {
      setMinHeight(height.current);
    } else {
      height.current = current;
      if (minHeight > 0) setTimeout(() => setMinHeight(0), MEASURED);
    }
  };
  return {
    onContentSizeChange: follow,
    contentContainerStyle: minHeight > 0 ? [contentContainerStyle, { minHeight }] : contentContainerStyle,
  };
}

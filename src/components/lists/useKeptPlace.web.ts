import { useRef, useState } from 'react';
import type { ContentProps } from './useKeptPlace';

/** By then even a slow phone has measured the rows again. */
const MEASURED = 1000;

/**
 * In a browser a covered screen has no size: the list measures its rows as nothing, and would come back at its top.
 * As long as the content keeps its height, the browser keeps the place.
 */
export function useKeptPlace({ onContentSizeChange, contentContainerStyle }: ContentProps, isEmpty: boolean) {
  const height = useRef(0);
  const [minHeight, setMinHeight] = useState(0);
  const [run, setRun] = useState({ number: 0, isEmpty });
  // Other rows would be taken for as low as the former ones, and not be drawn: the list has to begin anew
  if (run.isEmpty !== isEmpty) setRun({ number: isEmpty && minHeight > 0 ? run.number + 1 : run.number, isEmpty });

  const follow = (width: number, current: number) => {
    onContentSizeChange?.(width, current);
    if (current === 0) {
      setMinHeight(height.current);
    } else {
      height.current = current;
      if (minHeight > 0) setTimeout(() => setMinHeight(0), MEASURED);
    }
  };
  const kept: ContentProps = {
    onContentSizeChange: follow,
    contentContainerStyle: minHeight > 0 ? [contentContainerStyle, { minHeight }] : contentContainerStyle,
  };
  return { run: run.number, kept };
}

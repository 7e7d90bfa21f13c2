import { useEffect, useRef, useState } from 'react';
import type { ScrollViewProps } from 'react-native';
import type { ContentProps } from './useKeptPlace';

/** By then even a slow phone has measured the rows again. */
const MEASURED = 1000;

interface Scrolled {
  scrollToOffset: (to: { offset: number; animated: boolean }) => void;
}

/**
 * In a browser a covered screen has no size: the list measures its rows as nothing, and would come back at its top.
 * As long as the content keeps its height, the browser keeps the place.
 */
export function useKeptPlace<List extends Scrolled>(props: ContentProps<List>, isEmpty: boolean) {
  const { onContentSizeChange, contentContainerStyle, onScroll } = props;
  const list = useRef<List>(null);
  const height = useRef(0);
  const offset = useRef(0);
  const [minHeight, setMinHeight] = useState(0);
  const [run, setRun] = useState({ number: 0, isEmpty });
  // Other rows would be taken for as low as the former ones, and not be drawn: the list has to begin anew
  if (run.isEmpty !== isEmpty) setRun({ number: isEmpty && minHeight > 0 ? run.number + 1 : run.number, isEmpty });

  useEffect(() => {
    // A list that began anew stands where the former one stood
    if (run.number > 0) list.current?.scrollToOffset({ offset: offset.current, animated: false });
  }, [run.number]);

  const follow = (width: number, current: number) => {
    onContentSizeChange?.(width, current);
    if (current === 0) {
      setMinHeight(height.current);
    } else {
      height.current = current;
      if (minHeight > 0) setTimeout(() => setMinHeight(0), MEASURED);
    }
  };
  const scroll: ScrollViewProps['onScroll'] = (event) => {
    offset.current = event.nativeEvent.contentOffset.y;
    onScroll?.(event);
  };
  const kept: ContentProps<List> = {
    ref: list,
    onScroll: scroll,
    onContentSizeChange: follow,
    contentContainerStyle: minHeight > 0 ? [contentContainerStyle, { minHeight }] : contentContainerStyle,
  };
  return { run: run.number, kept };
}

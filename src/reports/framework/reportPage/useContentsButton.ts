import { useEffect, useRef, useState } from 'react';
import type { ScrollViewProps } from 'react-native';
import { useScrollRest } from '../../../components/lists/useScrollRest';

/** How long it waits for a press once the page stands still. */
const REST = 2000;

/** The button of the contents is there while somebody scrolls. Spread `scroll` into the page. */
export function useContentsButton(onMove?: (offset: number) => void, onRest?: (offset: number) => void) {
  const [isShown, setShown] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const rest = useScrollRest(({ y }) => {
    onRest?.(y);
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setShown(false), REST);
  });
  const scroll: ScrollViewProps = {
    ...rest,
    scrollEventThrottle: 16,
    onScroll: (event) => {
      rest.onScroll?.(event);
      const offset = event.nativeEvent.contentOffset.y;
      onMove?.(offset);
      if (offset === 0) return;
      clearTimeout(timer.current);
      setShown(true);
    },
  };
  return { isShown, hide: () => setShown(false), scroll };
}

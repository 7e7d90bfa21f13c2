import { useEffect, useEffectEvent, useRef, useState } from 'react';

/**
 * How many of the rows are drawn: the first few at once, then one more at a time, so that the page shows quickly and
 * answers presses while the rest of it arrives below. `atOnce`: what fills the first view; `onWhole`: told once, with
 * the last row.
 */
export function useOneByOne(count: number, atOnce = 5, onWhole?: () => void): number {
  const [drawn, setDrawn] = useState(atOnce);

  useEffect(() => {
    if (drawn >= count) return;
    const timer = setTimeout(() => setDrawn(drawn + 1), 0);
    return () => clearTimeout(timer);
  }, [drawn, count]);

  const isTold = useRef(false);
  const tellWhole = useEffectEvent(() => {
    if (!isTold.current) onWhole?.();
    isTold.current = true;
  });
  const isWhole = drawn >= count;
  useEffect(() => {
    if (isWhole) tellWhole();
  }, [isWhole]);

  return drawn;
}

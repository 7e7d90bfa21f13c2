import { useEffect, useState } from 'react';

/**
 * How many of the rows are drawn: the first few at once, then one more at a time, so that the page shows quickly and
 * answers presses while the rest of it arrives below. `atOnce`: what fills the first view.
 */
export function useOneByOne(count: number, atOnce = 5): number {
  const [drawn, setDrawn] = useState(atOnce);

  useEffect(() => {
    if (drawn >= count) return;
    const timer = setTimeout(() => setDrawn(drawn + 1), 0);
    return () => clearTimeout(timer);
  }, [drawn, count]);

  return drawn;
}

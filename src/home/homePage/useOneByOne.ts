import { useEffect, useState } from 'react';

/** What fills the first view. */
const AT_ONCE = 5;

/**
 * How many of the rows are drawn: the first few at once, then one more at a time, so that the page shows quickly and
 * answers presses while the rest of it arrives below.
 */
export function useOneByOne(count: number): number {
  const [drawn, setDrawn] = useState(AT_ONCE);

  useEffect(() => {
    if (drawn >= count) return;
    const timer = setTimeout(() => setDrawn(drawn + 1), 0);
    return () => clearTimeout(timer);
  }, [drawn, count]);

  return drawn;
}

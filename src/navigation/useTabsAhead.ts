import { startTransition, useEffect, useState } from 'react';
import { whenCalm } from '../foundation/calm';
import type { LazyScreen } from './lazyScreen';

/**
 * Draws tabs before anybody opens them, one after another, while nobody waits for anything: otherwise their first opening
 * takes twice as long as later ones. Gives how many there are by now.
 *
 * Such a page loads, counts and says nothing until it is in front: shared loads see to that by themselves, other effects
 * ask `useIsOpened`.
 */
export function useTabsAhead(screens: readonly LazyScreen[], isTime: boolean): number {
  const [drawn, setDrawn] = useState(0);
  const next = screens[drawn];
  useEffect(() => {
    if (!isTime || !next) return;
    return whenCalm(async () => {
      // Without its code it waits for somebody who opens it. What is pressed while it is drawn goes first
      if (await next.preload()) startTransition(() => setDrawn(drawn + 1));
    });
  }, [isTime, next, drawn]);
  return drawn;
}

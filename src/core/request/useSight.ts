import { NavigationContext } from '@react-navigation/core';
import { use, useEffect, useEffectEvent } from 'react';

/*
 * For what only asks whether the screen around is seen, and shows nothing of it. `useIsInFront` draws anew, which a press
 * would wait for that opens another page.
 */

/** Tells at any moment whether the screen is seen; what stands in no screen always is. */
export function useSight(): () => boolean {
  const navigation = use(NavigationContext);
  return () => navigation?.isFocused() ?? true;
}

/** Runs when the screen is seen, the first time too. */
export function useWhenSeen(run: () => void): void {
  const navigation = use(NavigationContext);
  const seen = useEffectEvent(run);
  useEffect(() => navigation?.addListener('focus', () => seen()), [navigation]);
}

import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useState } from 'react';

/** Longer than any opening; browsers and popups report no end of it. */
const LONGEST = 500;

/** Whether the screen has arrived: heavy work and notices wait for it. */
export function useTransitionEnd(): boolean {
  const [hasEnded, setEnded] = useState(false);
  const screen = useContext(NavigationContext);

  useEffect(() => {
    const end = () => setEnded(true);
    const limit = setTimeout(end, LONGEST);
    // Known to stacks alone, not to the type that all navigators share
    const stop = screen?.addListener('transitionEnd' as 'focus', end);
    return () => {
      clearTimeout(limit);
      stop?.();
    };
  }, [screen]);

  return hasEnded;
}

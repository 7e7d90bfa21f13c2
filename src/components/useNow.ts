import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { eachDay } from '../foundation/eachDay';

/**
 * The time when something last changed, when the user last came back to the page, or when the day began. What is written
 * with it never reads as of another day.
 */
export function useNow(changing: unknown): Date {
  const page = useContext(NavigationContext);
  const [now, setNow] = useState(() => new Date());

  // biome-ignore lint/correctness/useExhaustiveDependencies: what changes is only a reason to look at the clock
  useEffect(() => {
    const look = () => setNow(new Date());
    look();
    const listener = AppState.addEventListener('change', look);
    const forgetPage = page?.addListener('focus', look);
    const stop = eachDay(look);
    return () => {
      stop();
      listener.remove();
      forgetPage?.();
    };
  }, [page, changing]);

  return now;
}

import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useState } from 'react';
import { AppState } from 'react-native';

/** The time when something last changed, or when the user last came back to the page: it may be another day. */
export function useNow(changing: unknown): Date {
  const page = useContext(NavigationContext);
  const [now, setNow] = useState(() => new Date());

  // biome-ignore lint/correctness/useExhaustiveDependencies: what changes is only a reason to look at the clock
  useEffect(() => {
    const look = () => setNow(new Date());
    look();
    const listener = AppState.addEventListener('change', look);
    const forgetPage = page?.addListener('focus', look);
    return () => {
      listener.remove();
      forgetPage?.();
    };
  }, [page, changing]);

  return now;
}

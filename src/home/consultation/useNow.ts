import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

/** The time when something last changed, or when the user last came back to the page: it may be another day. */
export function useNow(changing: unknown): Date {
  const isFocused = useIsFocused();
  const [now, setNow] = useState(() => new Date());

  // biome-ignore lint/correctness/useExhaustiveDependencies: what changes is only a reason to look at the clock
  useEffect(() => {
    const look = () => setNow(new Date());
    look();
    const listener = AppState.addEventListener('change', look);
    return () => listener.remove();
  }, [isFocused, changing]);

  return now;
}

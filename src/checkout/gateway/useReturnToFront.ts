import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

/** Calls back whenever the user comes back to the client from another application. */
export function useReturnToFront(onReturn: () => void): void {
  const comeBack = useEffectEvent(onReturn);
  useEffect(() => {
    const listener = AppState.addEventListener('change', (state) => state === 'active' && comeBack());
    return () => listener.remove();
  }, []);
}

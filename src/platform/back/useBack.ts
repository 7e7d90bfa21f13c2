import { useEffect, useEffectEvent } from 'react';
import { onBack } from '.';
import type { BackListener } from './listeners';

/** Answers Back while `isActive`, always with the function of the latest drawing. */
export function useBack(listener: BackListener, isActive = true, level = 0): void {
  const answer = useEffectEvent(listener);
  useEffect(() => (isActive ? onBack(() => answer(), level) : undefined), [isActive, level]);
}

import { useEffect, useState } from 'react';
import { navigationRef } from '../../core/navigation/NavigationHelper';
import { followPages } from './pageMoves';

/**
 * Whether the floating buttons are out of the way: while somebody reads on. They come back with the next page, and when
 * this one is moved back.
 */
export function useAside() {
  const [isAside, setAside] = useState(false);
  useEffect(() => {
    const stops = [followPages(setAside), navigationRef.addListener('state', () => setAside(false))];
    return () => {
      for (const stop of stops) stop();
    };
  }, []);
  return { isAside, comeBack: () => setAside(false) };
}

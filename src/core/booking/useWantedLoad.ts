import { useEffect, useEffectEvent } from 'react';
import type { Load } from './load';

/** Does a page's load as often as its state begins one. */
export function useWantedLoad(wanted: Load<unknown>, load: (run: number) => unknown): void {
  const run = wanted.is === 'loading' ? wanted.run : 0;
  const begin = useEffectEvent(load);
  useEffect(() => {
    if (run) begin(run);
  }, [run]);
}

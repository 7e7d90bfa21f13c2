import { type ComponentType, type FunctionComponent, useEffect, useState } from 'react';
import { useIsConnected } from '../platform/network/useIsConnected';

/** Milliseconds: by then the first screen has its code, and has asked for its data. */
const DELAY = 1000;

/**
 * Something beside the screens that nobody waits for: it loads after the first of them, and draws nothing until then.
 * A load that fails is tried again with the next connection.
 */
export function lateComponent<P extends object>(
  load: () => Promise<{ default: ComponentType<P> }>,
): FunctionComponent<P> {
  let loaded: ComponentType<P> | undefined;

  // biome-ignore lint/correctness/noComponentHookFactories: made once, while the module loads
  return function LateComponent(props: P) {
    const [isReady, setReady] = useState(Boolean(loaded));
    const isConnected = useIsConnected();

    useEffect(() => {
      if (isReady || !isConnected) return;
      let isWanted = true;
      const timer = setTimeout(async () => {
        loaded = (await load().catch(() => undefined))?.default;
        if (isWanted && loaded) setReady(true);
      }, DELAY);
      return () => {
        isWanted = false;
        clearTimeout(timer);
      };
    }, [isReady, isConnected]);

    const Loaded = loaded;
    return isReady && Loaded ? <Loaded {...props} /> : null;
  };
}

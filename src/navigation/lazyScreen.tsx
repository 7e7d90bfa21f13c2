import { type ComponentType, type FunctionComponent, useEffect, useState } from 'react';
import LoadFailed from './placeholder/LoadFailed';

/** The navigator hands each screen its own route; which parameters that has is the screen's concern. */
// biome-ignore lint/suspicious/noExplicitAny: what the navigation library asks of a screen
export type Screen = FunctionComponent<any>;

/**
 * A screen whose code loads when it is first opened. Opened without a connection it says so and tries again
 * on demand; a failure is never remembered.
 */
export function lazyScreen<P extends object>(load: () => Promise<{ default: ComponentType<P> }>): Screen {
  let loaded: ComponentType<P> | undefined;

  // biome-ignore lint/correctness/noComponentHookFactories: made once for each screen, while the registry loads
  return function LazyScreen(props: P) {
    const [state, setState] = useState<'loading' | 'ready' | 'failed'>(loaded ? 'ready' : 'loading');

    useEffect(() => {
      if (state !== 'loading') return;
      let mounted = true;
      load().then(
        (module) => {
          loaded = module.default;
          if (mounted) setState('ready');
        },
        () => mounted && setState('failed'),
      );
      return () => {
        mounted = false;
      };
    }, [state]);

    const LoadedScreen = loaded;
    if (state === 'ready' && LoadedScreen) return <LoadedScreen {...props} />;
    return state === 'failed' ? <LoadFailed onRetry={() => setState('loading')} /> : null;
  };
}

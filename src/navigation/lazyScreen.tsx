import { type ComponentType, type FunctionComponent, type PropsWithChildren, useEffect, useState } from 'react';
import { whenCalm } from '../foundation/calm';
import { renewPage } from '../platform/renewPage';
import LoadFailed from './placeholder/LoadFailed';
import ScreenLoading from './placeholder/ScreenLoading';
import ScreenBoundary from './ScreenBoundary';

/** The navigator hands each screen its own route; which parameters that has is the screen's concern. */
// biome-ignore lint/suspicious/noExplicitAny: what the navigation library asks of a screen
export type Screen = FunctionComponent<any>;

export interface LazyScreen extends Screen {
  /** Fetches the code before the screen is opened. Tells whether it is there. */
  preload: () => Promise<boolean>;
}

/**
 * A screen whose code loads when it is first opened. Opened without a connection it says so and tries again
 * on demand; a failure is never remembered.
 */
export function lazyScreen<P extends object>(
  load: () => Promise<{ default: ComponentType<P> }>,
  Boundary: ComponentType<PropsWithChildren> = ScreenBoundary,
): LazyScreen {
  let loaded: ComponentType<P> | undefined;
  const fetchCode = async () => {
    loaded = (await load()).default;
    return loaded;
  };

  function LazyScreen(props: P) {
    const [LoadedScreen, setLoadedScreen] = useState(() => loaded);
    const [hasFailed, setFailed] = useState(false);

    useEffect(() => {
      if (LoadedScreen || hasFailed) return;
      let mounted = true;
      fetchCode().then(
        (screen) => mounted && setLoadedScreen(() => screen),
        () => mounted && setFailed(true),
      );
      return () => {
        mounted = false;
      };
    }, [LoadedScreen, hasFailed]);

    if (LoadedScreen) {
      return (
        <Boundary>
          <LoadedScreen {...props} />
        </Boundary>
      );
    }
    const tryAgain = async () => {
      if (!(await renewPage())) setFailed(false);
    };
    return hasFailed ? <LoadFailed onRetry={tryAgain} /> : <ScreenLoading />;
  }

  // A failure shows when the screen is opened, which tries again
  return Object.assign(LazyScreen, {
    preload: () =>
      fetchCode().then(
        () => true,
        () => false,
      ),
  });
}

/** Fetches screens that one press would open while nobody waits for anything. Gives the way to call it off. */
export function preloadLater(...screens: LazyScreen[]): () => void {
  const stops = screens.map((screen) => whenCalm(() => screen.preload()));
  return () => {
    for (const stop of stops) stop();
  };
}

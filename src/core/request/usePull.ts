import { useState } from 'react';

/** For pages that are pulled down, `usePull(() => askAgain('figures'))`: what else loads anew shows no sign of it. */
export function usePull(ask: () => Promise<unknown>) {
  const [isRefreshing, setRefreshing] = useState(false);
  const refresh = (): void => {
    setRefreshing(true);
    ask().finally(() => setRefreshing(false));
  };
  return { isRefreshing, refresh };
}

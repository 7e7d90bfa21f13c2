import { useEffect, useEffectEvent, useState } from 'react';

type State<T> = { is: 'loading' } | { is: 'failed' } | { is: 'there'; content: T };

/**
 * What one screen loads and shows once. A load that ends with nothing, or not at all, has failed, until `retry` begins
 * anew. It waits as long as `isWanted` is false.
 */
export function useLoaded<T>(load: () => Promise<T | undefined>, isWanted = true) {
  const [state, setState] = useState<State<T>>({ is: 'loading' });
  const isLoading = state.is === 'loading';

  const begin = useEffectEvent(async () => {
    const content = await load().catch(() => undefined);
    setState(content === undefined ? { is: 'failed' } : { is: 'there', content });
  });
  useEffect(() => {
    if (isWanted && isLoading) begin();
  }, [isWanted, isLoading]);

  return {
    content: state.is === 'there' ? state.content : undefined,
    isLoading,
    hasFailed: state.is === 'failed',
    retry: () => setState({ is: 'loading' }),
  };
}

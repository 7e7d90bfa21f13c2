import { useEffect, useEffectEvent, useState } from 'react';

interface Ended<T> {
  key?: string;
  run: number;
  content?: T;
}

/**
 * What one screen loads and shows, for example `useLoaded(id, () => getReport(id))`. The key holds all that the content
 * depends on, the language too where the service translates: with another one the former content goes and a late answer
 * for it is dropped. A load that ends with nothing, or not at all, has failed. It waits as long as `isWanted` is false.
 */
export function useLoaded<T>(key: unknown, load: () => Promise<T | undefined>, isWanted = true) {
  const wanted = JSON.stringify(key);
  const [run, setRun] = useState(0);
  const [ended, setEnded] = useState<Ended<T>>();

  const begin = useEffectEvent(async () => load());
  useEffect(() => {
    if (!isWanted) return undefined;
    let isNewest = true;
    const end = (content?: T) => {
      // Content that is asked for again stays when nothing comes
      if (isNewest) {
        setEnded((former) => ({
          key: wanted,
          run,
          content: content ?? (former?.key === wanted ? former?.content : undefined),
        }));
      }
    };
    begin().then(end, () => end());
    return () => {
      isNewest = false;
    };
  }, [isWanted, wanted, run]);

  const isOwn = ended !== undefined && ended.key === wanted;
  const content = isOwn ? ended.content : undefined;
  const isUnderWay = !isOwn || ended.run !== run;
  return {
    content,
    isLoading: isUnderWay && content === undefined,
    hasFailed: !isUnderWay && content === undefined,
    /** The first load is over, well or badly; loading anew doesn't change that. */
    hasEnded: isOwn,
    /** Asks anew. What is shown stays until the answer is there. */
    reload: () => setRun((former) => former + 1),
  };
}

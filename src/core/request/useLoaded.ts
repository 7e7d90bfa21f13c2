import { useEffect, useEffectEvent, useState } from 'react';
import { keepParts } from './keepSame';

interface Ended<T> {
  key?: string;
  run: number;
  content?: T;
}

/** The run of a visit before this one. */
const EARLIER = -1;

/**
 * What one screen loads and shows, for example `useLoaded(id, () => getReport(id))`. The key holds all that the content
 * depends on, the language too where the service translates: with another one the former content goes and a late answer
 * for it is dropped. A load that ends with nothing, or not at all, has failed. It waits as long as `isWanted` is false.
 * What an earlier visit has `stored` for the first key shows until the answer comes.
 */
export function useLoaded<T>(key: unknown, load: () => Promise<T | undefined>, isWanted = true, stored?: T) {
  const wanted = JSON.stringify(key);
  const [run, setRun] = useState(0);
  const [ended, setEnded] = useState<Ended<T> | undefined>(
    () => stored && { key: wanted, run: EARLIER, content: stored },
  );

  const begin = useEffectEvent(async () => load());
  useEffect(() => {
    if (!isWanted) return undefined;
    let isNewest = true;
    const end = (content?: T) => {
      // Content that is asked for again stays when nothing comes
      if (isNewest) {
        setEnded((former) => {
          const own = former?.key === wanted ? former?.content : undefined;
          return { key: wanted, run, content: content === undefined ? own : keepParts(own, content) };
        });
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

import { useEffect, useEffectEvent, useState } from 'react';
import { keepParts } from './keepSame';
import type { ListReply } from './paging';
import { bodyOf } from './reply';
import type { Answer } from './types';
import { type LoadNext, useFurtherPages } from './useFurtherPages';
import { useSettled, type Wait } from './useSettled';

interface Options<T, Query> {
  wait?: Wait<Query>;
  /** False as long as something is missing that the list is asked for with. */
  isWanted?: boolean;
  /** Only for lists of other servers, or whose further pages are asked for in their own way. */
  loadNext?: LoadNext<T>;
  /** The first page for the first query, as an earlier visit has left it: its rows show until the answer comes. */
  stored?: ListReply<T>;
}

interface Ended<T> {
  query?: string;
  chosen?: string;
  run: object;
  hasFailed: boolean;
  page?: ListReply<T>;
}

/** The run of a visit before this one. */
const EARLIER = {};

/**
 * A list of a server that one screen shows, page after page:
 *
 *     usePagedList((query) => getLeads(id, query), { ordering, term: text.trim() }, { wait: { term: 600 } })
 *
 * The query holds all that the list depends on. When it changes, the list is loaded anew and late answers for the
 * former one are dropped, further pages too. `wait` names what is typed, with the pause in milliseconds that ends the
 * typing: the rows then stay until others arrive. Any other change empties the list at once, since its rows would stand
 * under a wrong heading. Where there is nothing to ask for, `load` gives nothing, and the list is empty.
 */
export function usePagedList<T, Query = undefined>(
  load: (query: Query) => Answer<ListReply<T>> | undefined,
  query?: Query,
  { wait, isWanted = true, loadNext, stored }: Options<T, Query> = {},
) {
  const settled = useSettled(query as Query, wait);
  const [run, setRun] = useState({ isPull: false });
  const [ended, setEnded] = useState<Ended<T> | undefined>(() =>
    stored ? { query: settled.text, chosen: settled.chosen, run: EARLIER, hasFailed: false, page: stored } : undefined,
  );

  const begin = useEffectEvent(async () => {
    const answer = load(settled.value);
    return answer ? bodyOf(await answer) : [];
  });
  const { text, chosen } = settled;
  useEffect(() => {
    if (!isWanted) return undefined;
    let isNewest = true;
    const end = (page?: ListReply<T>) => {
      if (!isNewest) return;
      setEnded((former) => {
        const own = former?.query === text ? former?.page : undefined;
        // Rows that are asked for again stay when nothing comes
        return { query: text, chosen, run, hasFailed: !page, page: page ? keepParts(own, page) : own };
      });
    };
    begin().then(end, () => end());
    return () => {
      isNewest = false;
    };
  }, [isWanted, text, chosen, run]);

  const isOwn = ended !== undefined && ended.query === text;
  const isUnderWay = !isOwn || ended.run !== run;
  const isThere = isOwn && Boolean(ended.page);
  const isShown = isThere || (isUnderWay && ended?.chosen === chosen);

  const first = isShown ? ended?.page : undefined;

  return {
    ...useFurtherPages(first, loadNext),
    /** The first page as it came, for whoever stores it. */
    first,
    /** The first rows for this query are on their way; those of a text typed before may still be shown. */
    isLoading: isUnderWay && !isThere,
    /** The user has pulled the list down. */
    isRefreshing: isUnderWay && isThere && run.isPull,
    /** The first rows did not come: `reload` asks for them again. Rows that were there stay. */
    hasFailed: !isUnderWay && ended.hasFailed,
    /** Asks anew from the first page; what is shown stays until the answer is there. */
    reload: () => setRun({ isPull: false }),
    /** The same for a list that is pulled down, which then shows that it is busy. */
    refresh: () => setRun({ isPull: true }),
  };
}

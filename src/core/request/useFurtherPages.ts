import { useRef, useState } from 'react';
import { countOf, getNextRequest, type ListReply, nextOf, rowsOf } from './paging';
import { bodyOf } from './reply';
import type { Answer } from './types';

interface Pages<T> {
  /** The first page. Another one begins another list, to which no former page is added. */
  first: ListReply<T>;
  rows: T[];
  next?: string;
  total: number;
  more?: 'loading' | 'failed';
}

export type LoadNext<T> = (address: string) => Answer<ListReply<T>>;

const startAt = <T>(first: ListReply<T>): Pages<T> => ({
  first,
  rows: rowsOf(first),
  next: nextOf(first),
  total: countOf(first),
});

/** A list whose first page is at hand: its rows, and after them those of the pages that are scrolled to. */
export function useFurtherPages<T>(first: ListReply<T>, loadNext: LoadNext<T> = getNextRequest) {
  const [held, setPages] = useState(() => startAt(first));
  const pages = held.first === first ? held : startAt(first);
  if (pages !== held) setPages(pages);
  const asking = useRef<ListReply<T>>(undefined);

  const loadMore = async () => {
    const { next } = pages;
    if (!next || asking.current === first) return;
    const change = (changed: (now: Pages<T>) => Partial<Pages<T>>) =>
      setPages((now) => (now.first === first && now.next === next ? { ...now, ...changed(now) } : now));

    asking.current = first;
    change(() => ({ more: 'loading' }));
    const page = bodyOf(await loadNext(next).catch(() => undefined));
    if (asking.current === first) asking.current = undefined;
    change(({ rows }) => {
      if (!page) return { more: 'failed' };
      const longer = [...rows, ...rowsOf(page)];
      return { rows: longer, next: nextOf(page), total: Math.max(countOf(page), longer.length), more: undefined };
    });
  };

  return {
    rows: pages.rows,
    /** Of all pages together, as far as the service tells. */
    total: pages.total,
    isLoadingMore: pages.more === 'loading',
    /** A further page did not come: `loadMore` asks for it again. */
    hasMoreFailed: pages.more === 'failed',
    loadMore,
    /** Puts what `change` gives in the place of each row; a row for which it gives nothing goes. */
    changeRows: (change: (row: T) => T | undefined) =>
      setPages((now) => {
        const rows = now.rows.map(change).filter((row) => row !== undefined);
        return { ...now, rows, total: now.total - (now.rows.length - rows.length) };
      }),
  };
}

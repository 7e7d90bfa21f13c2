import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { bodyOf } from '../../foundation/access';
import { getNextRequest, nextOf, rowsOf } from './paging';
import type { Answer, Page } from './types';

interface Rows<T> {
  rows: T[];
  /** The address of the next page. */
  next?: string;
}

const quietly = async <T>(answer: Answer<T>): Promise<T | undefined> => bodyOf(await answer.catch(() => undefined));

/**
 * A list of the service that one screen shows, page after page. A load that fails keeps the rows: the next pull, or the
 * next scroll to the end, tries again.
 */
export function usePagedList<T>(loadFirst: () => Answer<Page<T>>) {
  const [list, setList] = useState<Rows<T>>({ rows: [] });
  const [isLoading, setLoading] = useState(true);
  const [hasFailed, setFailed] = useState(false);
  const [isLoadingMore, setLoadingMore] = useState(false);
  const isAsking = useRef(false);

  const reload = async () => {
    setFailed(false);
    setLoading(!list.rows.length);
    const page = await quietly(loadFirst());
    if (page) setList({ rows: rowsOf(page), next: nextOf(page) });
    setFailed(!page);
    setLoading(false);
  };

  const loadMore = async () => {
    if (!list.next || isAsking.current) return;
    isAsking.current = true;
    setLoadingMore(true);
    const page = await quietly(getNextRequest<T>(list.next));
    isAsking.current = false;
    setLoadingMore(false);
    // A page belongs to the list that named it
    if (page) setList((now) => (now === list ? { rows: [...list.rows, ...rowsOf(page)], next: nextOf(page) } : now));
  };

  const loadAtFirst = useEffectEvent(reload);
  useEffect(() => {
    loadAtFirst();
  }, []);

  return { rows: list.rows, isLoading, hasFailed, isLoadingMore, reload, loadMore };
}

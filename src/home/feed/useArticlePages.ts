import { useRef, useState } from 'react';
import { getNextArticles } from '../../core/content/endpoints';
import type { Article, ArticleFeed } from '../../core/content/records';
import { useAppSelector } from '../../core/store/hooks';
import { bodyOf } from '../../foundation/access';
import { arrayFormat } from '../../foundation/formats/lists';

interface Pages {
  /** The stored first page, to which the further ones belong. */
  first: ArticleFeed;
  further: Article[];
  next?: string | null;
}

const nextOf = ({ meta }: ArticleFeed) => meta?.pagination?.links?.next;
const startAt = (first: ArticleFeed): Pages => ({ first, further: [], next: nextOf(first) });

/** The articles of the store, and after them what this screen has scrolled to. */
export function useArticlePages() {
  const { loading, data: first } = useAppSelector(({ global }) => global.articles);
  const [held, setPages] = useState(() => startAt(first));
  const pages = held.first === first ? held : startAt(first);
  const [isLoadingMore, setLoadingMore] = useState(false);
  const isAsking = useRef(false);

  const loadMore = async () => {
    if (!pages.next || loading || isAsking.current) return;
    isAsking.current = true;
    setLoadingMore(true);
    const body = bodyOf(await getNextArticles(pages.next));
    isAsking.current = false;
    setLoadingMore(false);
    if (!body) return;
    // Dropped when the first page has been replaced meanwhile
    setPages({ first, further: [...pages.further, ...arrayFormat(body.data)], next: nextOf(body) });
  };

  return {
    articles: [...arrayFormat(first.data), ...pages.further],
    loading,
    /** The service has answered before, be it with nothing. */
    isKnown: Boolean(first.meta),
    isLoadingMore,
    loadMore,
  };
}

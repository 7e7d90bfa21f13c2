import { getNextArticles } from '../../core/content/endpoints';
import type { Article } from '../../core/content/records';
import { useFurtherPages } from '../../core/request/useFurtherPages';
import { useAppSelector } from '../../core/store/hooks';

/** The articles of the store, and after them what this screen has scrolled to. */
export function useArticlePages() {
  const { loading, data: first } = useAppSelector(({ global }) => global.articles);
  return {
    ...useFurtherPages<Article>(first, getNextArticles),
    loading,
    /** The service has answered before, be it with nothing. */
    isKnown: Boolean(first.meta),
  };
}

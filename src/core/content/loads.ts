import { useLanguage } from '../../foundation/texts/perLanguage';
import type { NotificationRecord } from '../account/records';
import { usePagedList } from '../request/usePagedList';
import { getArticles, getNextArticles, getNotifications } from './endpoints';
import type { Article } from './records';

/** What the service tells this user, in the language of the request. Each mode has its own. */
export const useNotifications = () =>
  usePagedList<NotificationRecord>(getNotifications, undefined, {
    key: ['notifications', useLanguage()],
    isStored: true,
  });

export function useArticles() {
  const language = useLanguage();
  return usePagedList<Article>(() => getArticles(language), undefined, {
    key: ['articles', language],
    loadNext: getNextArticles,
    isStored: true,
  });
}

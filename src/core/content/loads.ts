import { USER_PEMISSION, userType } from '../../foundation/constants/permissions';
import { useLanguage } from '../../foundation/texts/perLanguage';
import type { NotificationRecord, Suggestion } from '../account/records';
import { fetchList, fetchLoad } from '../request/loads';
import { rowsIn } from '../request/paging';
import { bodyOf } from '../request/reply';
import { useLoaded } from '../request/useLoaded';
import { usePagedList } from '../request/usePagedList';
import { canAccessFeature } from '../session/access';
import { getState } from '../store/storeAccess';
import {
  getArticles,
  getListPersonalizedFinding,
  getListSuggestionForYou,
  getNextArticles,
  getNotifications,
  getSurveyQuestions,
} from './endpoints';
import type { Article, Survey } from './records';

const notificationsKey = ['notifications'] as const;

/** What the service tells this user, in the language of the request. Each mode has its own. */
export const useNotifications = () =>
  usePagedList<NotificationRecord>(getNotifications, undefined, {
    key: notificationsKey,
    isStored: true,
  });
export const fetchNotifications = () => fetchList(notificationsKey, getNotifications);

export function useArticles() {
  const language = useLanguage();
  return usePagedList<Article>(() => getArticles(language), undefined, {
    key: ['articles'],
    loadNext: getNextArticles,
    isStored: true,
  });
}

const surveysKey = ['surveys'] as const;
const loadSurveys = async (): Promise<Survey[] | undefined> => rowsIn(bodyOf(await getSurveyQuestions()));

/** The surveys that the service has for this user. */
export const useSurveys = (isWanted = true) => useLoaded(surveysKey, loadSurveys, isWanted, true);
export const fetchSurveys = async (begin = Date.now()) =>
  canAccessFeature(USER_PEMISSION.ACCESS_SURVEY) ? fetchLoad(surveysKey, loadSurveys, { since: begin }) : undefined;

/** Who has a report gets findings from it, everybody else suggestions. */
const suggestionsFor = (hasReport: boolean) => ({
  key: ['suggestions', hasReport] as const,
  load: () => (hasReport ? getListPersonalizedFinding() : getListSuggestionForYou()),
});

/** What the home page advises, page after page. */
export function useSuggestions(hasReport: boolean) {
  const { key, load } = suggestionsFor(hasReport);
  return usePagedList<Suggestion>(load, undefined, { key, isStored: true });
}
export async function fetchSuggestions(begin: number): Promise<void> {
  if (!canAccessFeature(USER_PEMISSION.ACCESS_NEW_HOMEPAGE)) return;
  const { user_type } = getState().userprofile.userprofile;
  const { key, load } = suggestionsFor(user_type === userType.USER_TYPE_ISSUED_REPORT);
  await fetchList(key, load, { since: begin });
}

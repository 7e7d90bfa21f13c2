import { USER_PEMISSION } from '../../foundation/constants/permissions';
import { arrayFormat } from '../../foundation/formats/lists';
import { currentLanguage } from '../../foundation/texts/i18n';
import { useLanguage } from '../../foundation/texts/perLanguage';
import type { NotificationRecord } from '../account/records';
import { fetchLoad } from '../request/loads';
import { responseSuccess } from '../request/reply';
import { useLoaded } from '../request/useLoaded';
import { usePagedList } from '../request/usePagedList';
import { canAccessFeature } from '../session/access';
import { getArticles, getNextArticles, getNotifications, getSurveyQuestions } from './endpoints';
import type { Article, Survey } from './records';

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

const surveysKey = (language: string) => ['surveys', language] as const;
async function loadSurveys(): Promise<Survey[] | undefined> {
  const reply = await getSurveyQuestions();
  return responseSuccess(reply) ? arrayFormat(reply?.data?.results) : undefined;
}

/** The surveys that the service has for this user. */
export const useSurveys = (isWanted = true) => useLoaded(surveysKey(useLanguage()), loadSurveys, isWanted, true);
export const fetchSurveys = async () =>
  canAccessFeature(USER_PEMISSION.ACCESS_SURVEY)
    ? fetchLoad(surveysKey(currentLanguage()), loadSurveys, { isStored: true })
    : undefined;

import type { Id } from '../../foundation/id';
import type { CorporateCard, NotificationRecord, Suggestion } from '../account/records';
import { path } from '../request/path';
import service from '../request/serviceClient';
import type { Page, QueryRecord } from '../request/types';
import { getApiForApp, getApiForArticle, getApiForArticleNext, getApiForWeb } from '../request/webContent';
import type {
  Article,
  ArticleFeed,
  Content,
  Faq,
  FeedbackForm,
  FeedbackGroup,
  FeedbackPayload,
  FindingTopic,
  OnboardingQuestion,
  OnboardingSurvey,
  PreConsultationSurvey,
  Survey,
  SurveyAnswer,
  UserManualCategory,
  WebPage,
} from './records';

// Notifications

export const getNotifications = () => service.call<Page<NotificationRecord>>({ url: '/api/v1/mobile-notification/' });

export const readNotification = (notificationId: Id) =>
  service.call({ url: path`/api/v1/mobile-notification/${notificationId}/read/`, method: 'POST' });

export const markAllReadNotification = () =>
  service.call({ url: '/api/v1/mobile-notification/mark-all-read/', method: 'POST' });

/** They have been seen: the badge goes. */
export const pendingAllNotification = () =>
  service.call({ url: '/api/v1/mobile-notification/mark-not-pending/', method: 'POST' });

// The home page

export const getCorporateCard = (corporationId: Id) =>
  service.call<CorporateCard>({ url: path`/api/v1/corporate/${corporationId}/promotion-card/` });

/** For users without reports. The query of a next page's address gives the further pages, here and below. */
export const getListSuggestionForYou = (params?: QueryRecord) =>
  service.call<Page<Suggestion>>({ url: '/api/v1/suggestion-for-you/', params });

/** For users with reports. */
export const getListPersonalizedFinding = (params?: QueryRecord) =>
  service.call<Page<Suggestion>>({ url: '/api/v1/personalized-finding/', params });

export const getPersonalizedTopics = () => service.call<FindingTopic[]>({ url: '/api/v1/personalized-finding-topic/' });

// Surveys

export const getSurveyQuestions = () => service.call<Page<Survey>>({ url: '/api/v2/survey/' });

/** The reply is the whole survey as it stands now. */
export const sendSurveyAnswerQuestion = (surveyId: Id, questionId: Id, data: SurveyAnswer) =>
  service.call<Survey>({ url: path`/api/v2/survey/${surveyId}/question/${questionId}/answer/`, method: 'POST', data });

// The onboarding survey comes before the sign-in is stored, so its functions are handed the token. Types: 1, 2.

export const getSurveyQuestionOnBoarding = (questionType: number, access_token?: string) =>
  service.call<OnboardingSurvey>({ url: path`/api/v1/survey/?question_type=${questionType}`, access_token });

/** The reply is the set of questions with the answers saved so far. */
export const sendSurveyAnswerOnBoarding = (data: SurveyAnswer & { question_id: Id }, access_token?: string) =>
  service.call<OnboardingQuestion[]>({ url: '/api/v1/survey/answer/', method: 'POST', data, access_token });

/** Ends one of the two sets. */
export const skipSurveyOptionOnBoarding = (access_token: string | undefined, question_type: number) =>
  service.call({ url: '/api/v1/survey/finish/', method: 'POST', data: { question_type }, access_token });

// Before and after a consultation

export const getGroupsQuestionsSurvey = (params: { customer_id: Id; appointment_id: Id }) =>
  service.call<PreConsultationSurvey>({
    url: '/api/v1/list-pre-consultation-survey/get-groups-questions/',
    params,
  });

/** Saves answers. */
export const updatePreConsultationSurvey = (data: FeedbackPayload) =>
  service.call({ url: '/api/v1/list-pre-consultation-survey/answer/', method: 'POST', data });

/** Ends a group, or the whole survey. */
export const submitGroupPreConsultation = (data: FeedbackPayload) =>
  service.call({ url: '/api/v1/list-pre-consultation-survey/submit-groups-questions/', method: 'POST', data });

/** Ends the first group, whose answers decide which others follow. */
export const submitExpandedQuestion = (data: FeedbackPayload) =>
  service.call<{ result?: { groups?: FeedbackGroup[] } }>({
    url: '/api/v1/list-pre-consultation-survey/submit-initial-question/',
    method: 'POST',
    data,
  });

export const getFeedbackQuestions = (personId: Id, appointmentId: Id) =>
  service.call<FeedbackForm>({
    url: path`/api/v1/counselling-feedback/?customer_id=${personId}&appointment_id=${appointmentId}`,
  });

export const updateFeedbackQuestions = (data: FeedbackPayload) =>
  service.call({ url: '/api/v1/counselling-feedback/answer/', method: 'POST', data });

// Public content: nothing comes when it fails

export const getArticles = (language: string) => getApiForArticle<ArticleFeed>('v1/news/articles', language);

export const getNextArticles = (address: string) => getApiForArticleNext<ArticleFeed>(address);

export const getArticle = (articleId: Id, language: string) =>
  getApiForArticle<Content<Article>>(path`v1/news/articles/${articleId}`, language);

export const getFaq = () => getApiForWeb<Content<Faq[]>>('/v1/faq/items/', { limit: 0 });

export const getUserManual = () =>
  getApiForWeb<Content<UserManualCategory[]>>('/v1/user-manual/categories', { include: 'posts' });

/** A page of the web site, by its number there. */
export const getWebPage = (pageId: Id) => getApiForApp<WebPage>(path`/wp-json/wp/v2/pages/${pageId}`);

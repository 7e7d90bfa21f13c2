import { checkRequests, record, startListening } from '../../../testing/requests';
import { parse_query_string } from '../../foundation/formats/addresses';
import * as content from './endpoints';

checkRequests(content, {
  getNotifications: [[], 'GET /api/v1/mobile-notification/'],
  readNotification: [[7], 'POST /api/v1/mobile-notification/7/read/'],
  markAllReadNotification: [[], 'POST /api/v1/mobile-notification/mark-all-read/'],
  pendingAllNotification: [[], 'POST /api/v1/mobile-notification/mark-not-pending/'],
  getCorporateCard: [[7], 'GET /api/v1/corporate/7/promotion-card/'],
  getListSuggestionForYou: [[], 'GET /api/v1/suggestion-for-you/'],
  getListPersonalizedFinding: [
    [parse_query_string('https://elsewhere.example/x/?page=2&topic_id=1')],
    'GET /api/v1/personalized-finding/?page=2&topic_id=1',
  ],
  getPersonalizedTopics: [[], 'GET /api/v1/personalized-finding-topic/'],
  getSurveyQuestions: [[], 'GET /api/v2/survey/'],
  sendSurveyAnswerQuestion: [[7, 8, record], 'POST /api/v2/survey/7/question/8/answer/', record],
  getSurveyQuestionOnBoarding: [[2, 'given'], 'GET /api/v1/survey/?question_type=2'],
  sendSurveyAnswerOnBoarding: [[record, 'given'], 'POST /api/v1/survey/answer/', record],
  skipSurveyOptionOnBoarding: [['given', 2], 'POST /api/v1/survey/finish/', { question_type: 2 }],
  getGroupsQuestionsSurvey: [
    [{ customer_id: 7, appointment_id: 8 }],
    'GET /api/v1/list-pre-consultation-survey/get-groups-questions/?customer_id=7&appointment_id=8',
  ],
  submitGroupPreConsultation: [[record], 'POST /api/v1/list-pre-consultation-survey/submit-groups-questions/', record],
  submitExpandedQuestion: [[record], 'POST /api/v1/list-pre-consultation-survey/submit-initial-question/', record],
  updatePreConsultationSurvey: [[record], 'POST /api/v1/list-pre-consultation-survey/answer/', record],
  getFeedbackQuestions: [[7, 8], 'GET /api/v1/counselling-feedback/?customer_id=7&appointment_id=8'],
  updateFeedbackQuestions: [[record], 'POST /api/v1/counselling-feedback/answer/', record],
  getArticles: [['vi'], 'GET /web/v1/news/articles'],
  getNextArticles: [['https://elsewhere.example/web/v1/news/articles?page=2'], 'GET /web/v1/news/articles?page=2'],
  getArticle: [[7, 'vi'], 'GET /web/v1/news/articles/7'],
  getFaq: [[], 'GET /web/v1/faq/items/?limit=0'],
  getUserManual: [[], 'GET /web/v1/user-manual/categories?include=posts'],
  getWebPage: [[20010], 'GET /site/wp-json/wp/v2/pages/20010'],
});

it('the onboarding survey is signed by the token that it is handed', async () => {
  const { sent } = await startListening();
  await content.getSurveyQuestionOnBoarding(1, 'given');
  await content.sendSurveyAnswerOnBoarding({ question_id: 1, answer_ids: [], is_skipped: true }, 'given');
  await content.skipSurveyOptionOnBoarding('given', 1);
  expect(sent.map(({ headers }) => headers.Authorization)).toEqual(['Token given', 'Token given', 'Token given']);
});

import { USER_PEMISSION } from '../../foundation/constants/permissions';
import { arrayFormat } from '../../foundation/formats/lists';
import { actionGetTestReportsFailed } from '../reports/reportsSlice';
import { sagaGetListTestReport } from '../reports/workers';
import { canAccessFeature, checkAffiliateMode } from '../session/access';
import { getConfigData } from '../session/endpoints';
import { newest } from '../store/answers';
import { on, put, type Worker, watchLatest, watchQueue } from '../store/effects';
import { getState } from '../store/storeAccess';
import { getArticles, getSurveyQuestions } from './endpoints';
import {
  actionGetArticles,
  actionGetArticlesFailed,
  actionGetConfigFailed,
  actionGetSurveyList,
  actionUpdateArticles,
  actionUpdateConfigData,
  actionUpdateSurveyList,
} from './globalSlice';

const loadArticles = newest(getArticles);
const loadSurveys = newest(getSurveyQuestions, {});
const loadConfig = newest(getConfigData);

export function* sagaGetArticles(): Worker {
  const { body } = yield* loadArticles(getState().app.language);
  yield* put(body ? actionUpdateArticles(body) : actionGetArticlesFailed());
}

/** Without the permission the callback is never called: its caller asks for the permission first. */
export function* sagaGetSurveyList(action?: ReturnType<typeof actionGetSurveyList>): Worker {
  if (!canAccessFeature(USER_PEMISSION.ACCESS_SURVEY)) return;
  const { body } = yield* loadSurveys();
  const surveys = arrayFormat(body?.results);
  if (body) yield* put(actionUpdateSurveyList(surveys));
  action?.payload?.(surveys[0]?.questions ?? []);
}

/** The report cards follow at once: whether they show at all is what the configuration tells. */
export function* sagaGetConfigVersionData(): Worker {
  const [isAdvocateMode] = checkAffiliateMode();
  const { body, failed } = yield* loadConfig();
  if (body) yield* put(actionUpdateConfigData(body));
  else if (failed) yield* put(actionGetConfigFailed());
  if (canAccessFeature(USER_PEMISSION.ACCESS_NEW_HOMEPAGE) && !isAdvocateMode) {
    yield* sagaGetListTestReport();
  } else {
    yield* put(actionGetTestReportsFailed());
  }
}

export function* globalSaga(): Worker {
  yield* watchLatest(actionGetArticles, sagaGetArticles);
  // A newer request must not end one whose caller waits for the questions
  yield* watchQueue(on(actionGetSurveyList, sagaGetSurveyList));
}

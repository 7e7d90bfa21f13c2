import { USER_PEMISSION } from '../../foundation/constants/permissions';
import { arrayFormat } from '../../foundation/formats/lists';
import { actionGetTestReportsFailed } from '../reports/reportsSlice';
import { sagaGetListTestReport } from '../reports/workers';
import { canAccessFeature, checkAffiliateMode } from '../session/access';
import { getConfigData } from '../session/endpoints';
import { newest } from '../store/answers';
import { on, put, type Worker, watchQueue } from '../store/effects';
import { getSurveyQuestions } from './endpoints';
import {
  actionGetConfigFailed,
  actionGetSurveyList,
  actionUpdateConfigData,
  actionUpdateSurveyList,
} from './globalSlice';

const loadSurveys = newest(getSurveyQuestions, {});
const loadConfig = newest(getConfigData);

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
  // A newer request must not end one whose caller waits for the questions
  yield* watchQueue(on(actionGetSurveyList, sagaGetSurveyList));
}

import { USER_PEMISSION } from '../../foundation/constants/permissions';
import { fetchReportCards } from '../reports/loads';
import { canAccessFeature, checkAffiliateMode } from '../session/access';
import { getConfigData } from '../session/endpoints';
import { newest } from '../store/answers';
import { call, put, type Worker } from '../store/effects';
import { actionGetConfigFailed, actionUpdateConfigData } from './globalSlice';

const loadConfig = newest(getConfigData);

/** The report cards follow at once: whether they show at all is what the configuration tells. */
export function* sagaGetConfigVersionData(): Worker {
  const begin = Date.now();
  const [isAdvocateMode] = checkAffiliateMode();
  const { body, failed } = yield* loadConfig();
  if (body) yield* put(actionUpdateConfigData(body));
  else if (failed) yield* put(actionGetConfigFailed());
  if (canAccessFeature(USER_PEMISSION.ACCESS_NEW_HOMEPAGE) && !isAdvocateMode) {
    yield* call(fetchReportCards, begin);
  }
}

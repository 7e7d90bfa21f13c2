import { USER_PEMISSION } from '../../foundation/constants/permissions';
import { getProfileHaveMiniGenetic } from '../../foundation/formats/lists';
import type { Id } from '../../foundation/id';
import { fetchPersons } from '../profiles/loads';
import type { TrackingProfile } from '../profiles/records';
import { canAccessFeature } from '../session/access';
import { attempt, newest } from '../store/answers';
import { call, put, type Worker, watchLatest } from '../store/effects';
import { getState } from '../store/storeAccess';
import {
  getCustomerGeneticProfile,
  getListTestReport,
  getListTestReportNext,
  getSampleReport,
  previewReports,
} from './endpoints';
import {
  actionGetMiniGenetic,
  actionGetPreviewReports,
  actionGetPreviewReportsFailed,
  actionGetSampleReportsFailed,
  actionGetTestReports,
  actionGetTestReportsFailed,
  actionUpdateMiniGenetic,
  actionUpdatePreviewReports,
  actionUpdateSampleReports,
  actionUpdateTestReports,
} from './reportsSlice';

const loadTestReports = newest(getListTestReport);
const loadPreviews = newest(previewReports);
const loadSamples = newest(getSampleReport);
const loadChosenPerson = newest(getCustomerGeneticProfile);
const loadShownPerson = newest(getCustomerGeneticProfile);

export function* sagaGetListTestReport(): Worker {
  const { body, isOutdated } = yield* loadTestReports();
  if (isOutdated) return;
  yield* put(Array.isArray(body?.results) ? actionUpdateTestReports(body) : actionGetTestReportsFailed());
}

export function* sagaLoadMoreTestReport({ payload }: ReturnType<typeof actionGetTestReports>): Worker {
  if (!payload?.next) {
    yield* sagaGetListTestReport();
    return;
  }
  const before = getState().reports.testReports.results;
  const { body } = yield* attempt(getListTestReportNext, payload.next);
  // A page belongs to the list that named it
  const isSameList = getState().reports.testReports.results === before;
  yield* put(
    Array.isArray(body?.results) && payload.results && isSameList
      ? actionUpdateTestReports({ ...body, results: [...payload.results, ...body.results] })
      : actionGetTestReportsFailed(),
  );
}

export function* sagaGetPreviewReports(): Worker {
  const { body, isOutdated } = yield* loadPreviews();
  if (isOutdated) return;
  yield* put(body ? actionUpdatePreviewReports(body) : actionGetPreviewReportsFailed());
}

export function* sagaGetSampleReportList(): Worker {
  const { body, isOutdated } = yield* loadSamples();
  if (isOutdated) return;
  yield* put(Array.isArray(body) ? actionUpdateSampleReports(body) : actionGetSampleReportsFailed());
}

/** The user's own profile when it can be shown, else the one with the latest report. */
function personToShow(tested: readonly TrackingProfile[] | undefined): Id | undefined {
  const persons = getProfileHaveMiniGenetic(tested);
  const ownId = getState().userprofile.userprofile.tessaron_id?.toUpperCase();
  const own = ownId ? persons.findLast(({ tessaron_id }) => tessaron_id === ownId) : undefined;
  return (own ?? persons[0])?.id;
}

export function* sagaGetMiniGenetic(action?: ReturnType<typeof actionGetMiniGenetic>): Worker {
  if (!canAccessFeature(USER_PEMISSION.ACCESS_MINI_GENETIC_PROFILE)) return;
  const { idCustomer, setLoadingHome } = action?.payload ?? {};
  // The card shows one of these persons, and nobody may have opened their page yet
  const tested = yield* call(fetchPersons);
  const { idSelected: shown } = getState().reports.miniGenetic;
  const id = idCustomer ?? shown ?? personToShow(tested);
  setLoadingHome?.(true);
  if (id) {
    const { body } = yield* idCustomer ? loadChosenPerson(id) : loadShownPerson(id);
    // A refresh never takes the place of a person whom the user has chosen meanwhile
    const isWanted = idCustomer || getState().reports.miniGenetic.idSelected === shown;
    if (body && isWanted) yield* put(actionUpdateMiniGenetic({ data: body, idSelected: id }));
  }
  setLoadingHome?.(false);
}

export function* reportsSaga(): Worker {
  yield* watchLatest(actionGetTestReports, sagaLoadMoreTestReport);
  yield* watchLatest(actionGetPreviewReports, sagaGetPreviewReports);
  yield* watchLatest(actionGetMiniGenetic, sagaGetMiniGenetic);
}

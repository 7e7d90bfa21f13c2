import { attempt, newest } from '../store/answers';
import { put, type Worker, watchLatest } from '../store/effects';
import { getState } from '../store/storeAccess';
import { getListTestReport, getListTestReportNext, getSampleReport, previewReports } from './endpoints';
import {
  actionGetPreviewReports,
  actionGetPreviewReportsFailed,
  actionGetSampleReportsFailed,
  actionGetTestReports,
  actionGetTestReportsFailed,
  actionUpdatePreviewReports,
  actionUpdateSampleReports,
  actionUpdateTestReports,
} from './reportsSlice';

const loadTestReports = newest(getListTestReport);
const loadPreviews = newest(previewReports);
const loadSamples = newest(getSampleReport);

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

export function* reportsSaga(): Worker {
  yield* watchLatest(actionGetTestReports, sagaLoadMoreTestReport);
  yield* watchLatest(actionGetPreviewReports, sagaGetPreviewReports);
}

import { delay, take, takeEvery } from 'redux-saga/effects';
import { actionUpdateUserProfile } from '../account/userProfileSlice';
import { call, type Worker } from '../store/effects';
import { getState } from '../store/storeAccess';
import { answerKept, unsentOf } from './answersSlice';
import { sendUnsentAnswers } from './sendAnswer';

/** Long enough for the page on which an answer is given to send it by itself. */
const PAUSE_MS = 30_000;

const isAnythingUnsent = () => Object.keys(unsentOf(getState().answers)).length > 0;

/** Brings the service the answers that a page left behind: at the start of the client, and until they have arrived. */
export function* answersSaga(): Worker {
  // Those of an earlier session come back with the user's profile
  yield takeEvery(actionUpdateUserProfile.type, sendUnsentAnswers);
  while (true) {
    yield* call(sendUnsentAnswers);
    if (!isAnythingUnsent()) yield take(answerKept.type);
    yield delay(PAUSE_MS);
  }
}

import { outdate } from '../request/loads';
import { call, type Worker, watchLatest } from '../store/effects';
import { actionGetListBooking } from './bookingSlice';

function* askAnew(): Worker {
  yield* call(() => outdate('sessions', 'ownedTime'));
}

/** Messages that arrive, and payments that end, have changed the sessions elsewhere. */
export function* bookingSaga(): Worker {
  yield* watchLatest(actionGetListBooking, askAnew);
}

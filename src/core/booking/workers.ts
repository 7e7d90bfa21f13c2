import { arrayFormat } from '../../foundation/formats/lists';
import { newest } from '../store/answers';
import { put, type Worker, watchLatest } from '../store/effects';
import { actionGetListBooking, actionUpdateListBooking, bookingsFailed } from './bookingSlice';
import { requestBookings } from './getBookings';

const loadBookings = newest(requestBookings, {});

export function* sagaGetBookingInfo(): Worker {
  const { body, failed } = yield* loadBookings();
  if (failed) yield* put(bookingsFailed());
  if (!body) return;
  yield* put(
    actionUpdateListBooking({
      available: arrayFormat(body.available),
      available_q_and_a: arrayFormat(body.available_q_and_a),
      incoming: arrayFormat(body.incoming),
      done: arrayFormat(body.done),
    }),
  );
}

export function* bookingSaga(): Worker {
  yield* watchLatest(actionGetListBooking, sagaGetBookingInfo);
}

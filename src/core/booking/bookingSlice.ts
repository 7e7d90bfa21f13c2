import { createAction, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { actionClearData } from '../store/sharedActions';
import type { PurchaseDoubt } from './buySession';
import type { Wanted } from './findSession';
import type { Appointment, BookableProfile } from './records';

interface BookingState {
  booking: {
    available: BookableProfile[];
    available_q_and_a?: BookableProfile[];
    /** Missing until the lists have come for the first time. */
    incoming?: Appointment[];
    done: Appointment[];
  };
  /** The last load brought nothing. What had come before it stays. */
  hasFailed: boolean;
  /** Asked for without an answer: it may be booked. */
  doubtful?: Wanted;
  /** The same for time that has to be paid. */
  doubtfulPurchase?: PurchaseDoubt;
}

const initialState: BookingState = { booking: { available: [], done: [] }, hasFailed: false };

export const actionGetListBooking = createAction('booking/actionGetListBooking');

const bookingSlice = createSlice({
  name: 'booking',
  initialState,
  reducers: {
    actionUpdateListBooking: (state, { payload }: PayloadAction<Partial<BookingState['booking']>>) => {
      Object.assign(state.booking, payload);
    },
    bookingsFailed: (state) => {
      state.hasFailed = true;
    },
    actionSetDoubtful: (state, { payload }: PayloadAction<Wanted | undefined>) => {
      state.doubtful = payload;
    },
    actionSetDoubtfulPurchase: (state, { payload }: PayloadAction<PurchaseDoubt | undefined>) => {
      state.doubtfulPurchase = payload;
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(actionGetListBooking, (state) => {
        state.hasFailed = false;
      })
      .addCase(actionClearData, () => initialState),
});

export const { actionSetDoubtful, actionSetDoubtfulPurchase, actionUpdateListBooking, bookingsFailed } =
  bookingSlice.actions;
export default bookingSlice.reducer;

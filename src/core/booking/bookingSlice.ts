import { createAction, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { actionClearData } from '../store/sharedActions';
import type { Wanted } from './findSession';
import type { Appointment, BookableProfile } from './records';

export interface BookingState {
  booking: {
    available: BookableProfile[];
    available_q_and_a?: BookableProfile[];
    incoming?: Appointment[];
    done: Appointment[];
  };
  /** Asked for without an answer: it may be booked. */
  doubtful?: Wanted;
}

const initialState: BookingState = { booking: { available: [], done: [] } };

const bookingSlice = createSlice({
  name: 'booking',
  initialState,
  reducers: {
    actionUpdateListBooking: (state, { payload }: PayloadAction<Partial<BookingState['booking']>>) => {
      Object.assign(state.booking, payload);
    },
    actionSetDoubtful: (state, { payload }: PayloadAction<Wanted | undefined>) => {
      state.doubtful = payload;
    },
  },
  extraReducers: (builder) => builder.addCase(actionClearData, () => initialState),
});

export const actionGetListBooking = createAction('booking/actionGetListBooking');
export const { actionSetDoubtful, actionUpdateListBooking } = bookingSlice.actions;
export default bookingSlice.reducer;

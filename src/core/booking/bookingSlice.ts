import { createAction, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { actionClearData } from '../store/sharedActions';
import type { Appointment, BookableProfile } from './records';

export interface BookingState {
  booking: {
    available: BookableProfile[];
    available_q_and_a?: BookableProfile[];
    incoming?: Appointment[];
    done: Appointment[];
  };
}

const initialState: BookingState = { booking: { available: [], done: [] } };

const bookingSlice = createSlice({
  name: 'booking',
  initialState,
  reducers: {
    actionUpdateListBooking: (state, { payload }: PayloadAction<Partial<BookingState['booking']>>) => {
      Object.assign(state.booking, payload);
    },
  },
  extraReducers: (builder) => builder.addCase(actionClearData, () => initialState),
});

export const actionGetListBooking = createAction('booking/actionGetListBooking');
export const { actionUpdateListBooking } = bookingSlice.actions;
export default bookingSlice.reducer;

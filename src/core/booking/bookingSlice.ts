import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { actionClearData } from '../store/sharedActions';
import type { PurchaseDoubt } from './buySession';
import type { Wanted } from './findSession';

interface BookingState {
  /** Asked for without an answer: it may be booked. */
  doubtful?: Wanted;
  /** The same for time that has to be paid. */
  doubtfulPurchase?: PurchaseDoubt;
}

const initialState: BookingState = {};

const bookingSlice = createSlice({
  name: 'booking',
  initialState,
  reducers: {
    actionSetDoubtful: (state, { payload }: PayloadAction<Wanted | undefined>) => {
      state.doubtful = payload;
    },
    actionSetDoubtfulPurchase: (state, { payload }: PayloadAction<PurchaseDoubt | undefined>) => {
      state.doubtfulPurchase = payload;
    },
  },
  extraReducers: (builder) => builder.addCase(actionClearData, () => initialState),
});

export const { actionSetDoubtful, actionSetDoubtfulPurchase } = bookingSlice.actions;
export default bookingSlice.reducer;

import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Id } from '../../foundation/id';

interface ReportsState {
  /** Whose genetic profile was chosen for the home page. */
  shownPerson?: Id;
}

const initialState: ReportsState = {};

const reportsSlice = createSlice({
  name: 'reports',
  initialState,
  reducers: {
    actionShowPerson: (state, { payload }: PayloadAction<Id>) => {
      state.shownPerson = payload;
    },
  },
});

export const { actionShowPerson } = reportsSlice.actions;
export default reportsSlice.reducer;

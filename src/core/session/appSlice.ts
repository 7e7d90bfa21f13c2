import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** The user's own choices; they outlast a sign-out. */
export interface AppState {
  /** 1 nightly, 2 production: the server that a development build talks to. */
  serverFlag: number;
  /** "un" while none has been chosen; shows English. */
  language: string;
  /** Absent: the server's default currency. */
  currency?: string;
}

const initialState: AppState = { serverFlag: 1, language: 'un' };

const appSlice = createSlice({
  name: 'app',
  initialState,
  reducers: {
    changeLanguageAction: (state, { payload }: PayloadAction<string>) => {
      state.language = payload;
    },
    changeCurrencyAction: (state, { payload }: PayloadAction<string>) => {
      state.currency = payload;
    },
    switchServer: (state, { payload }: PayloadAction<number>) => {
      state.serverFlag = payload;
    },
  },
});

export const { changeLanguageAction, changeCurrencyAction, switchServer } = appSlice.actions;
export default appSlice.reducer;

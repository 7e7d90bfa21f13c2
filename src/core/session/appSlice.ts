import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { actionClearData } from '../store/sharedActions';

/** What the phone itself keeps; it outlasts a sign-out. */
interface AppState {
  /** 1 nightly, 2 production: the server that a development build talks to. */
  serverFlag: number;
  /** "un" while none has been chosen; shows English. */
  language: string;
  /** Absent: the server's default currency. */
  currency?: string;
  /** The phone's push token is that of a user who has gone: the service may still send them their news. */
  hasFormerPushToken?: boolean;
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
    dropFormerPushToken: (state) => {
      state.hasFormerPushToken = false;
    },
  },
  extraReducers: (builder) =>
    builder.addCase(actionClearData, (state) => {
      state.hasFormerPushToken = true;
    }),
});

export const { changeLanguageAction, changeCurrencyAction, switchServer, dropFormerPushToken } = appSlice.actions;
export default appSlice.reducer;

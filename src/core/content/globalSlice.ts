import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { MobileConfig } from '../session/records';
import { actionClearData } from '../store/sharedActions';

/** What the server says of the client as a whole; the configuration outlasts a sign-out. */
interface GlobalState {
  configData: MobileConfig;
  hasConfigFailed: boolean;
  /** It is the signed-in user's; that of a former user stays until then. */
  isConfigOwn: boolean;
}

const initialState: GlobalState = {
  configData: {},
  hasConfigFailed: false,
  isConfigOwn: false,
};

const globalSlice = createSlice({
  name: 'global',
  initialState,
  reducers: {
    configKept: (state, { payload }: PayloadAction<MobileConfig>) => {
      state.configData = payload;
      state.isConfigOwn = true;
      state.hasConfigFailed = false;
    },
    /** The former one stays. */
    configMissed: (state) => {
      state.hasConfigFailed = true;
    },
  },
  extraReducers: (builder) =>
    builder.addCase(actionClearData, (state) => {
      state.isConfigOwn = false;
    }),
});

export const { configKept, configMissed } = globalSlice.actions;
export default globalSlice.reducer;

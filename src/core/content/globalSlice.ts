import { createAction, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { MobileConfig } from '../session/records';
import { actionClearData } from '../store/sharedActions';
import type { Survey, SurveyQuestion } from './records';

/** What the server says of the client as a whole; the configuration outlasts a sign-out. */
interface GlobalState {
  configData: MobileConfig;
  hasConfigFailed: boolean;
  /** It is the signed-in user's; that of a former user stays until then. */
  isConfigOwn: boolean;
  surveyList: Survey[];
}

const initialState: GlobalState = {
  configData: {},
  hasConfigFailed: false,
  isConfigOwn: false,
  surveyList: [],
};

const globalSlice = createSlice({
  name: 'global',
  initialState,
  reducers: {
    actionUpdateConfigData: (state, { payload }: PayloadAction<MobileConfig>) => {
      state.configData = payload;
      state.isConfigOwn = true;
      state.hasConfigFailed = false;
    },
    /** The former one stays. */
    actionGetConfigFailed: (state) => {
      state.hasConfigFailed = true;
    },
    actionUpdateSurveyList: (state, { payload }: PayloadAction<Survey[]>) => {
      state.surveyList = payload;
    },
  },
  extraReducers: (builder) =>
    builder.addCase(actionClearData, (state) => {
      state.surveyList = [];
      state.isConfigOwn = false;
    }),
});

/** The callback gets the questions of the first survey. */
export const actionGetSurveyList = createAction<((questions: SurveyQuestion[]) => void) | undefined>(
  'global/actionGetSurveyList',
);

export const { actionUpdateConfigData, actionGetConfigFailed, actionUpdateSurveyList } = globalSlice.actions;
export default globalSlice.reducer;

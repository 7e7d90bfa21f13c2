import { createAction, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { MobileConfig } from '../session/records';
import { actionClearData, actionGetAllNeed } from '../store/sharedActions';
import type { ArticleFeed, Survey, SurveyQuestion } from './records';

/** What the server says of the client as a whole; the configuration and the articles outlast a sign-out. */
interface GlobalState {
  articles: { loading: boolean; data: ArticleFeed };
  configData: MobileConfig;
  hasConfigFailed: boolean;
  /** It is the signed-in user's; that of a former user stays until then. */
  isConfigOwn: boolean;
  surveyList: Survey[];
}

const initialState: GlobalState = {
  articles: { loading: false, data: { data: [] } },
  configData: {},
  hasConfigFailed: false,
  isConfigOwn: false,
  surveyList: [],
};

const globalSlice = createSlice({
  name: 'global',
  initialState,
  reducers: {
    actionUpdateArticles: (state, { payload }: PayloadAction<ArticleFeed>) => {
      state.articles = { data: payload, loading: false };
    },
    actionGetArticlesFailed: (state) => {
      state.articles.loading = false;
    },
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
    builder
      .addCase(actionGetAllNeed, (state) => {
        state.articles.loading = true;
      })
      .addCase(actionClearData, (state) => {
        state.surveyList = [];
        state.isConfigOwn = false;
      }),
});

export const actionGetArticles = createAction('global/actionGetArticles');
/** The callback gets the questions of the first survey. */
export const actionGetSurveyList = createAction<((questions: SurveyQuestion[]) => void) | undefined>(
  'global/actionGetSurveyList',
);

export const {
  actionUpdateArticles,
  actionGetArticlesFailed,
  actionUpdateConfigData,
  actionGetConfigFailed,
  actionUpdateSurveyList,
} = globalSlice.actions;
export default globalSlice.reducer;

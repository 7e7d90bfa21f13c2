import { createAction, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Id } from '../../foundation/id';
import type { Page } from '../request/types';
import { actionClearData, actionGetAllNeed } from '../store/sharedActions';
import type { PreviewReports, SampleReport, TestReport } from './records';

interface ReportsState {
  /** The report cards, the pages loaded so far joined. */
  testReports: Required<Page<TestReport>> & {
    loading?: boolean;
    /** None are here, and nobody knows whether there are any. */
    hasFailed?: boolean;
  };
  sampleReports: { loading: boolean; hasFailed?: boolean; list: SampleReport[] };
  previewReports: { loading: boolean; data: PreviewReports };
  /** Whose genetic profile was chosen for the home page. */
  shownPerson?: Id;
}

const initialState: ReportsState = {
  testReports: { results: [], meta: {}, links: {}, loading: false },
  sampleReports: { loading: false, list: [] },
  previewReports: { loading: false, data: {} },
};

const reportsSlice = createSlice({
  name: 'reports',
  initialState,
  reducers: {
    actionGetTestReports: (state, _: PayloadAction<{ next?: string; results?: TestReport[] } | undefined>) => {
      state.testReports.loading = true;
    },
    actionUpdateTestReports: (state, { payload }: PayloadAction<Page<TestReport>>) => {
      state.testReports = { results: [], meta: {}, links: {}, ...payload, loading: false };
    },
    actionGetTestReportsFailed: ({ testReports }) => {
      testReports.loading = false;
      if (!testReports.results.length) testReports.hasFailed = true;
    },
    actionUpdateSampleReports: (state, { payload }: PayloadAction<SampleReport[]>) => {
      state.sampleReports = { list: payload, loading: false };
    },
    actionGetSampleReportsFailed: ({ sampleReports }) => {
      sampleReports.loading = false;
      if (!sampleReports.list.length) sampleReports.hasFailed = true;
    },
    actionUpdatePreviewReports: (state, { payload }: PayloadAction<PreviewReports>) => {
      state.previewReports = { data: payload, loading: false };
    },
    actionGetPreviewReportsFailed: (state) => {
      state.previewReports.loading = false;
    },
    actionShowPerson: (state, { payload }: PayloadAction<Id>) => {
      state.shownPerson = payload;
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(actionGetAllNeed, (state) => {
        state.testReports.loading = true;
        state.previewReports.loading = true;
        state.sampleReports.loading = true;
      })
      .addCase(actionClearData, () => initialState),
});

export const actionGetPreviewReports = createAction('reports/actionGetPreviewReports');

export const {
  actionGetTestReports,
  actionUpdateTestReports,
  actionGetTestReportsFailed,
  actionUpdateSampleReports,
  actionGetSampleReportsFailed,
  actionUpdatePreviewReports,
  actionGetPreviewReportsFailed,
  actionShowPerson,
} = reportsSlice.actions;
export default reportsSlice.reducer;

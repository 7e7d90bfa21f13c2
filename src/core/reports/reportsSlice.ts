import { createAction, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { arrayFormat } from '../../foundation/formats/lists';
import type { Id } from '../../foundation/id';
import type { TrackingProfile } from '../profiles/records';
import type { Page } from '../request/types';
import { actionClearData, actionGetAllNeed } from '../store/sharedActions';
import type { GeneticProfile, PreviewReports, SampleReport, TestReport } from './records';

interface ReportsState {
  /** The report cards, the pages loaded so far joined. */
  testReports: Required<Page<TestReport>> & {
    loading?: boolean;
    /** None are here, and nobody knows whether there are any. */
    hasFailed?: boolean;
  };
  /** The tested persons with their reports. */
  genericReports: { loading: boolean; hasFailed?: boolean; data: Page<TrackingProfile> };
  /** Persons whose registration is confirmed, as they were entered, until the list has them. */
  registered: TrackingProfile[];
  sampleReports: { loading: boolean; hasFailed?: boolean; list: SampleReport[] };
  previewReports: { loading: boolean; data: PreviewReports };
  miniGenetic: { data: GeneticProfile | null; idSelected: Id | null };
}

const initialState: ReportsState = {
  testReports: { results: [], meta: {}, links: {}, loading: false },
  genericReports: { loading: false, data: { results: [] } },
  registered: [],
  sampleReports: { loading: false, list: [] },
  previewReports: { loading: false, data: {} },
  miniGenetic: { data: null, idSelected: null },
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
    actionGetGenericReports: (state) => {
      state.genericReports.loading = true;
    },
    actionUpdateGenericReports: (state, { payload }: PayloadAction<Page<TrackingProfile>>) => {
      state.genericReports = { data: payload, loading: false };
      const kits = arrayFormat(payload.results).map(({ tessaron_id }) => tessaron_id);
      state.registered = state.registered.filter(({ tessaron_id }) => !kits.includes(tessaron_id));
    },
    actionPersonRegistered: (state, { payload }: PayloadAction<TrackingProfile>) => {
      state.registered.push(payload);
    },
    actionGetGenericReportsFailed: (state) => {
      state.genericReports.loading = false;
      state.genericReports.hasFailed = true;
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
    actionUpdateMiniGenetic: (state, { payload }: PayloadAction<Partial<ReportsState['miniGenetic']>>) => {
      Object.assign(state.miniGenetic, payload);
    },
  },
  extraReducers: (builder) =>
    builder
      // Not the tested persons, which this load doesn't bring
      .addCase(actionGetAllNeed, (state) => {
        state.testReports.loading = true;
        state.previewReports.loading = true;
        state.sampleReports.loading = true;
      })
      .addCase(actionClearData, () => initialState),
});

export const actionGetPreviewReports = createAction('reports/actionGetPreviewReports');
export const actionGetMiniGenetic = createAction<
  { idCustomer?: Id; setLoadingHome?: (loading: boolean) => void } | undefined
>('reports/actionGetMiniGenetic');

export const {
  actionGetTestReports,
  actionUpdateTestReports,
  actionGetTestReportsFailed,
  actionGetGenericReports,
  actionUpdateGenericReports,
  actionGetGenericReportsFailed,
  actionPersonRegistered,
  actionUpdateSampleReports,
  actionGetSampleReportsFailed,
  actionUpdatePreviewReports,
  actionGetPreviewReportsFailed,
  actionUpdateMiniGenetic,
} = reportsSlice.actions;
export default reportsSlice.reducer;

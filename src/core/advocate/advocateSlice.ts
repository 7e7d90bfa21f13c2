import { createAction, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { actionClearData } from '../store/sharedActions';
import type {
  AdvocateOrder,
  AdvocateService,
  Branch,
  BranchChart,
  BranchDashboard,
  EarningData,
  Lead,
  LeadCount,
  Organization,
  ServiceProgress,
} from './records';

export interface AffiliateMode {
  /** Switched on by the user; whether the client is in the mode also needs a role in the profile. */
  affiliateMode: boolean;
  /** Support mode: set together with affiliateMode by a supporter of a partner organisation. */
  geneLeadMode: boolean;
  organization?: Organization;
  /** The branch whose corporate data the dashboard shows. */
  managedBranch?: Branch;
}

/** Parts of the dashboard. */
type AdvocatePart =
  'leads' | 'orders' | 'earning' | 'personalChart' | 'service' | 'branchChart' | 'branchDashboard' | 'serviceProgress';

interface AdvocateState {
  affiliate: AffiliateMode;
  leadsList: Lead[];
  loadingLead: boolean;
  advocateOrders: AdvocateOrder[];
  loadingOder: boolean;
  personalChart: BranchChart;
  loadingPersonalChart: boolean;
  earningData: EarningData;
  loadingEarning: boolean;
  advocateService: AdvocateService;
  loadingService: boolean;
  advocateLeadCount: LeadCount;
  branchDataChart: BranchChart;
  loadingBranchChart: boolean;
  branchDataDashboard: BranchDashboard;
  loadingBranchDashboard: boolean;
  serviceProgress: { loading?: boolean; data?: ServiceProgress };
  branchOrders: AdvocateOrder[];
  /** An order of one of the advocate's leads has news. */
  haveNoti: boolean;
  /** What did not come when it was last asked for: nobody knows its figures, not even that they are 0. */
  failed: Partial<Record<AdvocatePart, boolean>>;
}

const initialState: AdvocateState = {
  affiliate: { affiliateMode: false, geneLeadMode: false },
  leadsList: [],
  loadingLead: false,
  advocateOrders: [],
  loadingOder: false,
  personalChart: {},
  loadingPersonalChart: false,
  earningData: {},
  loadingEarning: false,
  advocateService: {},
  loadingService: false,
  advocateLeadCount: {},
  branchDataChart: {},
  loadingBranchChart: false,
  branchDataDashboard: {},
  loadingBranchDashboard: false,
  serviceProgress: {},
  branchOrders: [],
  haveNoti: false,
  failed: {},
};

/** Which parts of the dashboard a load will bring: only their flags go up, and that load lowers them again. */
export interface AdvocateLoad {
  personal: boolean;
  branch: boolean;
}

const advocateSlice = createSlice({
  name: 'advocate',
  initialState,
  reducers: {
    actionLoadingAdvocateData: (state, { payload }: PayloadAction<AdvocateLoad>) => {
      Object.assign(state, {
        leadsList: [],
        advocateOrders: [],
        personalChart: {},
        branchOrders: [],
        advocateService: {},
        earningData: {},
        serviceProgress: { loading: payload.branch, data: {} },
        loadingLead: payload.personal,
        loadingOder: payload.personal,
        loadingPersonalChart: payload.personal,
        loadingEarning: payload.personal,
        loadingService: payload.personal,
        loadingBranchChart: payload.branch,
        loadingBranchDashboard: payload.branch,
        failed: {},
      } satisfies Partial<AdvocateState>);
    },
    actionUpdateListLead: (state, { payload }: PayloadAction<Lead[]>) => {
      state.leadsList = payload;
      state.loadingLead = false;
      state.failed.leads = false;
    },
    actionGetListLeadFailed: (state) => {
      state.loadingLead = false;
      state.failed.leads = true;
    },
    actionUpdatePersonalOrders: (state, { payload }: PayloadAction<AdvocateOrder[]>) => {
      state.advocateOrders = payload;
      state.loadingOder = false;
      state.failed.orders = false;
    },
    actionGetPersonalOrdersFailed: (state) => {
      state.loadingOder = false;
      state.failed.orders = true;
    },
    actionUpdatePersonalEarning: (state, { payload }: PayloadAction<EarningData>) => {
      state.earningData = payload;
      state.loadingEarning = false;
      state.failed.earning = false;
    },
    actionGetPersonalEarningFailed: (state) => {
      state.loadingEarning = false;
      state.failed.earning = true;
    },
    actionUpdatePersonalChart: (state, { payload }: PayloadAction<BranchChart>) => {
      state.personalChart = payload;
      state.loadingPersonalChart = false;
      state.failed.personalChart = false;
    },
    actionGetPersonalChartFailed: (state) => {
      state.loadingPersonalChart = false;
      state.failed.personalChart = true;
    },
    actionUpdateListAdvocateService: (state, { payload }: PayloadAction<AdvocateService>) => {
      state.advocateService = payload;
      state.loadingService = false;
      state.failed.service = false;
    },
    actionGetListAdvocateServiceFailed: (state) => {
      state.loadingService = false;
      state.failed.service = true;
    },
    actionUpdateAdvocateLeadCount: (state, { payload }: PayloadAction<LeadCount>) => {
      state.advocateLeadCount = payload;
    },
    actionUpdateBranchDataChart: (state, { payload }: PayloadAction<BranchChart>) => {
      state.branchDataChart = payload;
      state.loadingBranchChart = false;
      state.failed.branchChart = false;
    },
    actionGetBranchDataChartFailed: (state) => {
      state.loadingBranchChart = false;
      state.failed.branchChart = true;
    },
    actionUpdateDashboardDataBranch: (state, { payload }: PayloadAction<BranchDashboard>) => {
      state.branchDataDashboard = payload;
      state.loadingBranchDashboard = false;
      state.failed.branchDashboard = false;
    },
    actionGetDashboardDataBranchFailed: (state) => {
      state.loadingBranchDashboard = false;
      state.failed.branchDashboard = true;
    },
    actionUpdateBranchServiceProgress: (state, { payload }: PayloadAction<ServiceProgress>) => {
      state.serviceProgress = { data: payload };
      state.failed.serviceProgress = false;
    },
    actionGetBranchServiceProgressFailed: (state) => {
      state.serviceProgress.loading = false;
      state.failed.serviceProgress = true;
    },
    actionUpdateOrdersBranch: (state, { payload }: PayloadAction<AdvocateOrder[]>) => {
      state.branchOrders = payload;
    },
    actionNotiOrderLead: (state, { payload }: PayloadAction<boolean>) => {
      state.haveNoti = payload;
    },
    actionUpdateAdvocateMode: (state, { payload }: PayloadAction<Partial<AffiliateMode>>) => {
      const former = state.affiliate.managedBranch?.id;
      Object.assign(state.affiliate, payload);
      // Never one branch's figures under another one's name
      if (state.affiliate.managedBranch?.id !== former) {
        state.branchDataChart = {};
        state.branchDataDashboard = {};
        state.serviceProgress = {};
        state.branchOrders = [];
      }
    },
  },
  // The names and numbers of leads must not stay for the next user of the phone
  extraReducers: (builder) => builder.addCase(actionClearData, () => initialState),
});

export const actionGetListLead = createAction('advocate/actionGetListLead');
export const actionGetPersonalOrders = createAction('advocate/actionGetPersonalOrders');
export const actionGetPersonalEarning = createAction('advocate/actionGetPersonalEarning');
export const actionGetPersonalChart = createAction('advocate/actionGetPersonalChart');
export const actionGetAdvocateLeadCount = createAction('advocate/actionGetAdvocateLeadCount');
export const actionGetBranchDataChart = createAction('advocate/actionGetBranchDataChart');
export const actionGetDashboardDataBranch = createAction('advocate/actionGetDashboardDataBranch');
export const actionRefreshDashboard = createAction('advocate/actionRefreshDashboard');
export const actionGetAllNeedAdvocate = createAction('advocate/actionGetAllNeedAdvocate');

export const {
  actionLoadingAdvocateData,
  actionUpdateListLead,
  actionGetListLeadFailed,
  actionUpdatePersonalOrders,
  actionGetPersonalOrdersFailed,
  actionUpdatePersonalEarning,
  actionGetPersonalEarningFailed,
  actionUpdatePersonalChart,
  actionGetPersonalChartFailed,
  actionUpdateListAdvocateService,
  actionGetListAdvocateServiceFailed,
  actionUpdateAdvocateLeadCount,
  actionUpdateBranchDataChart,
  actionGetBranchDataChartFailed,
  actionUpdateDashboardDataBranch,
  actionGetDashboardDataBranchFailed,
  actionUpdateBranchServiceProgress,
  actionGetBranchServiceProgressFailed,
  actionUpdateOrdersBranch,
  actionNotiOrderLead,
  actionUpdateAdvocateMode,
} = advocateSlice.actions;
export default advocateSlice.reducer;

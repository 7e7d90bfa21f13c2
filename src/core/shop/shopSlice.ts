import { createAction, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { actionClearData, actionGetAllNeed, actionLeaveMode } from '../store/sharedActions';
import type { Banner, ShopCategories, ShopCategory, ShoppingProfile } from './records';

export interface ShoppingProfileState {
  show_dropdown: boolean;
  /** The person for whom the user buys. */
  select_profile: ShoppingProfile | null;
}

export interface ShopState {
  services: ShopCategory[];
  highlightService: ShopCategory[];
  /** Both have been asked for, and there is nothing to show. */
  hasNoServices: boolean;
  /** In ascending order_number. */
  mobileBanner: Banner[];
  loadingBanner: boolean;
  shoppingProfile: ShoppingProfileState;
}

export const actionGetListService = createAction('shop/actionGetListService');

const initialState: ShopState = {
  services: [],
  highlightService: [],
  hasNoServices: false,
  mobileBanner: [],
  loadingBanner: false,
  shoppingProfile: { show_dropdown: false, select_profile: null },
};

const isEmpty = ({ services, highlightService }: ShopState) => services.length + highlightService.length === 0;

const shopSlice = createSlice({
  name: 'shop',
  initialState,
  reducers: {
    actionUpdateListService: (state, { payload }: PayloadAction<ShopCategories>) => {
      state.services = payload.results ?? [];
      state.highlightService = payload.highlight_results ?? [];
      state.hasNoServices = isEmpty(state);
    },
    actionGetListServiceFailed: (state) => {
      state.hasNoServices = isEmpty(state);
    },
    actionUpdateListBanner: (state, { payload }: PayloadAction<Banner[]>) => {
      state.mobileBanner = payload;
      state.loadingBanner = false;
    },
    actionGetListBannerFailed: (state) => {
      state.loadingBanner = false;
    },
    actionUpdateShopFor: (state, { payload }: PayloadAction<Partial<ShoppingProfileState>>) => {
      Object.assign(state.shoppingProfile, payload);
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(actionGetAllNeed, (state) => {
        state.loadingBanner = true;
      })
      .addCase(actionGetListService, (state) => {
        state.hasNoServices = false;
      })
      .addCase(actionLeaveMode, (state) => {
        Object.assign(state, { services: [], highlightService: [], hasNoServices: false, mobileBanner: [] });
      })
      .addCase(actionClearData, () => initialState),
});

export const actionGetListBanner = createAction('shop/actionGetListBanner');

export const {
  actionUpdateListService,
  actionGetListServiceFailed,
  actionUpdateListBanner,
  actionGetListBannerFailed,
  actionUpdateShopFor,
} = shopSlice.actions;
export default shopSlice.reducer;

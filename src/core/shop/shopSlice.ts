import { createAction, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Page } from '../request/types';
import { actionClearData, actionGetAllNeed, actionLeaveMode } from '../store/sharedActions';
import type { Banner, ShopCategories, ShopCategory, ShoppingProfile } from './records';

export interface ShoppingProfileState {
  listProfile: Page<ShoppingProfile>;
  show_dropdown: boolean;
  /** The person for whom the user buys. */
  select_profile: ShoppingProfile | null;
  /** The categories priced for that person. */
  shop_category: ShopCategory[];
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
  highlightServiceShopfor: ShopCategory[];
}

export const actionGetListService = createAction('shop/actionGetListService');

const initialState: ShopState = {
  services: [],
  highlightService: [],
  hasNoServices: false,
  mobileBanner: [],
  loadingBanner: false,
  shoppingProfile: { listProfile: {}, show_dropdown: false, select_profile: null, shop_category: [] },
  highlightServiceShopfor: [],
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
      const former = state.shoppingProfile.select_profile?.id;
      Object.assign(state.shoppingProfile, payload);
      if (state.shoppingProfile.select_profile?.id === former) return;
      // Prices and states are those of one person
      state.shoppingProfile.shop_category = payload.shop_category ?? [];
      state.highlightServiceShopfor = [];
    },
    actionUpdateHighlightServiceShopfor: (state, { payload }: PayloadAction<ShopCategory[]>) => {
      state.highlightServiceShopfor = payload;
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
export const actionGetListShoppingProfile = createAction('shop/actionGetListShoppingProfile');
/** Of the chosen person. The callback tells the end, however the load has gone. */
export const actionGetListServiceProfile = createAction<{ callback?: () => void } | undefined>(
  'shop/actionGetListServiceProfile',
);

export const {
  actionUpdateListService,
  actionGetListServiceFailed,
  actionUpdateListBanner,
  actionGetListBannerFailed,
  actionUpdateShopFor,
  actionUpdateHighlightServiceShopfor,
} = shopSlice.actions;
export default shopSlice.reducer;

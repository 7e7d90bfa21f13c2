import { createAction, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { actionClearData, actionGetAllNeed, actionLeaveMode } from '../store/sharedActions';
import type { Banner, ShopCategory, ShoppingProfile } from './records';

export interface ShoppingProfileState {
  show_dropdown: boolean;
  /** The person for whom the user buys. */
  select_profile: ShoppingProfile | null;
}

export interface ShopState {
  services: ShopCategory[];
  /** In ascending order_number. */
  mobileBanner: Banner[];
  loadingBanner: boolean;
  shoppingProfile: ShoppingProfileState;
}

export const actionGetListService = createAction('shop/actionGetListService');

const initialState: ShopState = {
  services: [],
  mobileBanner: [],
  loadingBanner: false,
  shoppingProfile: { show_dropdown: false, select_profile: null },
};

const shopSlice = createSlice({
  name: 'shop',
  initialState,
  reducers: {
    actionUpdateListService: (state, { payload }: PayloadAction<ShopCategory[]>) => {
      state.services = payload;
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
      .addCase(actionLeaveMode, (state) => {
        Object.assign(state, { services: [], mobileBanner: [] });
      })
      .addCase(actionClearData, () => initialState),
});

export const { actionUpdateListService, actionUpdateListBanner, actionGetListBannerFailed, actionUpdateShopFor } =
  shopSlice.actions;
export default shopSlice.reducer;

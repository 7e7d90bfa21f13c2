import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { ShoppingProfile } from './records';

interface ShoppingProfileState {
  show_dropdown: boolean;
  /** The person for whom the user buys. */
  select_profile: ShoppingProfile | null;
}

interface ShopState {
  shoppingProfile: ShoppingProfileState;
}

const initialState: ShopState = { shoppingProfile: { show_dropdown: false, select_profile: null } };

const shopSlice = createSlice({
  name: 'shop',
  initialState,
  reducers: {
    actionUpdateShopFor: (state, { payload }: PayloadAction<Partial<ShoppingProfileState>>) => {
      Object.assign(state.shoppingProfile, payload);
    },
  },
});

export const { actionUpdateShopFor } = shopSlice.actions;
export default shopSlice.reducer;

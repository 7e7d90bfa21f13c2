import { createAction, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Id } from '../../foundation/id';
import { actionClearData, actionLeaveMode, actionUpdateCountData } from '../store/sharedActions';
import type { Cart, CartVouchers, PendingOrder } from './records';

/** The server's cart with three members of our own. */
type CurrentCart = Cart & {
  /** Items in the cart: the badge. */
  count: number;
  loading: boolean;
  /** The notice that an item was added is showing. */
  showNoti?: boolean;
};

export interface CartState {
  cart: CurrentCart;
  cartVouchers: CartVouchers;
  /** The same for the cart of the first pending order. */
  cartPenddingVouchers: CartVouchers;
  cartPayLater: Cart[];
  cartSaveForLater: Cart[];
  pendingOrder: PendingOrder[];
}

const initialState: CartState = {
  cart: { id: null, count: 0, items: [], loading: false },
  cartVouchers: {},
  cartPenddingVouchers: {},
  cartPayLater: [],
  cartSaveForLater: [],
  pendingOrder: [],
};

const cartSlice = createSlice({
  name: 'cart',
  initialState,
  reducers: {
    /**
     * A cart of the server replaces all that an earlier one left, because checkout chooses its mode by the
     * groups of items present; a record without an id changes only what it names.
     */
    actionUpdateCartInfo: (state, { payload }: PayloadAction<Partial<CurrentCart>>) => {
      const { count, loading, showNoti } = state.cart;
      const kept =
        'id' in payload ? { id: null, count, loading, ...(showNoti !== undefined && { showNoti }) } : state.cart;
      state.cart = { ...kept, ...payload };
    },
    actionShowCartAddedNoti: (state, { payload }: PayloadAction<boolean>) => {
      state.cart.showNoti = payload;
    },
    actionUpdateCartVoucher: (state, { payload }: PayloadAction<CartVouchers | undefined>) => {
      state.cartVouchers = payload ?? {};
    },
    actionUpdateCartLeadVoucher: (state, { payload }: PayloadAction<CartVouchers | undefined>) => {
      state.cartPenddingVouchers = payload ?? {};
    },
    actionUpdateCartPayLater: (state, { payload }: PayloadAction<Cart[]>) => {
      state.cartPayLater = payload;
    },
    actionUpdateCartSaveForLater: (state, { payload }: PayloadAction<Cart[]>) => {
      state.cartSaveForLater = payload;
    },
    actionUpdatePenddingOrder: (state, { payload }: PayloadAction<PendingOrder[]>) => {
      state.pendingOrder = payload;
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(actionUpdateCountData, (state, { payload }) => {
        state.cart.count = payload.cart_items ?? state.cart.count;
      })
      .addCase(actionLeaveMode, (state) => {
        state.cart = { id: null, count: 0, items: [], loading: state.cart.loading };
      })
      .addCase(actionClearData, () => initialState),
});

export interface CartCallbacks {
  /** Loads hand over what is stored now. Without a result the load was cut off by a newer one, which is no answer. */
  callBack?: (result?: unknown) => void;
  callBackError?: (error?: unknown) => void;
}

export interface CartChange extends CartCallbacks {
  cartItemIDs?: Id[];
  serviceID?: Id;
  isPlus?: boolean;
  is_unlock?: boolean;
  unlock_customer_id?: Id;
  voucher_id?: Id;
  shopping_profile_id?: Id | null;
  should_override?: boolean;
  product_ids?: Id[];
}

export const actionGetCartInfo = createAction<CartCallbacks | undefined>('cart/actionGetCartInfo');
export const actionChangeQuantityItemInCart = createAction<CartChange>('cart/actionChangeQuantityItemInCart');
export const actionGetCartPayLater = createAction<CartCallbacks | undefined>('cart/actionGetCartPayLater');
export const actionSaveForLaterItem = createAction<CartCallbacks & { id: Id }>('cart/actionSaveForLaterItem');
export const actionUndoSaveForLaterItem = createAction<CartCallbacks & { id: Id }>('cart/actionUndoSaveForLaterItem');
export const actionGetPenddingOrder = createAction<CartCallbacks | undefined>('cart/actionGetPenddingOrder');

export const {
  actionUpdateCartInfo,
  actionShowCartAddedNoti,
  actionUpdateCartVoucher,
  actionUpdateCartLeadVoucher,
  actionUpdateCartPayLater,
  actionUpdateCartSaveForLater,
  actionUpdatePenddingOrder,
} = cartSlice.actions;
export default cartSlice.reducer;

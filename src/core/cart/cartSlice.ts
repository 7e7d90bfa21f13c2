import { createAction, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { arrayFormat } from '../../foundation/formats/lists';
import type { Id } from '../../foundation/id';
import { actionClearData, actionLeaveMode, actionUpdateCountData } from '../store/sharedActions';
import { cartLines } from './cartLines';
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
  /** The last load of these brought nothing. */
  hasPendingOrderFailed: boolean;
}

const initialState: CartState = {
  cart: { id: null, count: 0, items: [], loading: false },
  cartVouchers: {},
  cartPenddingVouchers: {},
  cartPayLater: [],
  cartSaveForLater: [],
  pendingOrder: [],
  hasPendingOrderFailed: false,
};

/** All that can be bought now. */
export const cartsIn = ({ cart, cartPayLater, pendingOrder }: CartState): Cart[] => [
  cart,
  ...cartPayLater,
  ...pendingOrder.flatMap((order) => order.cart ?? []),
];

interface RepricedCart {
  cartId?: Id | null;
  /** In place of its id: one of its lines. */
  lineId?: Id;
  purchase_method?: number;
}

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
    /** What a cart costs has changed, and nobody has said how: the former prices go at once. */
    actionForgetPrices: (state, { payload: { cartId, lineId, ...told } }: PayloadAction<RepricedCart>) => {
      const cart = cartsIn(state).find((each) =>
        lineId === undefined ? each.id === cartId : cartLines(each).some(({ id }) => id === lineId),
      );
      if (!cart) return;
      Object.assign(cart, told);
      for (const line of cartLines(cart)) {
        Object.assign(line, { amount: undefined, amount_by_currencies: undefined, original_amount: undefined });
      }
    },
    /** Somebody for whom the user buys has another name. */
    actionRenameBuyer: (state, { payload: { id, name } }: PayloadAction<{ id: Id; name?: string }>) => {
      const persons = cartsIn(state).flatMap((cart) => arrayFormat(cart.shopping_profiles));
      for (const person of persons) if (person.id === id) person.name = name;
    },
    /** Somebody for whom the user buys is gone, and with them what was to be bought for them. */
    actionRemoveBuyer: ({ cart }, { payload }: PayloadAction<Id>) => {
      const gone = cart.shopping_profiles?.find(({ id }) => id === payload);
      if (!gone) return;
      cart.shopping_profiles = cart.shopping_profiles?.filter((person) => person !== gone);
      cart.items = cart.items?.filter(({ shopping_profile }) => shopping_profile?.id !== payload);
      cart.count -= arrayFormat(gone.items).length;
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
      state.hasPendingOrderFailed = false;
    },
    actionPendingOrderFailed: (state) => {
      state.hasPendingOrderFailed = true;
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
  actionForgetPrices,
  actionRenameBuyer,
  actionRemoveBuyer,
  actionShowCartAddedNoti,
  actionUpdateCartVoucher,
  actionUpdateCartLeadVoucher,
  actionUpdateCartPayLater,
  actionUpdateCartSaveForLater,
  actionUpdatePenddingOrder,
  actionPendingOrderFailed,
} = cartSlice.actions;
export default cartSlice.reducer;

import { arrayFormat } from '../../foundation/formats/lists';
import type { Id } from '../../foundation/id';
import { loadCounts } from '../account/workers';
import { addItemToCart_AF, getCartInfo_AF, removeItemFromCart_AF } from '../advocate/endpoints';
import { getCountCartProfile } from '../money/cartArithmetic';
import type { Answer } from '../request/types';
import { getCurrencyConfigs } from '../session/endpoints';
import { actionUpdateCurrencyConfigs } from '../session/insistSlice';
import { shopChanged } from '../shop/confirmed';
import { type ShopKind, shopKindOf } from '../shop/shopKind';
import { attempt, newest, type Outcome } from '../store/answers';
import { on, put, type Worker, watchLatest, watchQueue } from '../store/effects';
import { getState } from '../store/storeAccess';
import {
  actionChangeQuantityItemInCart,
  actionGetCartInfo,
  actionGetCartPayLater,
  actionGetPenddingOrder,
  actionPendingOrderFailed,
  actionSaveForLaterItem,
  actionUndoSaveForLaterItem,
  actionUpdateCartInfo,
  actionUpdateCartLeadVoucher,
  actionUpdateCartPayLater,
  actionUpdateCartSaveForLater,
  actionUpdateCartVoucher,
  actionUpdatePenddingOrder,
  type CartCallbacks,
  type CartChange,
} from './cartSlice';
import {
  addItemSaveForLater,
  addItemToCart,
  addItemToCartProfile,
  addItemToCartV5,
  getCartInfo,
  getCartProfileInfo,
  getCartV5,
  getListCartPaylater,
  getListCartSaveForLater,
  getListVoucherCart,
  getPendingOrders,
  removeItemFromCart,
  removeItemToCartProfile,
  removeItemToCartV5,
  undoItemSaveForLater,
} from './endpoints';
import type { Cart, CartAddition } from './records';

interface Generation {
  load: () => Answer<Cart>;
  add: (data: CartAddition) => Answer<Cart>;
  remove: (cart_item_ids: Id[]) => Answer<Cart>;
}

const generations: Record<ShopKind, Generation> = {
  advocate: { load: getCartInfo_AF, add: addItemToCart_AF, remove: removeItemFromCart_AF },
  current: { load: getCartV5, add: addItemToCartV5, remove: removeItemToCartV5 },
  byPerson: { load: getCartProfileInfo, add: addItemToCartProfile, remove: removeItemToCartProfile },
  classic: { load: getCartInfo, add: addItemToCart, remove: removeItemFromCart },
};

const generation = () => generations[shopKindOf(getState())];

/** Whose cart it is changes with the mode: an answer for the other one is of no use. */
async function getCart(): Answer<Cart> {
  const { load } = generation();
  const reply = await load();
  return reply && load !== generation().load ? getCart() : reply;
}

const loadCart = newest(getCart);
const loadCartVouchers = newest(getListVoucherCart);
const loadOrderVouchers = newest(getListVoucherCart);
const loadPayLater = newest(getListCartPaylater, []);
const loadSavedForLater = newest(getListCartSaveForLater, []);
export const loadPendingOrders = newest(getPendingOrders, {});
const loadCurrencies = newest(getCurrencyConfigs, {});

/** The newer carts hold their items by person. */
function countOf({ items, shopping_profiles, no_shopping_profile_items }: Cart): number {
  const isByPerson = shopKindOf(getState()) !== 'advocate' && (shopping_profiles || no_shopping_profile_items);
  return isByPerson
    ? getCountCartProfile([...arrayFormat(shopping_profiles), { items: no_shopping_profile_items }])
    : arrayFormat(items).length;
}

/** As the store holds a cart that the service has sent. */
export const counted = (cart: Cart) => ({ ...cart, id: cart.id ?? null, count: countOf(cart) });

/** The current shop brings the vouchers with its cart, and advocates have none. */
function* refreshVouchers(cartId: Id | null | undefined): Worker {
  if (!cartId || ['current', 'advocate'].includes(shopKindOf(getState()))) return;
  const { body, error } = yield* loadCartVouchers(cartId);
  if (body || error) yield* put(actionUpdateCartVoucher(body ?? { items: [] }));
}

/** A failed load keeps the cart: an empty one would invite the customer to buy the same again. */
export function* sagaGetCartInfo(action?: ReturnType<typeof actionGetCartInfo>): Worker {
  const { callBack, callBackError } = action?.payload ?? {};
  if (getState().advocate.affiliate.geneLeadMode) {
    callBackError?.();
    return;
  }
  yield* put(actionUpdateCartInfo({ loading: true }));
  let loaded: Outcome<Cart> = { failed: true };
  try {
    loaded = yield* loadCart();
  } finally {
    // Also when the run is cut off: while a cart is loading it can be neither opened nor loaded again
    const { count } = getState().cart.cart;
    yield* put(actionUpdateCartInfo({ ...(loaded.body && counted(loaded.body)), loading: false }));
    if (getState().cart.cart.count !== count) shopChanged(loaded.body);
  }
  const { body, failed, error } = loaded;
  yield* refreshVouchers(body?.id);
  if (failed) callBackError?.(error);
  else callBack?.(getState().cart.cart);
}

function additionOf(change: CartChange): CartAddition {
  const { serviceID, voucher_id, product_ids, is_unlock, unlock_customer_id, should_override } = change;
  // The current shop asks for each item: nobody who was chosen in the older one gets it
  const state = getState();
  const selected = shopKindOf(state) === 'byPerson' ? state.shop.shoppingProfile.select_profile?.id : undefined;
  return {
    ...(product_ids ? { product_ids } : { test_category_ids: serviceID === undefined ? [] : [serviceID], voucher_id }),
    ...(is_unlock && { is_unlock, unlock_customer_id }),
    shopping_profile_id: change.shopping_profile_id ?? selected,
    should_override,
  };
}

export function* sagaChangeQuantityItemToCart({ payload }: ReturnType<typeof actionChangeQuantityItemInCart>): Worker {
  const { add, remove } = generation();
  const { body, failed, error } = payload.isPlus
    ? yield* attempt(add, additionOf(payload))
    : yield* attempt(remove, payload.cartItemIDs ?? []);
  // Also after a failure: without a reply nobody knows whether the service has made the change
  loadCart.outdate();
  loadCounts.outdate();
  const isOurs = body && add === generation().add;
  shopChanged(isOurs ? body : undefined);
  if (failed) {
    payload.callBackError?.(error);
    return;
  }
  if (isOurs) yield* put(actionUpdateCartInfo(counted(body)));
  yield* refreshVouchers(getState().cart.cart.id);
  payload.callBack?.();
}

function* loadLaterCarts({ callBack, callBackError }: CartCallbacks = {}): Worker {
  const payLater = yield* loadPayLater();
  const savedForLater = yield* loadSavedForLater();
  if (payLater.failed || savedForLater.failed) {
    callBackError?.(payLater.error ?? savedForLater.error);
    return;
  }
  if (payLater.body) yield* put(actionUpdateCartPayLater(arrayFormat(payLater.body)));
  if (savedForLater.body) yield* put(actionUpdateCartSaveForLater(arrayFormat(savedForLater.body)));
  callBack?.(getState().cart.cartPayLater);
}

export const sagaCartPayLater = (action?: ReturnType<typeof actionGetCartPayLater>) => loadLaterCarts(action?.payload);

/** Moves an item to the saved ones, or back. */
const moving = (move: typeof addItemSaveForLater) =>
  function* ({ payload }: ReturnType<typeof actionSaveForLaterItem>): Worker {
    const { failed, error } = yield* attempt(move, payload.id);
    loadPayLater.outdate();
    loadSavedForLater.outdate();
    if (failed) payload.callBackError?.(error);
    else yield* loadLaterCarts(payload);
  };

export const sagaSaveForLaterItem = moving(addItemSaveForLater);
export const sagaUndoSaveForLaterItem = moving(undoItemSaveForLater);

/** Orders that an advocate has prepared; only an advocate's lead has some. */
export function* sagaGetPendingOrder(action?: ReturnType<typeof actionGetPenddingOrder>): Worker {
  const { callBack, callBackError } = action?.payload ?? {};
  if (!getState().userprofile.userprofile.is_lead) {
    callBack?.([]);
    return;
  }
  const { body, failed, error } = yield* loadPendingOrders();
  if (failed) {
    yield* put(actionPendingOrderFailed());
    callBackError?.(error);
    return;
  }
  if (body) yield* put(actionUpdatePenddingOrder(arrayFormat(body.results)));
  const orders = getState().cart.pendingOrder;
  const cartId = orders[0]?.cart?.id;
  if (cartId) {
    const vouchers = yield* loadOrderVouchers(cartId);
    if (vouchers.body || vouchers.error) yield* put(actionUpdateCartLeadVoucher(vouchers.body ?? { items: [] }));
  }
  callBack?.(orders);
}

export function* sagaGetCurrencyConfig(): Worker {
  const { body } = yield* loadCurrencies();
  if (body) yield* put(actionUpdateCurrencyConfigs(arrayFormat(body.results)));
}

export function* cartSaga(): Worker {
  yield* watchLatest(actionGetCartInfo, sagaGetCartInfo);
  yield* watchLatest(actionGetCartPayLater, sagaCartPayLater);
  yield* watchLatest(actionGetPenddingOrder, sagaGetPendingOrder);
  yield* watchQueue(
    on(actionChangeQuantityItemInCart, sagaChangeQuantityItemToCart),
    on(actionSaveForLaterItem, sagaSaveForLaterItem),
    on(actionUndoSaveForLaterItem, sagaUndoSaveForLaterItem),
  );
}

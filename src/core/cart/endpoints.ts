import type { Id } from '../../foundation/id';
import type { CartPayment, PaymentRequest, StartedPayment } from '../payments/records';
import { path } from '../request/path';
import service from '../request/serviceClient';
import type { Page } from '../request/types';
import type { Cart, CartAddition, CartVouchers, PendingOrder, UpsellProduct } from './records';

/*
 * The cart in its three generations. `shopKind` tells which one a user has; the functions named V5 reach the sixth
 * version of the service.
 */

export const getCartInfo = () => service.call<Cart>({ url: '/api/v1/cart/' });
export const getCartProfileInfo = () => service.call<Cart>({ url: '/api/v3/cart/' });
export const getCartV5 = () => service.call<Cart>({ url: '/api/v6/cart/' });

// Each change answers with the whole cart

export const addItemToCart = (data: CartAddition) =>
  service.call<Cart>({ url: '/api/v1/cart/add-item/', method: 'POST', data });
export const addItemToCartProfile = (data: CartAddition) =>
  service.call<Cart>({ url: '/api/v3/cart/add-item/', method: 'POST', data });
export const addItemToCartV5 = (data: CartAddition) =>
  service.call<Cart>({ url: '/api/v6/cart/add-item/', method: 'POST', data });

export const removeItemFromCart = (cart_item_ids: Id[]) =>
  service.call<Cart>({ url: '/api/v1/cart/remove-item/', method: 'POST', data: { cart_item_ids } });
export const removeItemToCartProfile = (cart_item_ids: Id[]) =>
  service.call<Cart>({ url: '/api/v3/cart/remove-item/', method: 'POST', data: { cart_item_ids } });
export const removeItemToCartV5 = (cart_item_ids: Id[]) =>
  service.call<Cart>({ url: '/api/v6/cart/remove-item/', method: 'POST', data: { cart_item_ids } });

/** Takes out all that one person's group holds. */
export const clearItemCartProfile = (shopping_profile_id: Id) =>
  service.call<Cart>({ url: '/api/v3/cart/clear-item/', method: 'DELETE', data: { shopping_profile_id } });
export const clearItemCartProfileV6 = (shopping_profile_id: Id) =>
  service.call<Cart>({ url: '/api/v6/cart/clear-item/', method: 'DELETE', data: { shopping_profile_id } });

export const getItemUpSell = (cartId: Id) =>
  service.call<{ upsell?: { products?: UpsellProduct[] } }>({ url: path`/api/v1/cart/${cartId}/upsell/` });

export const selectPurchaseMethod = (cartId: Id, data: { purchase_method: number }) =>
  service.call({ url: path`/api/v2/cart/${cartId}/select-purchase-method/`, method: 'POST', data });

// Carts to be paid later, and items saved for later

export const getListCartPaylater = () => service.call<Cart[]>({ url: '/api/v1/cart/list-cart-pay-later/' });

/** The state of such a cart. */
export const checkCartSatus = (cartId: Id) => service.call<Cart>({ url: path`/api/v1/cart/${cartId}/` });

/** Whether the cart that a link names is this user's. */
export const findCorrectCartPayLater = (cartId: Id) =>
  service.call({ url: path`/api/v1/cart/${cartId}/find-correct-cart-pay-later/` });

export const getListCartSaveForLater = () =>
  service.call<Cart[]>({ url: '/api/v1/cart/list-cart-pay-later-save-for-later/' });

export const addItemSaveForLater = (itemId: Id) =>
  service.call({ url: path`/api/v1/cart-item/${itemId}/save-for-later/`, method: 'POST' });

export const undoItemSaveForLater = (itemId: Id) =>
  service.call({ url: path`/api/v1/cart-item/${itemId}/undo-save-for-later/`, method: 'POST' });

// Vouchers in the cart

export const getListVoucherCart = (cartId: Id) =>
  service.call<CartVouchers>({ url: path`/api/v3/cart/${cartId}/available-promotion-voucher/` });

interface VoucherCodes {
  voucher_codes: string[];
  cart_item_id: Id;
}

export const addPromotionVoucherCart = (data: VoucherCodes) =>
  service.call({ url: '/api/v3/cart/add-promotion-voucher/', method: 'POST', data });

export const removePromotionVoucherCart = (data: VoucherCodes) =>
  service.call({ url: '/api/v3/cart/remove-voucher/', method: 'POST', data });

/** Sets all vouchers of one item at once. */
export const updateVoucherCart = (data: { voucher_ids: Id[]; cart_item_id: Id }) =>
  service.call({ url: '/api/v3/cart/update-voucher/', method: 'POST', data });

// Checkout

/** Rejects with the reason when the cart has changed. */
export const verifyCart = (data: { cart_id: Id }) =>
  service.call({ url: '/api/v1/payment-request/verify-cart/', method: 'POST', data });

export const paymentCart = (data: CartPayment) =>
  service.call<StartedPayment>({ url: '/api/v1/payment-request/pay-cart/', method: 'POST', data });

/** Releases the payment request of a checkout that the customer leaves. */
export const paymentExitCheckout = (uuid: string) =>
  service.call({ url: '/api/v1/payment-request/exit-checkout/', method: 'POST', data: { uuid } });

export const getPaymentDetail = (paymentRequestId: Id) =>
  service.call<PaymentRequest>({ url: path`/api/v1/payment-request/${paymentRequestId}/` });

/** Puts what an unpaid request holds back into the cart. */
export const backAllItem = (data: { payment_request_uuid: string; should_override: boolean }) =>
  service.call({ url: '/api/v6/cart/back-all-item/', method: 'POST', data });

// Orders that an advocate prepared for this user

export const getPendingOrders = () => service.call<Page<PendingOrder>>({ url: '/api/v3/lead/pending-orders/' });

export const getPendingOrderDetail = (orderId: Id) =>
  service.call<PendingOrder>({ url: path`/api/v3/lead/pending-orders/${orderId}/` });

/** Answers with the whole order, as its other changes do. */
export const addItemCartPending = (orderId: Id, data: CartAddition) =>
  service.call<PendingOrder>({ url: path`/api/v3/lead/pending-orders/${orderId}/add-item/`, method: 'POST', data });

export const removeItemCartPending = (orderId: Id, data: { cart_item_ids: Id[] }) =>
  service.call({ url: path`/api/v3/lead/pending-orders/${orderId}/remove-item/`, method: 'POST', data });

export const clearItemCartPending = (orderId: Id, data: { shopping_profile_id: Id }) =>
  service.call({ url: path`/api/v3/lead/pending-orders/${orderId}/clear-item/`, method: 'DELETE', data });

import type { Id } from '../../foundation/id';
import type { CurrencyPrices } from '../../foundation/prices';
import type { Voucher } from '../payments/records';
import { path } from '../request/path';
import service from '../request/serviceClient';
import type { Page } from '../request/types';
import type { BuyingProfile, ShopCategories, ShoppingProfile, ShoppingProfileChange, ShopService } from './records';

/* The shop that sells to one person at a time. */

export const shopCategoryProfile = (params: { shopping_profile_id?: Id }) =>
  service.call<ShopCategories>({ url: '/api/v3/shop-category/', params });

export const shopCategoryDetailProfile = (serviceId: Id, params: { shopping_profile_id?: Id }) =>
  service.call<ShopService>({ url: path`/api/v3/test-category/${serviceId}/`, params });

/** The persons who may buy it, each with the best price. */
export const purchasableShoppingProfile = (serviceId: Id) =>
  service.call<BuyingProfile[]>({ url: path`/api/v3/test-category/${serviceId}/purchasable-shopping-profile/` });

/** The unpaid order that holds it for this person; without an id there is none. */
export const pendingPaymentRequest = (serviceId: Id, shoppingProfileId: Id) =>
  service.call<{ id?: Id }>({
    url: path`/api/v1/test-category/${serviceId}/pending-payment-request/?shopping_profile_id=${shoppingProfileId}`,
  });

export const shopCategoryAvailableVoucher = (serviceId: Id, params: { shopping_profile_id?: Id }) =>
  service.call<Voucher[]>({ url: path`/api/v3/test-category/${serviceId}/available-voucher/`, params });

export const shopCategoryApplyVoucher = (serviceId: Id, data: { shopping_profile_id?: Id; voucher_id: Id }) =>
  service.call<{ price_by_currencies?: CurrencyPrices }>({
    url: path`/api/v3/test-category/${serviceId}/apply-voucher/`,
    method: 'POST',
    data,
  });

export const getListShoppingProfile = () => service.call<Page<ShoppingProfile>>({ url: '/api/v1/shopping-profile/' });

export const createShoppingProfile = (data: ShoppingProfileChange) =>
  service.call<ShoppingProfile>({ url: '/api/v1/shopping-profile/', method: 'POST', data });

export const updateShoppinngProfile = (profileId: Id, data: ShoppingProfileChange) =>
  service.call<ShoppingProfile>({ url: path`/api/v1/shopping-profile/${profileId}/`, method: 'PUT', data });

export const deleteShoppingProfile = (profileId: Id) =>
  service.call({ url: path`/api/v1/shopping-profile/${profileId}/`, method: 'DELETE' });

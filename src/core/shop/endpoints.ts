import type { Id } from '../../foundation/id';
import { path } from '../request/path';
import service from '../request/serviceClient';
import type { Page } from '../request/types';
import type {
  Banner,
  BuyingProfile,
  ShopCategories,
  ShoppingProfile,
  ShoppingProfileChange,
  ShopService,
  UnlockOption,
} from './records';

export const getListBanner = () => service.call<Banner[]>({ url: '/api/v1/mobile-banner/' });

// The classic shop

/** In advocate mode with the organisation's id. */
export const getShopCategory = (params?: { org_id?: Id }) =>
  service.call<ShopCategories>({ url: '/api/v2/shop-category/', params });

/** Campaigns that aren't given are sent as empty texts. */
export const getItemShop = (serviceId: Id, purchase_campaign_id: Id = '', unlock_campaign_id: Id = '', org_id?: Id) =>
  service.call<ShopService>({
    url: path`/api/v2/test-category/${serviceId}/`,
    params: { purchase_campaign_id, unlock_campaign_id, org_id },
  });

export const getListUnlock = (serviceId: Id) =>
  service.call<Page<UnlockOption>>({ url: path`/api/v1/test-category/${serviceId}/unlock/` });

/** A partner's product. */
export const getProductDetail = (productId: Id) =>
  service.call<ShopService>({ url: path`/api/v2/products/${productId}/` });

// The shop of one person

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

// The persons for whom the user shops; the current shop's functions of the same names stand with the cart

export const getListShoppingProfile = () => service.call<Page<ShoppingProfile>>({ url: '/api/v1/shopping-profile/' });

export const createShoppingProfile = (data: ShoppingProfileChange) =>
  service.call<ShoppingProfile>({ url: '/api/v1/shopping-profile/', method: 'POST', data });

export const updateShoppinngProfile = (profileId: Id, data: ShoppingProfileChange) =>
  service.call<ShoppingProfile>({ url: path`/api/v1/shopping-profile/${profileId}/`, method: 'PUT', data });

export const deleteShoppingProfile = (profileId: Id) =>
  service.call({ url: path`/api/v1/shopping-profile/${profileId}/`, method: 'DELETE' });

import type { Id } from '../../foundation/id';
import { path } from '../request/path';
import service from '../request/serviceClient';
import type { Page } from '../request/types';
import type { Banner, ShopCategories, ShopService, UnlockOption } from './records';

/* The first shop, which sells to nobody in particular; advocates have it, too. */

export const getListBanner = () => service.call<Banner[]>({ url: '/api/v1/mobile-banner/' });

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

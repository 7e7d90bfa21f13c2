import type { Id } from '../../foundation/id';
import type { Voucher } from '../payments/records';
import type { Relationship } from '../profiles/records';
import { path } from '../request/path';
import service from '../request/serviceClient';
import type { Page } from '../request/types';
import type { ShopCategory, ShoppingProfile, ShoppingProfileChange, ShopService } from './records';

/* The shop that customers have now, with the persons for whom they buy there. */

export const getListShopCategory = () => service.call<Page<ShopCategory>>({ url: '/api/v5/shop-categories/' });

export const getListShopCategoryDetail = (categoryId: Id) =>
  service.call<Page<ShopService>>({ url: path`/api/v5/sale-items?shop_category_id=${categoryId}` });

export const searchTestCategories = (text: string) =>
  service.call<Page<ShopService>>({ url: '/api/v5/sale-items', params: { 'filter[search]': text } });

export const getTestCategoriesDetail = (serviceId: Id) =>
  service.call<ShopService>({ url: path`/api/v5/test-categories/${serviceId}/` });

export const shopCategoryAvailableVoucher = (serviceId: Id) =>
  service.call<Voucher[]>({ url: path`/api/v5/test-categories/${serviceId}/available-vouchers/` });

export const createShoppingProfile = (data: ShoppingProfileChange) =>
  service.call<ShoppingProfile>({ url: '/api/v2/shopping-profiles/', method: 'POST', data });

export const updateShoppinngProfile = (profileId: Id, data: ShoppingProfileChange) =>
  service.call<ShoppingProfile>({ url: path`/api/v2/shopping-profiles/${profileId}/`, method: 'PUT', data });

export const deleteShoppingProfile = (profileId: Id) =>
  service.call({ url: path`/api/v2/shopping-profiles/${profileId}/`, method: 'DELETE' });

export const relationshipsShopping = () =>
  service.call<Relationship[]>({ url: '/api/v2/relationships/for-shopping-profiles/' });

import { checkRequests, record } from '../../../testing/requests';
import * as shop from './endpoints';

checkRequests(shop, {
  getListBanner: [[], 'GET /api/v1/mobile-banner/'],
  getShopCategory: [[{ org_id: undefined }], 'GET /api/v2/shop-category/'],
  getItemShop: [[7], 'GET /api/v2/test-category/7/?purchase_campaign_id=&unlock_campaign_id='],
  getListUnlock: [[7], 'GET /api/v1/test-category/7/unlock/'],
  getProductDetail: [[7], 'GET /api/v2/products/7/'],
  shopCategoryProfile: [[{ shopping_profile_id: 5 }], 'GET /api/v3/shop-category/?shopping_profile_id=5'],
  shopCategoryDetailProfile: [[7, { shopping_profile_id: 5 }], 'GET /api/v3/test-category/7/?shopping_profile_id=5'],
  purchasableShoppingProfile: [[7], 'GET /api/v3/test-category/7/purchasable-shopping-profile/'],
  pendingPaymentRequest: [[7, 5], 'GET /api/v1/test-category/7/pending-payment-request/?shopping_profile_id=5'],
  getListShoppingProfile: [[], 'GET /api/v1/shopping-profile/'],
  createShoppingProfile: [[record], 'POST /api/v1/shopping-profile/', record],
  updateShoppinngProfile: [[7, record], 'PUT /api/v1/shopping-profile/7/', record],
  deleteShoppingProfile: [[7], 'DELETE /api/v1/shopping-profile/7/'],
});

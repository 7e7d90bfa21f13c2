import { checkRequests, record } from '../../../testing/requests';
import * as shopByPerson from './byPerson';
import * as classicShop from './classic';
import * as currentShop from './current';

describe('the current shop', () => {
  checkRequests(currentShop, {
    getListShopCategory: [[], 'GET /api/v5/shop-categories/'],
    getListShopCategoryDetail: [[7], 'GET /api/v5/sale-items?shop_category_id=7'],
    searchTestCategories: [['gan'], 'GET /api/v5/sale-items?filter[search]=gan'],
    getTestCategoriesDetail: [[7], 'GET /api/v5/test-categories/7/'],
    shopCategoryAvailableVoucher: [[7], 'GET /api/v5/test-categories/7/available-vouchers/'],
    createShoppingProfile: [[record], 'POST /api/v2/shopping-profiles/', record],
    updateShoppinngProfile: [[7, record], 'PUT /api/v2/shopping-profiles/7/', record],
    deleteShoppingProfile: [[7], 'DELETE /api/v2/shopping-profiles/7/'],
    relationshipsShopping: [[], 'GET /api/v2/relationships/for-shopping-profiles/'],
  });
});

describe('the shop by person', () => {
  checkRequests(shopByPerson, {
    shopCategoryProfile: [[{ shopping_profile_id: 5 }], 'GET /api/v3/shop-category/?shopping_profile_id=5'],
    shopCategoryDetailProfile: [[7, { shopping_profile_id: 5 }], 'GET /api/v3/test-category/7/?shopping_profile_id=5'],
    purchasableShoppingProfile: [[7], 'GET /api/v3/test-category/7/purchasable-shopping-profile/'],
    pendingPaymentRequest: [[7, 5], 'GET /api/v1/test-category/7/pending-payment-request/?shopping_profile_id=5'],
    getListShoppingProfile: [[], 'GET /api/v1/shopping-profile/'],
    createShoppingProfile: [[record], 'POST /api/v1/shopping-profile/', record],
    updateShoppinngProfile: [[7, record], 'PUT /api/v1/shopping-profile/7/', record],
    deleteShoppingProfile: [[7], 'DELETE /api/v1/shopping-profile/7/'],
    shopCategoryAvailableVoucher: [
      [7, { shopping_profile_id: 5 }],
      'GET /api/v3/test-category/7/available-voucher/?shopping_profile_id=5',
    ],
    shopCategoryApplyVoucher: [[7, record], 'POST /api/v3/test-category/7/apply-voucher/', record],
  });
});

describe('the first shop', () => {
  checkRequests(classicShop, {
    getListBanner: [[], 'GET /api/v1/mobile-banner/'],
    getShopCategory: [[{ org_id: undefined }], 'GET /api/v2/shop-category/'],
    getItemShop: [[7], 'GET /api/v2/test-category/7/?purchase_campaign_id=&unlock_campaign_id='],
    getListUnlock: [[7], 'GET /api/v1/test-category/7/unlock/'],
    getProductDetail: [[7], 'GET /api/v2/products/7/'],
  });
});

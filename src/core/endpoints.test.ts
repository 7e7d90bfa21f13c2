/*
 * Checks the HTTP request that endpoint functions of twelve modules make, without a network.
 * Tables pair a function's arguments with the method, path, query and body expected of it, and one
 * parameterised test calls each row's function and compares. A replaced transport records what
 * goes out in the shared `sent` list and answers with an empty JSON object, so the list has to be
 * emptied before a call whose requests are to be counted. The later tests cover what the tables
 * leave open: calls that a phone without a sign-in holds back, the token of the onboarding survey
 * and the device headers of a sign-in.
 */
import { startClient } from '../../testing/startClient';
import { buildKeys } from '../foundation/config';
import { parse_query_string } from '../foundation/formats/addresses';
import { device } from '../platform/device';
import * as account from './account/endpoints';
import { actionUpdateNotifications, actionUpdateUserProfile } from './account/userProfileSlice';
import { actionUpdateAdvocateMode } from './advocate/advocateSlice';
import * as advocate from './advocate/endpoints';
import * as booking from './booking/endpoints';
import * as cart from './cart/endpoints';
import * as content from './content/endpoints';
import * as dao from './dao/endpoints';
import * as payments from './payments/endpoints';
import * as profiles from './profiles/endpoints';
import * as reports from './reports/endpoints';
import { setTransport } from './request/send';
import * as session from './session/endpoints';
import * as shop from './shop/endpoints';
import * as wallet from './wallet/endpoints';

/** Arguments, then the request that they make: method, path with its query decoded, and body. */
type Row = [args: unknown[], request: string, body?: unknown];
/** A request that a page's own test or flow sends needs no row. */
type Table<Module> = { [Name in keyof Module]?: Row };

/**
 * Serves as a payload that an endpoint must hand on untouched: a row that passes it as an argument
 * also expects it, member for member, as the body.
 */
const record = { some: 'member' };
/**
 * A link to a further page, as a server might return it, on a foreign host. The rows that use it
 * expect just `/api/v1/list/?page=2`, so the endpoint has to drop scheme and host and send the
 * request to the app's own server.
 */
const next = 'https://elsewhere.example/api/v1/list/?page=2';

/**
 * Several rows pin how an argument is reshaped. `tokenVerify` wraps a bare string as `{ token }`,
 * `securityTrack` turns its object into a query, and the two device calls add a `type` that the
 * caller doesn't pass. `updateMetadataInFE` takes nothing yet must send `{}`: a row without a
 * third member would demand that there be no body at all.
 */
const sessionRequests: Table<typeof session> = {
  signUp: [[record], 'POST /api/v1/mobile-auth/signup/', record],
  resendOTP: [[record], 'POST /api/v1/mobile-auth/signup/resend-otp/', record],
  verifyOTP: [[record], 'POST /api/v1/mobile-auth/signup/otp-verify/', record],
  tokenVerify: [['abc'], 'POST /api/v1/gene-auth/token-verify/', { token: 'abc' }],
  goGodMode: [['an@example.com'], 'GET /api/v1/god-hand/?key=an@example.com'],
  registerDevice: [['push'], 'POST /api/v1/devices/', { registration_id: 'push', type: 'android' }],
  deleteDevice: [['push'], 'DELETE /api/v1/devices/delete/', { registration_id: 'push', type: 'android' }],
  updateMetadataInFE: [[], 'PUT /api/v1/devices/information/', {}],
  securityTrack: [[{ action: 1 }], 'GET /api/v1/security-track/?action=1'],
  logoutAllDevice: [[{ is_confirm: true }], 'POST /api/v1/security-track/logout-all-device/', { is_confirm: true }],
  getConfigData: [[], 'GET /api/v1/mobile-config/'],
  getPublicSettings: [[], 'GET /api/v1/mobile-config/public-settings/'],
  getCurrencyConfigs: [[], 'GET /api/v1/currency-configs/'],
  eventLog: [[record], 'POST /api/v1/event-log/', record],
  activityLog: [[record], 'POST /api/v1/activity-log/', record],
};

/**
 * The same 7 lands in different places: in the path for profiles, gift boxes and districts, but in
 * the query for provinces (`country_id`) and wards (`province_id`). `claimGiftBox` is expected to
 * be a GET, although its path names an action.
 */
const accountRequests: Table<typeof account> = {
  getUserInfor: [[], 'GET /api/v1/user-profile/'],
  updateUserInfo: [[7, record], 'PATCH /api/v1/user-profile/7/', record],
  getCountData: [[7], 'GET /api/v1/user-profile/7/count-data/'],
  getGiftBoxInfo: [[7], 'GET /api/v1/gift-box/7/'],
  claimGiftBox: [[7], 'GET /api/v1/gift-box/7/claim/'],
  getWalletInfo: [[], 'GET /api/v1/wallet/my-wallet/'],
  getListCountries: [[], 'GET /api/v1/country/'],
  getListProvinces: [[7], 'GET /api/v1/province/?country_id=7'],
  getListWards: [[7], 'GET /api/v1/ward/?province_id=7'],
  getListCity: [[], 'GET /api/v1/geo-division/'],
  getListDistrict: [[7], 'GET /api/v1/geo-division/7/children/'],
};

/**
 * The nested report calls take their ids from the innermost outwards, the reverse of the path:
 * `[7, 3, 11]` becomes report 11, section 3, item 7, and a fourth argument is the gene item. The
 * ids differ from each other so that a swapped pair changes the path and fails the row.
 * `getTraitDetailGenetic` puts 7 and 8 in the path but 3 in the query. The two reading guide calls
 * go to `/web`, where no Authorization header is expected.
 */
const reportsRequests: Table<typeof reports> = {
  previewReports: [[], 'GET /api/v3/customers/preview-reports/'],
  getSampleReport: [[], 'GET /api/v1/test-report/sample-report/'],
  getListTestReport: [[], 'GET /api/v2/test-report-card/'],
  getListTestReportNext: [[next], 'GET /api/v1/list/?page=2'],
  getTestReportDetail: [[11], 'GET /api/v1/test-report/11/'],
  getTestGenericReportDetail: [[11], 'GET /api/v2/test-report/11/'],
  getTestReportItemDetail: [[7, 3, 11], 'GET /api/v1/test-report/11/test-section/3/test-item/7/'],
  getTestReportHealthItemDetail: [[7, 3, 11], 'GET /api/v1/test-report/11/test-section/3/health-test-item/7/'],
  getTestReportGenList: [[7, 3, 11], 'GET /api/v1/test-report/11/test-section/3/test-item/7/gene-item/'],
  getTestReportGenDetail: [[7, 3, 11, 5], 'GET /api/v1/test-report/11/test-section/3/test-item/7/gene-item/5/'],
  getLiteTestReport: [[7], 'GET /api/v1/customer/7/lite-test-reports/'],
  getListUnlockableReport: [[7], 'GET /api/v2/customer/7/unlockable-report/'],
  getOverviewTemplates: [['DEFINITION_BREAST'], 'GET /api/v1/report-overview-templates/DEFINITION_BREAST/'],
  checkExistsTestReports: [[record], 'POST /api/v2/test-report/exists-score-mapper-ids/', record],
  getReadingGuides: [[7], 'GET /web/v1/report-reading-guides/report-reading-guides/?service_ids=7'],
  getReadingGuide: [[7], 'GET /web/v1/report-reading-guides/report-reading-guides/7?include=topics,topics.items'],
  requestPDF: [[record], 'POST /api/v1/pdf-report-request/make-request/', record],
  requestOtpPdf: [[record], 'POST /api/v1/mobile-auth/request-otp-pdf-email/', record],
  resendOtpPdf: [[record], 'POST /api/v1/mobile-auth/resend-otp-pdf-email/', record],
  requestOtpConfirmCustomer: [[record], 'POST /api/v3/customer-confirm-info/request-otp/', record],
  confirmCustomerInfo: [[record], 'POST /api/v3/customer-confirm-info/confirm/', record],
  getCustomerGeneticProfile: [[7], 'GET /api/v2/customer/7/'],
  getListTraitsGenetic: [[7], 'GET /api/v2/customer/7/trait/'],
  getTraitDetailGenetic: [[7, 8, 3], 'GET /api/v2/customer/7/trait/8/?trait_type=3'],
  getListDiscoveriesGenetic: [[7, { parent_trait_id: 8 }], 'GET /api/v2/customer/7/discovery/?parent_trait_id=8'],
  getDiscoveryDetailGenetic: [[7, 8], 'GET /api/v2/customer/7/discovery/8/'],
  getIconTraits: [[], 'GET /api/v2/trait/icon/'],
};

/**
 * Query names with brackets are written here in plain form, because the address is decoded before
 * it is compared. The order of the parameters counts too: `filter[search]` has to come before
 * `sort`, just as in the argument.
 */
const profilesRequests: Table<typeof profiles> = {
  getTrackingProfile: [
    [{ 'filter[search]': 'an', sort: 'name' }],
    'GET /api/v3/customers/?filter[search]=an&sort=name',
  ],
  getLiteCustomer: [[], 'GET /api/v1/customer/lite-customers/'],
  verifyTessaronID: [['KIT1'], 'POST /api/v1/customer/verify-tessaron-id/', { tessaron_id: 'KIT1' }],
  getRelationship: [[], 'GET /api/v1/relationship/'],
  getGroupPackages: [[{ gender: 1, 'page[size]': 30 }], 'GET /api/v1/test-category/?gender=1&page[size]=30'],
  createProfile: [[record], 'POST /api/v1/customer/', record],
  getTrackingID: [[7], 'GET /api/v1/gene-test/7/full-states/'],
  getAvailableKitsToCollect: [[], 'GET /api/v1/user-profile/available-kits-to-collect/'],
  submitCollectionRequests: [[record], 'POST /api/v1/sample-collection-requests/', record],
  getTessaronanInfos: [[7], 'GET /api/v1/payment-request/7/tessaronan-infos/'],
  submitTessaronanInfos: [[7, record], 'POST /api/v1/payment-request/7/tessaronan-infos/', record],
  requestOtpCustomer: [[7, record], 'POST /api/v1/customer/7/request-otp/', record],
  updatePhoneCustomer: [[7, record], 'PUT /api/v1/customer/7/update-phone/', record],
};

/**
 * Two kinds of absent value are told apart. An `org_id` of undefined vanishes from the query
 * altogether, whereas `getItemShop`, called without campaigns, still sends
 * `purchase_campaign_id=&unlock_campaign_id=` with empty values. Wherever both a product and a
 * shopping profile are given, the first goes into the path and the second into the query.
 */
const shopRequests: Table<typeof shop> = {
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
};

/**
 * The double brackets in `[[4, 5]]` are one argument that is an array, sent as `cart_item_ids`.
 * The number in a function's name isn't that of its path: the `V5` calls go to `/api/v6/cart/`.
 * Clearing a cart is a DELETE that carries a body, so the sender must not drop bodies for that
 * method. The three shopping profile calls that write share their names with those of the shop
 * module but use `/api/v2/shopping-profiles/`, so an import from the wrong module reaches another
 * path.
 */
const cartRequests: Table<typeof cart> = {
  getCartInfo: [[], 'GET /api/v1/cart/'],
  getCartProfileInfo: [[], 'GET /api/v3/cart/'],
  getCartV5: [[], 'GET /api/v6/cart/'],
  addItemToCart: [[record], 'POST /api/v1/cart/add-item/', record],
  addItemToCartProfile: [[record], 'POST /api/v3/cart/add-item/', record],
  addItemToCartV5: [[record], 'POST /api/v6/cart/add-item/', record],
  removeItemFromCart: [[[4, 5]], 'POST /api/v1/cart/remove-item/', { cart_item_ids: [4, 5] }],
  removeItemToCartProfile: [[[4, 5]], 'POST /api/v3/cart/remove-item/', { cart_item_ids: [4, 5] }],
  removeItemToCartV5: [[[4, 5]], 'POST /api/v6/cart/remove-item/', { cart_item_ids: [4, 5] }],
  clearItemCartProfile: [[5], 'DELETE /api/v3/cart/clear-item/', { shopping_profile_id: 5 }],
  clearItemCartProfileV6: [[5], 'DELETE /api/v6/cart/clear-item/', { shopping_profile_id: 5 }],
  checkCartSatus: [[7], 'GET /api/v1/cart/7/'],
  findCorrectCartPayLater: [[7], 'GET /api/v1/cart/7/find-correct-cart-pay-later/'],
  getListCartPaylater: [[], 'GET /api/v1/cart/list-cart-pay-later/'],
  getListCartSaveForLater: [[], 'GET /api/v1/cart/list-cart-pay-later-save-for-later/'],
  addItemSaveForLater: [[4], 'POST /api/v1/cart-item/4/save-for-later/'],
  undoItemSaveForLater: [[4], 'POST /api/v1/cart-item/4/undo-save-for-later/'],
  getItemUpSell: [[7], 'GET /api/v1/cart/7/upsell/'],
  backAllItem: [[record], 'POST /api/v6/cart/back-all-item/', record],
  selectPurchaseMethod: [[7, record], 'POST /api/v2/cart/7/select-purchase-method/', record],
  getListVoucherCart: [[7], 'GET /api/v3/cart/7/available-promotion-voucher/'],
  addPromotionVoucherCart: [[record], 'POST /api/v3/cart/add-promotion-voucher/', record],
  removePromotionVoucherCart: [[record], 'POST /api/v3/cart/remove-voucher/', record],
  updateVoucherCart: [[record], 'POST /api/v3/cart/update-voucher/', record],
  verifyCart: [[record], 'POST /api/v1/payment-request/verify-cart/', record],
  paymentCart: [[record], 'POST /api/v1/payment-request/pay-cart/', record],
  paymentExitCheckout: [['u-1'], 'POST /api/v1/payment-request/exit-checkout/', { uuid: 'u-1' }],
  getPaymentDetail: [[7], 'GET /api/v1/payment-request/7/'],
  getListShopCategory: [[], 'GET /api/v5/shop-categories/'],
  getListShopCategoryDetail: [[7], 'GET /api/v5/sale-items?shop_category_id=7'],
  searchTestCategories: [['gan'], 'GET /api/v5/sale-items?filter[search]=gan'],
  getTestCategoriesDetail: [[7], 'GET /api/v5/test-categories/7/'],
  shopCategoryAvailableVoucher: [[7], 'GET /api/v5/test-categories/7/available-vouchers/'],
  createShoppingProfile: [[record], 'POST /api/v2/shopping-profiles/', record],
  updateShoppinngProfile: [[7, record], 'PUT /api/v2/shopping-profiles/7/', record],
  deleteShoppingProfile: [[7], 'DELETE /api/v2/shopping-profiles/7/'],
  relationshipsShopping: [[], 'GET /api/v2/relationships/for-shopping-profiles/'],
  getPendingOrders: [[], 'GET /api/v3/lead/pending-orders/'],
  getPendingOrderDetail: [[7], 'GET /api/v3/lead/pending-orders/7/'],
  addItemCartPending: [[7, record], 'POST /api/v3/lead/pending-orders/7/add-item/', record],
  removeItemCartPending: [[7, record], 'POST /api/v3/lead/pending-orders/7/remove-item/', record],
  clearItemCartPending: [[7, record], 'DELETE /api/v3/lead/pending-orders/7/clear-item/', record],
};

/**
 * `getVoucherAvailable` is called with the id alone, which pins `is_unlock_without_customer:
 * false` as its default. `paymentTransactionInfo` reads from the same path as the list, narrowed
 * by `uuid`. The two cancel calls name their target in the path and must send no body.
 */
const paymentsRequests: Table<typeof payments> = {
  paymentTransactions: [[{ status: 1, page_size: 1 }], 'GET /api/v1/payment-request/?status=1&page_size=1'],
  paymentTransactionsNext: [[next], 'GET /api/v1/list/?page=2'],
  paymentTransactionInfo: [['u-1'], 'GET /api/v1/payment-request/?uuid=u-1'],
  getLastDelivery: [[], 'GET /api/v1/payment-request/last-delivery-information/'],
  cancelTransaction: [[7], 'POST /api/v1/payment-request/7/cancel/'],
  cancelPaymentImmediately: [[7], 'POST /api/v1/payment-request/7/cancel-payment-immediately/'],
  payMomo: [[record], 'POST /api/v1/payment-request/momo-pay/', record],
  getVoucherList: [[], 'GET /api/v1/voucher/'],
  getVoucherDetail: [[7], 'GET /api/v2/vouchers/7/'],
  getVoucherAvailable: [
    [7],
    'POST /api/v1/voucher/search-voucher-by-service/',
    { test_category_id: 7, is_unlock_without_customer: false },
  ],
  shopCategoryAvailableVoucher: [
    [7, { shopping_profile_id: 5 }],
    'GET /api/v3/test-category/7/available-voucher/?shopping_profile_id=5',
  ],
  shopCategoryApplyVoucher: [[7, record], 'POST /api/v3/test-category/7/apply-voucher/', record],
  getMyReferralCode: [[], 'GET /api/v1/referral-code/my-ref-code/'],
  getReferralHistories: [[7], 'GET /api/v1/referral-code/7/histories/'],
  getListReferralReward: [[], 'GET /api/v1/referral-code/referral-reward-type/'],
  changeDefaultReward: [[7, 2], 'POST /api/v1/referral-code/7/default-reward-type/', { reward_type_id: 2 }],
  redeemReferralCode: [['GIFT'], 'POST /api/v2/referral-code/use/', { code: 'GIFT' }],
};

/**
 * The first row passes only a report id, so `show_all_appointments=1` is a default that the
 * endpoint adds, and adds in front. The V2 row passes 0 for the same parameter and expects it
 * once, as 0; a zero must therefore not be taken for a missing value. Reports travel as one
 * comma-separated string in a query, but as a JSON array in the body of
 * `seenBookingAvailableList`.
 */
const bookingRequests: Table<typeof booking> = {
  getListBooking: [
    [{ test_report_id: 11 }],
    'GET /api/v1/consultation-appointment/search-by-user/?show_all_appointments=1&test_report_id=11',
  ],
  getListBookingV2: [
    [{ show_all_appointments: 0 }],
    'GET /api/v2/consultation-appointment/search-by-user/?show_all_appointments=0',
  ],
  getListBookingTrackConsultation: [[], 'GET /api/v1/booking-track/consultation/'],
  getChannelSession: [[{ test_report_ids: '4,5' }], 'GET /api/v1/consultation-method/?test_report_ids=4,5'],
  getListDuration: [[{ test_report_ids: '4,5' }], 'GET /api/v2/consultation-appointment/duration/?test_report_ids=4,5'],
  getListSlot: [[{ days_range: 90 }], 'GET /api/v1/consultation-appointment/available-time/?days_range=90'],
  getListSlotV2: [[{ days_range: 90 }], 'GET /api/v2/consultation-appointment/available-time/?days_range=90'],
  createBooking: [[record], 'POST /api/v1/consultation-appointment/', record],
  createFamilyBooking: [[record], 'POST /api/v1/consultation-appointment/family-booking/', record],
  createAppointment: [[record], 'POST /api/v2/consultation-appointment/', record],
  reScheduledConsultant: [[7, record], 'POST /api/v1/consultation-appointment/7/rescheduled/', record],
  cancelAppointment: [[7], 'POST /api/v1/consultation-appointment/7/cancel-booking/'],
  getPendingConsultation: [[7], 'GET /api/v1/pending-consultation-appointment/7/'],
  seenBookingAvailableList: [
    [[4, 5]],
    'POST /api/v1/consultation-appointment/seen-reports/',
    { test_report_ids: [4, 5] },
  ],
  qnABulkCreate: [[record], 'POST /api/v1/q-and-a-question/bulk-create/', record],
  rejectQnA: [[7], 'POST /api/v1/user-profile/7/reject-q-and-a/'],
};

/**
 * Some arguments leave no trace in the expected request. The `'vi'` of the articles shows in
 * neither path nor query, and `'given'` is a token, which comes last in two of the onboarding
 * calls but first in `skipSurveyOptionOnBoarding`. `getListPersonalizedFinding` gets the parsed
 * query of a next link and must rebuild it in the same order. `getNextArticles` keeps the path of
 * its link and loses the host. Rows under `/web` and `/site` are expected to go out without an
 * Authorization header.
 */
const contentRequests: Table<typeof content> = {
  getNotifications: [[], 'GET /api/v1/mobile-notification/'],
  readNotification: [[7], 'POST /api/v1/mobile-notification/7/read/'],
  markAllReadNotification: [[], 'POST /api/v1/mobile-notification/mark-all-read/'],
  pendingAllNotification: [[], 'POST /api/v1/mobile-notification/mark-not-pending/'],
  getCorporateCard: [[7], 'GET /api/v1/corporate/7/promotion-card/'],
  getListSuggestionForYou: [[], 'GET /api/v1/suggestion-for-you/'],
  getListPersonalizedFinding: [
    [parse_query_string('https://elsewhere.example/x/?page=2&topic_id=1')],
    'GET /api/v1/personalized-finding/?page=2&topic_id=1',
  ],
  getPersonalizedTopics: [[], 'GET /api/v1/personalized-finding-topic/'],
  getSurveyQuestions: [[], 'GET /api/v2/survey/'],
  sendSurveyAnswerQuestion: [[7, 8, record], 'POST /api/v2/survey/7/question/8/answer/', record],
  getSurveyQuestionOnBoarding: [[2, 'given'], 'GET /api/v1/survey/?question_type=2'],
  sendSurveyAnswerOnBoarding: [[record, 'given'], 'POST /api/v1/survey/answer/', record],
  skipSurveyOptionOnBoarding: [['given', 2], 'POST /api/v1/survey/finish/', { question_type: 2 }],
  getGroupsQuestionsSurvey: [
    [{ customer_id: 7, appointment_id: 8 }],
    'GET /api/v1/list-pre-consultation-survey/get-groups-questions/?customer_id=7&appointment_id=8',
  ],
  submitGroupPreConsultation: [[record], 'POST /api/v1/list-pre-consultation-survey/submit-groups-questions/', record],
  submitExpandedQuestion: [[record], 'POST /api/v1/list-pre-consultation-survey/submit-initial-question/', record],
  updatePreConsultationSurvey: [[record], 'POST /api/v1/list-pre-consultation-survey/answer/', record],
  getFeedbackQuestions: [[7, 8], 'GET /api/v1/counselling-feedback/?customer_id=7&appointment_id=8'],
  updateFeedbackQuestions: [[record], 'POST /api/v1/counselling-feedback/answer/', record],
  getArticles: [['vi'], 'GET /web/v1/news/articles'],
  getNextArticles: [['https://elsewhere.example/web/v1/news/articles?page=2'], 'GET /web/v1/news/articles?page=2'],
  getArticle: [[7, 'vi'], 'GET /web/v1/news/articles/7'],
  getFaq: [[], 'GET /web/v1/faq/items/?limit=0'],
  getUserManual: [[], 'GET /web/v1/user-manual/categories?include=posts'],
  getWebPage: [[20010], 'GET /site/wp-json/wp/v2/pages/20010'],
};

/**
 * Holds the branch id 7 already, so the rows built on it must pass 7 as their first argument.
 */
const branch = '/api/v3/advocate-admin/branches/7';
/**
 * An array in a query repeats its key: `state: [3, 2, 4]` becomes `state=3&state=2&state=4`, in
 * the given order. `excluded_advocates` is already a string and goes out as it is, duplicates
 * included. `getOrganizationBranches` without paging falls back to size 50 and page 1, while
 * `getBranchDepartments` renames its members, such as `branchId` to `parent_id` and `search` to
 * `filter[search]`. `updateAdvocateBranch` splits its argument: `id` goes into the path and must
 * not appear in the body.
 */
const advocateRequests: Table<typeof advocate> = {
  getCartInfo_AF: [[], 'GET /api/v1/affiliate/cart/'],
  addItemToCart_AF: [[record], 'POST /api/v1/affiliate/cart/add-item/', record],
  removeItemFromCart_AF: [[[4]], 'POST /api/v1/affiliate/cart/remove-item/', { cart_item_ids: [4] }],
  createOrder_AF: [[record], 'POST /api/v1/affiliate-order/', record],
  cancelOrder_AF: [[7, record], 'PUT /api/v1/affiliate-order/7/cancel/', record],
  advocateCancelOrder: [[7], 'POST /api/v1/affiliate-order/7/advocate-cancel/'],
  deleteLeadCart: [[7], 'DELETE /api/v1/affiliate-order/7/'],
  advocateRequestCollection: [[7, record], 'POST /api/v1/affiliate-order/7/save-sample-collection-request/', record],
  createPaymentAffiliate: [[record], 'POST /api/v1/payment-request/create-payment-request-by-affiliate-order/', record],
  listTestCategories: [[record], 'POST /api/v3/advocate/affiliate-orders/list-test-categories/', record],
  createOrderLead: [[record], 'POST /api/v3/advocate/affiliate-orders/', record],
  affiliateOrderUpdate: [[7, record], 'PUT /api/v3/advocate/affiliate-orders/7/', record],
  getLeadOrder: [[7], 'GET /api/v2/advocate/leads/7/orders/'],
  getShoppingProfile: [[7], 'GET /api/v1/advocate/shopping-profiles/7/'],
  getAdvocateService: [[], 'GET /api/v1/leads/services/advocate-service/'],
  createLead_AF: [[record], 'POST /api/v1/affiliate-lead/', record],
  editLeadAdvocate: [[7, record], 'PUT /api/v1/affiliate-lead/7/', record],
  getLeadDetail: [[7], 'GET /api/v1/affiliate-lead/7/'],
  markAsContacted: [[7], 'POST /api/v1/affiliate-lead/7/mark-as-contacted/'],
  lifecycleHistories: [[7], 'GET /api/v1/affiliate-lead/7/lifecycle-histories/'],
  searchLeadList_AF: [['an'], 'GET /api/v1/affiliate-lead/?ordering=expired_date&term=an'],
  getListHomies: [[7], 'GET /api/v2/advocate/leads/7/homies/'],
  createHomiesLead: [[record], 'POST /api/v1/advocate/lead-homies/', record],
  leadHomiesDetail: [[7], 'GET /api/v1/advocate/lead-homies/7/'],
  leadHomiesOrders: [[7], 'GET /api/v1/advocate/lead-homies/7/orders/'],
  assignToAdvocate: [[record], 'POST /api/v2/advocate/leads/assign-to-advocate/', record],
  assignLeads: [[7, record], 'POST /api/v3/advocate-admin/7/assign-leads/', record],
  advocatePeronalEarning: [[7], 'GET /api/v3/advocate-admin/7/personal-earnings/'],
  advocatePeronalLeads: [[7], 'GET /api/v3/advocate-admin/7/personal-leads/'],
  advocatePeronalOrders: [[7, { q: 'an' }], 'GET /api/v3/advocate-admin/7/personal-orders/?q=an'],
  orderLeadDetail: [[7, 8], 'GET /api/v3/advocate-admin/7/personal-orders/8/'],
  getAdvocateLeadsCount: [[7], 'GET /api/v3/advocate-admin/7/personal-leads-count/'],
  getAdvocatePersonalChart: [[7], 'GET /api/v3/advocate-admin/7/personal-chart/'],
  getPersonalLeadBreakdown: [
    [7, { ordering: '-revenue' }],
    'GET /api/v3/advocate-admin/7/personal-lead-breakdown/?ordering=-revenue',
  ],
  getStatistics_AF: [[7], 'GET /api/v3/advocate-admin/7/personal-earnings-detail/'],
  exportDataAdvocate: [[7, record], 'POST /api/v3/advocate-admin/7/export-excel/', record],
  getBranchesBashboardData: [[7], `GET ${branch}/dashboard-data/?exclude_service_progress=1`],
  getBranchDataChart: [[7], `GET ${branch}/data-chart/`],
  getLeadServiceProgress: [[7], `GET ${branch}/lead-service-progress/`],
  getBranchHierachy: [[7], `GET ${branch}/hierarchy/`],
  getLowerGradeOverview: [[7], `GET ${branch}/lower-grade-overview/`],
  getChildBranchesBreakdown: [[7, { term: 'an' }], `GET ${branch}/lower-grade-breakdown/?term=an`],
  getBranchAdvocateBreakdown: [[7, { term: 'an' }], `GET ${branch}/advocate-breakdown/?term=an`],
  branchManagedAdvocates: [
    [7, { excluded_advocates: '[7,7,9]' }],
    `GET ${branch}/managed-advocates/?excluded_advocates=[7,7,9]`,
  ],
  getBranchLeads: [
    [7, { lead_type: ['ACTIVE', 'EXPIRING'], ordering: 'expired_date' }],
    `GET ${branch}/branch-leads/?lead_type=ACTIVE&lead_type=EXPIRING&ordering=expired_date`,
  ],
  getAreaLeadsBranch: [[7, { status_of_stage: 1 }], `GET ${branch}/area-leads/?status_of_stage=1`],
  getDepartmentLeadsBranch: [[7], `GET ${branch}/department-leads/`],
  getBranchOrders: [[7], `GET ${branch}/orders/`],
  getListBranchOrders: [
    [7, { state: [3, 2, 4], q: 'an' }],
    `GET ${branch}/orders-pagination/?state=3&state=2&state=4&q=an`,
  ],
  orderBranchLeadDetail: [[7, 8], `GET ${branch}/orders/8/`],
  exportDataBranch: [[7, record], `POST ${branch}/export-excel/`, record],
  getOrganizationBranches: [
    [{ orgId: 7 }],
    'GET /api/v3/advocate-organization-branch/?type=branch&organization=7&page[size]=50&page[number]=1',
  ],
  getBranchDepartments: [
    [{ orgId: 7, branchId: 8, search: 'an', page: 2, pageSize: 10 }],
    'GET /api/v3/advocate-organization-branch/?type=department&organization=7&parent_id=8&filter[search]=an&page[size]=10&page[number]=2',
  ],
  getBranchesByType: [
    [{ organization_slug: 'bank', parent_id: 8, type: 'area' }],
    'GET /api/v3/advocate-organization-branch/filter-branch/?organization_slug=bank&parent_id=8&type=area',
  ],
  getBranchPermissions: [[], 'GET /api/v3/advocate-organization-branch/permissions/'],
  registerAdvocate: [[record], 'POST /api/v1/advocate-registration/', record],
  updateAdvocateBranch: [
    [{ id: 7, target_branch: 8 }],
    'POST /api/v1/affiliator/7/change-branch/',
    { target_branch: 8 },
  ],
  editAdvocateInformation: [[7, record], 'PATCH /api/v1/affiliator/7/', record],
  getELearningUrl: [[7], 'GET /api/v1/affiliator/7/e-learning-url/'],
  getVoucherList_AF: [[7], 'GET /api/v1/affiliator/7/vouchers/'],
};

/**
 * Mixed case on purpose of the check: the comparison is case-sensitive, so an endpoint that
 * lowercased the value on its way into the path would fail.
 */
const address = '0x52908400098527886E0F7030069857D2E4169EE7';
/**
 * `getGeneticFilm` adds `skipCache=true` by itself and, being under `/web`, is expected to be
 * unsigned; the other rows need the Bearer header.
 */
const walletRequests: Table<typeof wallet> = {
  getListBlockchainWallet: [[], 'GET /api/v1/user-profile/blockchain-wallet/'],
  getWalletDetail: [[address], `GET /api/v1/blockchain-wallet/${address}/`],
  getWalletTransactions: [[address], `GET /api/v1/blockchain-wallet/${address}/transaction/`],
  getApiNext: [[next], 'GET /api/v1/list/?page=2'],
  getGeneticFilm: [['h1'], 'GET /web/v1/seq-nft/medium/generate-video?ref=h1&skipCache=true'],
};

/**
 * `getNextRequest` merges two sources: `page=2` from the link, then `size=5` from the second
 * argument, joined by `&` because the link has a query already. `getMoneyAccounts` puts a fixed
 * currency filter before the caller's own parameters. The airdrop paths start with `/dao/`, which
 * doesn't count as public, so they need the same `UserPortalToken` header as the rest of this
 * table.
 */
const daoRequests: Table<typeof dao> = {
  getNextRequest: [[next, { size: 5 }], 'GET /api/v1/list/?page=2&size=5'],
  getDaoConfigs: [[], 'GET /api/v1/configs/'],
  getListDaoProject: [[{ search: 'gen' }], 'GET /api/v1/dao/projects/?search=gen'],
  getListMyDaoProject: [[], 'GET /api/v1/dao/projects/me/'],
  getDaoDetail: [[7], 'GET /api/v1/dao/projects/7/'],
  requestContribution: [[7, record], 'POST /api/v1/dao/projects/7/members/', record],
  getMyContributions: [[7], 'GET /api/v1/dao/projects/7/contributions/me/'],
  createContribution: [[7, record], 'POST /api/v1/dao/projects/7/contributions/', record],
  cancelContributions: [[7, 8], 'POST /api/v1/dao/projects/7/contributions/8/cancel/'],
  verifyPaymentRequest: [[7], 'GET /api/v1/payment-requests/7/verify-payment/'],
  getListCurrencies: [[], 'GET /api/v1/currencies/'],
  getListPaymentMethods: [[{ search: 'USD' }], 'GET /api/v1/payment-methods/?search=USD'],
  exchangeConversion: [
    [{ from_asset: 'VND', to_asset: 'USD', amount: '5' }],
    'GET /api/v1/dao/exchange/conversion/?from_asset=VND&to_asset=USD&amount=5',
  ],
  getMoneyAccounts: [[{ gene_id: 'G1' }], 'GET /api/v2/money-accounts/?filter[currency.code]=DORU&gene_id=G1'],
  getMoneyAccountsTransactions: [
    ['u-1', { 'page[size]': 20 }],
    'GET /api/v2/money-accounts/u-1/transactions/?page[size]=20',
  ],
  exchangesConvert: [
    [{ from_asset: 'DORU', to_asset: 'USDT' }],
    'GET /api/v1/exchanges/convert/?from_asset=DORU&to_asset=USDT',
  ],
  getWithdrawalConfig: [[], 'GET /api/v1/withdrawal_requests/config/'],
  newWithdrawalRequests: [[record], 'POST /api/v2/withdrawal_requests/', record],
  getWithdrawalRequestDetail: [[7], 'GET /api/v2/withdrawal_requests/7/'],
  getAirdropCampaignInfo: [['SPRING'], 'GET /dao/api/v1/airdrop-campaigns/SPRING/'],
  claimAirdrop: [['SPRING'], 'POST /dao/api/v1/airdrop-campaigns/SPRING/claim/'],
};

/**
 * One request as the transport received it, kept in a form that can be compared with a table row.
 */
interface Sent {
  address: string;
  method?: string;
  headers: Record<string, string>;
  /**
   * Parsed from the JSON text, so member order and spacing don't matter in comparisons; undefined
   * when the request had no body.
   */
  body?: unknown;
}

/**
 * Shared by the transport and the tests. The transport looks the variable up on each request, so
 * assigning a new array is enough to start counting afresh.
 */
let sent: Sent[];

/**
 * Takes a function rather than a finished Response because the body of a Response can be read just
 * once: each request needs one of its own.
 */
function answerWith(reply: () => Response | Promise<Response>): void {
  setTransport((address, { method, headers, body }) => {
    // Recorded before the reply is made, so a request is listed even if its reply fails. The `body
    // &&` guard keeps a missing body undefined, where `JSON.parse` would throw on the text
    // "undefined".
    sent.push({ address, method, headers: headers as Record<string, string>, body: body && JSON.parse(String(body)) });
    return Promise.resolve(reply());
  });
}

/**
 * Gives a client without signing anybody in, which the tests of a new phone depend on.
 */
const start = async () => {
  const client = await startClient();
  // Emptied after the client has started, so that requests made during the start, perhaps through
  // the transport of an earlier test, aren't counted.
  sent = [];
  // Set last, so that this transport is the one in force when the test makes its calls.
  // `Response.json` gives status 200 by default, which the table test looks for.
  answerWith(() => Response.json({}));
  return client;
};

/** Everything that a request may need: a sign-in, a push token and advocate mode. */
const startAsAdvocate = async () => {
  // The three dispatches must come after the start, since they fill the store of the client just
  // made. Without a sign-in some endpoints send nothing and resolve to undefined, and their rows
  // would fail on the status.
  const client = await start();
  client.store.dispatch(actionUpdateUserProfile(client.signIn('adv').profile));
  client.store.dispatch(actionUpdateAdvocateMode({ affiliateMode: true }));
  client.store.dispatch(actionUpdateNotifications({ device_token: 'push' }));
  return client;
};

// Runs before the `beforeAll` inside each block. It comes after the imports, so the endpoints have
// to read these keys when they are called, not copy them on loading. The two prefixes are also
// what the test below recognises public requests by; change them together.
beforeAll(() => Object.assign(buildKeys, { WEB_API: '/web', WEB_BASE: '/site/' }));

// Each entry gives the block's title, the module to call, its table and the scheme that its
// Authorization header must start with. The dao module is the one that signs with
// `UserPortalToken` instead of `Bearer`.
describe.each<[string, object, Record<string, Row>, RegExp]>([
  ['session', session, sessionRequests, /^Bearer /],
  ['account', account, accountRequests, /^Bearer /],
  ['reports', reports, reportsRequests, /^Bearer /],
  ['profiles', profiles, profilesRequests, /^Bearer /],
  ['shop', shop, shopRequests, /^Bearer /],
  ['cart', cart, cartRequests, /^Bearer /],
  ['payments', payments, paymentsRequests, /^Bearer /],
  ['booking', booking, bookingRequests, /^Bearer /],
  ['content', content, contentRequests, /^Bearer /],
  ['advocate', advocate, advocateRequests, /^Bearer /],
  ['wallet', wallet, walletRequests, /^Bearer /],
  ['dao', dao, daoRequests, /^UserPortalToken /],
])('%s', (_, module, table, scheme) => {
  // Once per module, not per row: the rows of a table share one client and store, so what a call
  // leaves in the store is still there for the rows after it.
  beforeAll(startAsAdvocate);

  it.each(Object.entries(table))('%s', async (name, [args, request, body]) => {
    // Because the client is shared, the list still holds the request of the row before.
    sent = [];
    // The names come from the table as plain strings, so the function is looked up by name; the
    // `Table` type has already tied those names to the module's exports.
    const call = Reflect.get(module, name) as (...args: unknown[]) => Promise<unknown>;
    // Also catches a call that was held back, as that resolves to undefined.
    expect(await call(...args)).toMatchObject({ status: 200 });
    // Compares the whole list, so a second request fails the row as surely as a wrong one.
    // Decoding turns `page%5Bsize%5D=30` into `page[size]=30`, the form in which the rows are
    // written.
    expect(sent.map((one) => `${one.method} ${decodeURIComponent(one.address)}`)).toEqual([request]);
    // A row without a third member has an undefined `body` here and thereby demands that none was
    // sent.
    expect(sent[0]?.body).toEqual(body);
    // Looks just behind the method: `GET /web/v1/faq/items/?limit=0` is public, `GET
    // /dao/api/v1/airdrop-campaigns/SPRING/` is not.
    const isPublic = /^\S+ \/(web|site)\//.test(request);
    // A missing header is read as an empty string. That satisfies `/^$/` for a public request and
    // fails the scheme for any other, so one line checks both directions.
    expect(sent[0]?.headers.Authorization ?? '').toMatch(isPublic ? /^$/ : scheme);
  });
});

// These calls resolve quietly to undefined rather than reject, so callers can make them before a
// sign-in without catching anything. It isn't a rule for the whole session module: `verifyOTP`
// below is sent from the same state, as it must be for a sign-in to be possible.
it.each([
  ['getUserInfor', () => account.getUserInfor()],
  ['getConfigData', () => session.getConfigData()],
  ['eventLog', () => session.eventLog({ event_name: 'OPEN_APP', create_time: '' })],
  ['deleteDevice', () => session.deleteDevice('push')],
  ['updateMetadataInFE', () => session.updateMetadataInFE()],
  ['getAdvocateService', () => advocate.getAdvocateService()],
])('%s is not sent by a new phone', async (_, call) => {
  await start();
  expect(await call()).toBeUndefined();
  // The undefined result alone could also come from a request whose answer was thrown away; the
  // empty list shows that nothing left the phone.
  expect(sent).toEqual([]);
});

// Nobody is signed in here, so the handed token is the one that signs, with the scheme `Token`.
// The table above makes the same three calls after a sign-in and expects `Bearer` there, so both
// states have to be kept in mind when the choice of header changes.
it('the onboarding survey is signed by the token that it is handed', async () => {
  await start();
  await content.getSurveyQuestionOnBoarding(1, 'given');
  await content.sendSurveyAnswerOnBoarding({ question_id: 1, answer_ids: [], is_skipped: true }, 'given');
  await content.skipSurveyOptionOnBoarding('given', 1);
  expect(sent.map(({ headers }) => headers.Authorization)).toEqual(['Token given', 'Token given', 'Token given']);
});

// The name travels in a header, where fetch refuses characters beyond Latin-1. Vietnamese letters
// are reduced to their base letters, `Đ` to `D` included; of the Chinese name nothing could be
// kept, so a substitute is sent. With `ios` the model is used instead of the name, and an empty
// model gives way to `test-device`.
it.each([
  ['a phone with a Vietnamese name', { name: 'Điện thoại của Lan' }, 'Dien thoai cua Lan'],
  ['a phone with a Chinese name', { name: '小兰的手机' }, 'Test phone'],
  ['an iPhone', { os: 'ios' as const, model: 'iPhone 15' }, 'iPhone 15'],
  ['an iPhone of unknown model', { os: 'ios' as const, model: '' }, 'test-device'],
])('a sign-in names %s', async (_, facts, name) => {
  // `device` is one object shared by the modules that import it, so it is changed in place and a
  // copy of its usual values is kept.
  const usual = { ...device };
  Object.assign(device, facts);
  // Started after the facts are in place, so that the client sees the changed phone from the
  // beginning.
  await start();
  await session.verifyOTP({ otp_key: '+84901234567', otp: '123456' });
  // Put back before the assertion, so that a failed comparison doesn't leave the changed phone to
  // the next case.
  Object.assign(device, usual);
  expect(sent[0]?.headers).toMatchObject({ 'Device-ID': 'test-device14', 'device-name': name });
});

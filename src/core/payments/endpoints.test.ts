import { checkRequests, record } from '../../../testing/requests';
import * as payments from './endpoints';

checkRequests(payments, {
  paymentTransactions: [[{ status: 1, page_size: 1 }], 'GET /api/v1/payment-request/?status=1&page_size=1'],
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
  getMyReferralCode: [[], 'GET /api/v1/referral-code/my-ref-code/'],
  getReferralHistories: [[7], 'GET /api/v1/referral-code/7/histories/'],
  getListReferralReward: [[], 'GET /api/v1/referral-code/referral-reward-type/'],
  changeDefaultReward: [[7, 2], 'POST /api/v1/referral-code/7/default-reward-type/', { reward_type_id: 2 }],
  redeemReferralCode: [['GIFT'], 'POST /api/v2/referral-code/use/', { code: 'GIFT' }],
});

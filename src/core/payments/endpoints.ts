import type { Id } from '../../foundation/id';
import { path } from '../request/path';
import service from '../request/serviceClient';
import type { Page, QueryRecord } from '../request/types';
import type {
  DeliveryInfo,
  MomoConfirmation,
  MyReferralCode,
  PaymentRequest,
  RedeemedCode,
  ReferralHistory,
  ReferralRewardOption,
  Voucher,
} from './records';

// Payment requests

export const paymentTransactions = (params?: QueryRecord) =>
  service.call<Page<PaymentRequest>>({ url: '/api/v1/payment-request/', params });

/** The request is the first of the results. */
export const paymentTransactionInfo = (uuid: string) =>
  service.call<Page<PaymentRequest>>({ url: path`/api/v1/payment-request/?uuid=${uuid}` });

export const getLastDelivery = () =>
  service.call<DeliveryInfo>({ url: '/api/v1/payment-request/last-delivery-information/' });

export const cancelTransaction = (paymentRequestId: Id) =>
  service.call({ url: path`/api/v1/payment-request/${paymentRequestId}/cancel/`, method: 'POST' });

export const cancelPaymentImmediately = (paymentRequestId: Id) =>
  service.call({ url: path`/api/v1/payment-request/${paymentRequestId}/cancel-payment-immediately/`, method: 'POST' });

export const payMomo = (data: MomoConfirmation) =>
  service.call({ url: '/api/v1/payment-request/momo-pay/', method: 'POST', data });

// Vouchers

export const getVoucherList = () => service.call<Page<Voucher>>({ url: '/api/v1/voucher/' });

export const getVoucherDetail = (voucherId: Id) => service.call<Voucher>({ url: path`/api/v2/vouchers/${voucherId}/` });

export const getVoucherAvailable = (test_category_id: Id, is_unlock_without_customer = false) =>
  service.call<Voucher[]>({
    url: '/api/v1/voucher/search-voucher-by-service/',
    method: 'POST',
    data: { test_category_id, is_unlock_without_customer },
  });

// The referral programme

export const getMyReferralCode = () => service.call<MyReferralCode>({ url: '/api/v1/referral-code/my-ref-code/' });

export const getReferralHistories = (codeId: Id) =>
  service.call<{ result?: ReferralHistory }>({ url: path`/api/v1/referral-code/${codeId}/histories/` });

export const getListReferralReward = () =>
  service.call<ReferralRewardOption[]>({ url: '/api/v1/referral-code/referral-reward-type/' });

export const changeDefaultReward = (codeId: Id, reward_type_id: Id) =>
  service.call<MyReferralCode>({
    url: path`/api/v1/referral-code/${codeId}/default-reward-type/`,
    method: 'POST',
    data: { reward_type_id },
  });

/** Takes a referral or gift code. Not named "use…": that would make it a hook for React. */
export const redeemReferralCode = (code: string, reward_type?: Id) =>
  service.call<RedeemedCode>({ url: '/api/v2/referral-code/use/', method: 'POST', data: { code, reward_type } });

import type { Id } from '../../foundation/id';

/** The data record of a push message; in messages every value is a text, feed rows carry numbers too. */
export interface NotificationData {
  action_type?: string | number;
  id?: Id;
  pti?: string;
  service_id?: Id;
  test_report_id?: Id;
  service_name?: string;
  service_type?: Id;
  score_mapper_id?: Id;
  voucher_id?: Id;
  affiliate_order_id?: Id;
  cart_pay_later_id?: Id;
  customer_id?: Id;
  appointment_id?: Id;
  payment_request_id?: Id;
  /** Of a payment: the code that the customer knows, and how it stands. */
  uuid?: string;
  status?: Id;
  url?: string;
  test_category_id?: Id;
  tessaron_id?: string;
  project_id?: Id;
  campaign_code?: string;
  score_mapper_ids?: string | number[];
  /** Of a sample that has moved on: the tested person, and the sample's record as text. */
  name?: string;
  gender?: Id;
  gene_test?: string;
}

/** A deep-link action; numbers may come as numeric texts. */
export interface DeepLinkPayload {
  action_type: Id;
  id?: Id;
  score_mapper_id?: Id;
  service_type?: Id;
  token?: string;
  cart_id?: Id;
  /** Only records made inside the client carry it. */
  showModalCartPayLater?: () => void;
  code?: string;
  referral_type?: Id;
  customer_id?: Id;
  appointment_id?: Id;
  main_user_profile_id?: Id;
  main_user_id?: Id;
  payment_request_id?: Id;
  blockchain_account_address?: string;
  tessaron_id?: string;
  score_mapper_ids?: string | number[];
  campaign_code?: string;
  organization_slug?: string;
}

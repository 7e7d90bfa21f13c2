import type { Id } from '../../foundation/id';

/** What the server says of the client as a whole. */
export interface FeatureAccess {
  type?: number;
  can_you_access_feature?: boolean;
}

export interface GlobalConfig {
  /** The referral programme is on. */
  enable_share_and_receive?: boolean;
  /** Addresses of banner pictures; each may be missing. */
  voucher_banner?: string;
  share_and_receive_section_banner?: string;
  redeem_code_section_banner?: string;
  banner?: string;
  /** The window in which consultations can be booked, in days. */
  nearest_days_after_today_user_can_book?: number;
  furthest_days_after_today_user_can_book?: number;
}

export interface MobileConfig {
  features_access?: FeatureAccess[];
  global_config?: GlobalConfig;
  current_version?: { all_services_for_sale?: boolean };
  /** request_update: 0 nothing, 1 offer the update, 2 insist on it. */
  latest_version?: { request_update?: number };
}

export interface CurrencyConfig {
  code?: string;
  is_default?: boolean;
}

/** The reply to a sign-in. */
export interface SignInTokens {
  key?: string;
  session_token?: string;
}

export interface CodeRequest {
  /** Dial code and national number without leading zeros, or an e-mail address. */
  otp_key: string;
  /** Absent: by SMS or e-mail. */
  otp_method?: 'zalo';
}

export interface CodeVerification extends CodeRequest {
  otp: string;
  flow_id?: string;
}

/** The reply to a request for a one-time code: names the attempt that the code will end. */
export interface CodeSent {
  data?: { data?: { flow_id?: string } };
}

/** What a token from a link was made for. */
export interface TokenPurpose {
  /** The access token of the user whom the link was sent to. */
  key?: string;
  data?: { test_report_ids?: Id[]; customer_id?: Id };
}

export interface SignedInDevice {
  /** The device's unique id, directly followed by its system version. */
  device_id?: string;
  /** "Mobile" or a desktop's. */
  device_type?: string;
  device_name?: string;
  /** Where the sign-in came from; may be empty. */
  geo_ip?: string;
  created_at?: string;
}

export interface EventRecord {
  event_name: string;
  /** ISO 8601 */
  create_time: string;
  params?: Record<string, unknown>;
  error?: unknown;
}

/** The reply to the event "OPEN_APP": what the home page may announce. */
export interface OpeningOffers {
  /** The voucher. */
  can_open_voucher_birthday?: Id | false;
  can_open_survey?: boolean;
  can_open_q_and_a?: boolean;
}

export interface ActivityRecord {
  activity: number;
  /** ISO 8601 */
  datetime: string;
  metadata?: { device?: { imei?: string; name?: string } };
  activity_info?: { report_version?: string };
}

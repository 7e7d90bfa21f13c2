import type { Id } from '../../foundation/id';
import type { Branch, Organization } from '../advocate/records';
import type { ReferralRewardOption, Voucher } from '../payments/records';
import type { NotificationData } from '../push/records';
import type { TestReport } from '../reports/records';

export interface GeoDivision {
  id?: Id;
  name?: string;
}

export interface Country extends GeoDivision {
  /** Three letters: "VNM". */
  code?: string;
  /** The service sends kits there. */
  is_deliverable?: boolean;
}

/** The user's own advocate record. */
export interface Affiliator {
  id?: Id;
  /** "BASIC", "VOZ" or "RIVORUV". */
  lead_definition_group_code?: string;
  /** The advocate's gift code; `mask_code` takes its place when it is set. */
  code?: { code?: string };
  mask_code?: string | null;
  branch?: { name?: string; is_active?: boolean } | null;
  organization?: Organization | null;
  /** Of a branch manager. */
  managed_branches?: Branch[];
  can_see_earnings?: boolean;
  /** May hand leads to other advocates. */
  allow_assign_lead?: boolean;
  employee_title?: string;
  employee_code?: string;
  id_number?: string;
  tax_number?: string;
  bank_account_owner?: string;
  bank_name?: string;
  bank_number?: string;
}

export interface Avatar {
  thumbnail?: string;
  origin?: string;
}

export interface UserProfile {
  /** Null while no profile is loaded. */
  id: Id | null;
  /** 1 new, 2 waiting for a report, 3 with a report. */
  user_type: number;
  name: string | null;
  email: string | null;
  address: string | null;
  /** "DD/MM/YYYY" */
  dob: string | null;
  phone: string;
  contact_phone: string;
  phone_country_code: string;
  phone_national_number: string;
  contact_phone_country_code: string;
  contact_phone_national_number: string;
  gender: number;
  tessaron_id: string | null;
  avatar: Avatar | null;
  /** Staff who may open another user's account. */
  god: boolean;
  /** The code or link through which the user came, with the person who shared it. */
  personal_ref_code: PersonalReferralCode | null;
  mobile_app_reviewer: boolean;
  tessaron_employee: boolean;
  affiliator: Affiliator | null;
  has_seen_survey: boolean;
  has_finished_survey: boolean;
  referral_reward: ReferralReward | null;
  geo_division_data: { province: GeoDivision; district: GeoDivision; ward: GeoDivision };
  is_advocate_only: boolean | null;
  is_advocate_admin: boolean | null;
  is_supporter: boolean | null;
  can_export_report: boolean;
  /** Orders may wait that an advocate prepared for this user. */
  is_lead: boolean;
  support_organizations?: Organization[];
  /** A lead definition group. */
  associated_organization?: string | null;
  corporate_ref_code?: { corporation?: Corporation } | null;
  /** A gift that waits to be seen. */
  gift_box?: { id?: Id } | null;
}

interface PersonalReferralCode {
  user?: { userprofile?: { name?: string; phone?: string } };
}

/** The discount on the first order of a user who came through somebody's code or link. */
export interface ReferralReward {
  id?: Id;
  /** 1 not used yet, 2 first order under way, 3 first order paid, 4 reward received. */
  state?: number;
  expired_date?: string;
  changed_at?: string;
  /** Per cent */
  reward_rate?: number;
  reward_type?: ReferralRewardOption;
  /** 1: through a code; any other value: through a link. */
  source?: number;
}

/** The corporate client through which the user came. */
export interface Corporation {
  id?: Id;
  name?: string;
  logo?: string;
  /** Of what it pays. */
  color?: string | null;
  allow_user_to_view_custom_info?: boolean;
  enable_corp_checkout_flow?: boolean;
  /** Offices that a kit may be sent to. */
  addresses?: { title?: string; address_detail?: string }[];
  express_message?: string;
  online_payment_success_message?: string;
  transfer_success_message?: string;
  finish_transfer_message?: string;
}

export interface GiftBox {
  id: Id;
  /** Also set on the device when the gift has been shown. */
  watched?: boolean;
  /** HTML */
  thank_you_message?: string;
  voucher_items?: { gifted_voucher?: Voucher }[];
  test_report_items?: { gifted_report?: TestReport }[];
}

/** Rewards from the referral programme, in VND; they may pay part of an order. */
export interface WalletInfo {
  balance?: number;
  had_change?: boolean;
}

/** The promotion card of the user's corporate client; an empty record when there is none. */
export interface CorporateCard {
  id?: Id;
}

export interface NotificationRecord {
  id: Id;
  /** 0 unread, 1 read. */
  state?: number;
  title?: string;
  /** Plain text that may hold web addresses. */
  content?: string;
  created_at?: string;
  /** Not seen yet: counted by the badge. */
  is_pending?: boolean;
  detail?: NotificationData | null;
}

/** A suggestion for a user without reports, or a finding from the reports of one who has some. */
export interface Suggestion {
  id?: Id;
  statement?: string;
  description?: string;
  /** 1 nutrition, 2 fitness. */
  topic?: { topic_id?: Id };
  /** Of nutrition: the shares, each a fraction of one. */
  details?: { value?: number; master?: { name?: string; illustration?: string } }[];
  customer?: { name?: string };
  test_report_id?: Id;
  test_service?: { score_mapper_id?: number; type?: number };
  /** The test that would tell more. */
  test_category?: { id?: Id; name?: string };
}

/** What the badges tell. */
export interface CountData {
  pending_notifications?: number;
  vouchers?: number;
  cart_items?: number;
}

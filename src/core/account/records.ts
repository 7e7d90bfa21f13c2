import type { Organization } from '../advocate/records';
import type { NotificationData } from '../push/records';
import type { Id } from '../request/types';

export interface GeoDivision {
  id?: Id;
  name?: string;
}

/** The user's own advocate record. */
export interface Affiliator {
  id?: Id;
  /** "BASIC", "VOZ" or "RIVORUV". */
  lead_definition_group_code?: string;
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
  avatar: string | null;
  /** Staff who may open another user's account. */
  god: boolean;
  personal_ref_code: string | null;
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
  is_lead: boolean;
  support_organizations?: Organization[];
  corporate_ref_code?: string | null;
  gift_box?: Id | null;
}

export interface ReferralReward {
  id?: Id;
}

export interface GiftBox {
  id?: Id;
  watched?: boolean;
  thank_you_message?: string;
}

/** A kit whose sample waits for a pick-up. */
export interface KitToCollect {
  id?: Id;
}

export interface WalletInfo {
  balance?: number;
  had_change?: boolean;
}

export interface CorporateCard {
  id?: Id;
}

export interface NotificationRecord {
  id: Id;
  title?: string;
  content?: string;
  created_at?: string;
  /** Not seen yet: counted by the badge. */
  is_pending?: boolean;
  is_read?: boolean;
  detail?: NotificationData;
}

export interface Suggestion {
  id?: Id;
}

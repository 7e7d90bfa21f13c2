import type { Id } from '../../foundation/id';
import type { CurrencyPrices } from '../../foundation/prices';
import type { Country, GeoDivision } from '../account/records';
import type { CartItem } from '../cart/records';
import type { ShopService } from '../shop/records';

export interface VoucherCampaign {
  id?: Id;
  name?: string;
  /** Never used up: its copies count once. */
  is_infinite_voucher?: boolean;
  /** 1 alone, at most one an item; 2 together with other campaigns. */
  apply_voucher_type?: number;
  preview_image?: string;
  preview_image_title?: string;
  voucher_title?: string;
  voucher_highlight?: string;
  highlight_title?: string;
  /** HTML, as are the texts below. */
  highlight?: string;
  campaign_banner_image?: { image?: string }[];
  term_and_conditions_title?: string;
  term_and_conditions?: string;
  how_to_use_title?: string;
  how_to_use?: string;
}

/** A product to which a voucher applies, with its price with and without it. */
export interface ApplicableService {
  test_category?: ShopService;
  total_value?: number;
  total_value_by_currencies?: CurrencyPrices;
  origin_value?: number;
  origin_value_by_currencies?: CurrencyPrices;
}

export interface Voucher {
  id: Id;
  code?: string;
  value?: number;
  value_by_currencies?: CurrencyPrices;
  /** In a cart: what it takes off its item. */
  voucher_amount?: number;
  voucher_amount_by_currencies?: CurrencyPrices;
  /** False once it is used or expired. */
  is_valid?: boolean;
  used_at?: string | null;
  /** "DD/MM/YYYY": the last day. */
  expired_at?: string;
  campaign?: VoucherCampaign;
  /** What the voucher saves on single services, in place of its own value. */
  including_service?: {
    service?: { id?: Id };
    voucher_type?: number;
    value?: number;
    value_by_currencies?: CurrencyPrices;
  }[];
  /** Of the detail only. */
  applicable_services?: {
    purchase?: ApplicableService[];
    unlock?: ApplicableService[];
    upgrade?: ApplicableService[];
  };
}

export interface PaymentRequest {
  id?: Id;
  /** Shown to the customer; names the request to gateways. */
  uuid?: string;
  /** 1 new, 2 paid, 3 failed, 4 cancelled, 8 left at the gateway. */
  status?: number;
  payment_type?: string;
  /** VND; the text "0" marks a free order. */
  amount?: number | string;
  amount_by_currencies?: CurrencyPrices;
  /** The whole order, also when only a deposit is paid. */
  total_new_purchase_price_by_currencies?: CurrencyPrices;
  purchase_method?: number;
  /** The text that a bank transfer must carry. */
  message?: string;
  test_category?: { name?: string };
  items?: CartItem[];
  order?: { buy_product?: { product?: ShopService }[] };
  paid_at?: string | null;
  created_at?: string;
  /** The consultation held for this payment. */
  pending_appointment?: Id | null;
}

export interface DeliveryInfo {
  delivery_name?: string;
  delivery_contact_phone?: string;
  delivery_address?: string;
  delivery_postal_code?: string;
  delivery_country?: Country | null;
  delivery_province?: GeoDivision | null;
  delivery_district?: GeoDivision | null;
  delivery_ward?: GeoDivision | null;
}

export interface CartPayment {
  cart: Id;
  payment_type: string;
  /** Taken from the reward wallet, VND. */
  amount_flight_from_wallet: number;
  message?: string;
  use_international_card?: boolean;
  delivery_name?: string;
  delivery_contact_phone?: string;
  delivery_address?: string;
  delivery_postal_code?: string;
  delivery_country?: Id;
  delivery_province?: Id;
  delivery_district?: Id;
  delivery_ward?: Id;
}

/** How an accepted payment goes on: at a gateway's page, or in a wallet app by the data below. */
export interface StartedPayment {
  payment_url?: string | null;
  payment_data?: {
    uuid?: string;
    // MoMo
    action?: string;
    partner?: string;
    appScheme?: string;
    description?: string;
    amount?: number;
    merchantname?: string;
    merchantcode?: string;
    partnerRefId?: string;
    // ZaloPay
    zptranstoken?: string;
  };
}

/** What the MoMo app answered: the proof of the payment. */
export interface MomoConfirmation {
  status: number | string;
  message?: string;
  phonenumber?: string;
  data?: string;
  partnerRefId?: string;
}

export interface ReferralRewardOption {
  id?: Id;
  /** 1 to charity, 2 to who refers, 3 all to the friend. */
  type?: number;
  /** Per cent */
  rate?: number;
  referral_link?: string;
  icon?: string;
  icon_expired?: string;
  /** HTML, as is the next one. */
  how_to_use?: string;
  terms_and_conditions?: string;
}

/** The code that the user shares. */
export interface MyReferralCode {
  id?: Id;
  code?: string;
  reward_rate?: number;
  reward_type?: ReferralRewardOption;
  referral_term_and_conditions?: string;
}

export interface ReferralHistoryEntry {
  referral_user?: { userprofile?: { phone?: string } };
  state?: number;
  created_at?: string;
  last_change?: string;
  /** VND */
  total_paid?: number;
  reward_type?: ReferralRewardOption;
}

export interface ReferralHistory {
  total_revenue?: number;
  total_revenue_30days?: number;
  histories?: ReferralHistoryEntry[];
}

/** The reply to a redeemed code: a referral code names its owner, a gift code brings vouchers. */
export interface RedeemedCode {
  reward_type?: ReferralRewardOption;
  user?: { userprofile?: { name?: string; phone?: string } };
  vouchers?: Voucher[];
}

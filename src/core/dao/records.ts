import type { Id } from '../../foundation/id';

/** An amount with the text in which the server shows it. */
export interface DisplayAmount {
  amount?: number;
  amount_display?: string;
}

/** Addresses of pages that explain. */
export interface DaoConfigs {
  doc_configs?: {
    doru?: {
      introduction_of_velunordao?: string;
      how_to_earn_more_doru?: string;
      how_to_setup_metamask_wallet?: string;
    };
  };
}

export interface DaoContribution {
  id: Id;
  state?: number;
  currency?: string;
  amount?: number | string;
  role?: { name?: string };
  member?: { name?: string; user_portal_id?: Id };
  contribution_exchanges?: { USD?: { exchanged_amount?: number } };
  created_at?: string;
  token_receipt_address?: string;
  transaction_explorer_link?: string;
  payment_info?: { payment_id?: Id; gateway_data?: { payment_url?: string } };
}

export interface DaoProjectRole {
  id: Id;
  role?: { type?: number; name?: string; logo?: string };
  /** US dollars, both included. */
  min_contribution_amount?: number;
  max_contribution_amount?: number;
}

export interface DaoFunding {
  state?: number;
  is_expired?: boolean;
  left_to_max_amount_in_usd?: number;
  /** The goal, US dollars. */
  min_contribution_amount?: number;
  reached_min_contribution_date?: string | null;
  reached_max_contribution_date?: string | null;
  end_date?: string | null;
}

export interface DaoProject {
  id: Id;
  title?: string;
  short_description?: string;
  description?: string;
  thumbnails?: { image?: string }[];
  contributed_amount_usd?: number;
  funding_percentage?: number;
  member_count?: number;
  time_left?: [amount: number, unit: string];
  funding?: DaoFunding;
  project_roles?: DaoProjectRole[];
  /** By type of member, as are the members. */
  amount_left_by_roles?: Record<string, { amount?: number }>;
  members?: Record<string, DaoContribution[]>;
  has_ongoing_contribution?: boolean;
  my_contribution?: DaoContribution | null;
  timelines?: { start_date?: string; description?: string; is_active?: boolean }[];
}

export interface DaoMemberRequest {
  name: string;
  user_portal_id: Id;
  project_role: Id;
  organization?: string;
  /** In place of the organisation. */
  media_channel?: string;
  email: string;
  phone: string;
}

export interface DaoContributionRequest {
  name: string;
  user_portal_id: Id;
  method: string;
  token_receipt_address: string;
  /** As typed, in that currency. */
  amount: string;
  currency: string;
  project_role: Id;
  user_phone_number: string;
  phone: string;
}

export interface DaoBankAccount {
  account_number?: string;
  account_name?: string;
  account_branch?: string;
  bank?: { icon?: string };
}

export interface CreatedContribution {
  id: Id;
  payment_id?: Id;
  payment_gateway?: { payment_url?: string; bank_accounts?: DaoBankAccount[]; transfer_message?: string };
}

export interface DaoCurrency {
  code?: string;
  name?: string;
  icon?: string;
  /** "Fiat" or "Crypto". */
  type?: string;
}

export interface DaoPaymentMethod {
  code?: string;
  name?: string;
  icon?: string;
}

/** An account of one genetic profile in the DAO's currency. */
export interface MoneyAccount {
  uuid?: string;
  type?: string;
  balance?: DisplayAmount;
  /** US dollars */
  conversion?: { amount?: number };
}

export interface MoneyAccountTransaction {
  id?: Id;
  uuid?: string;
  /** "WITHDRAW"; any other value came in. */
  type?: string;
  /** Of a withdrawal: its request. */
  trigger_id?: Id;
  labels?: { name?: string }[];
  amount_display?: string;
  state?: number;
  occurred_at?: string;
  created_at?: string;
}

export interface WithdrawalConfig {
  /** By network. */
  transaction_fee?: Record<string, (DisplayAmount & { currency?: string })[]>;
}

export interface NewWithdrawal {
  /** The money account's uuid. */
  account: string;
  network: string;
  to_address: string;
  /** A text, so that no digit is lost. */
  from_amount: string;
  to_asset: string;
}

export interface WithdrawalRequest {
  id: Id;
  to_address?: string;
  network?: { code?: string; explorer_url?: string };
  transaction_fee?: DisplayAmount;
  from_asset?: DisplayAmount;
  to_asset?: DisplayAmount;
  transaction_id?: string | null;
  created_at?: string;
  state?: number;
}

export interface AirdropCampaign {
  banner_photo?: string;
  /** HTML */
  content?: string;
  on_going?: boolean;
  is_claimed?: boolean;
}

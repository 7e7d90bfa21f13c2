/** What the server says of the client as a whole. */
export interface FeatureAccess {
  type?: number;
  can_you_access_feature?: boolean;
}

export interface MobileConfig {
  features_access?: FeatureAccess[];
  global_config?: { enable_share_and_receive?: boolean };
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

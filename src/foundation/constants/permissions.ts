/** Feature codes of the configuration's `features_access`; a code that it doesn't mention is off. */
export const USER_PEMISSION = {
  ACCESS_NEW_REFERRAL: 1,
  USE_REFERRAL_CODE: 2,
  /** The reward balance, and paying with it. */
  USE_REFERRAL_BENEFIT: 3,
  ACCESS_GENETIC_PROFILE: 4,
  ACCESS_MINI_GENETIC_PROFILE: 5,
  ACCESS_SURVEY: 6,
  /** For users who joined through a corporation. */
  ACCESS_ENTERPRISE_FOCUS_UX: 7,
  /** Analytics events also go to the service's own log. */
  EVENT_LOG: 8,
  ACCESS_NEW_HOMEPAGE: 9,
  /** Buying for a chosen profile; code 15 takes its place. */
  ACCESS_SHOPPING_PROFILE: 10,
  ACCESS_CONFIRM_CUSTOMER: 11,
  ACCESS_GENE_WALLET: 12,
  /** Paying 20 % now and the rest later; counts only together with code 12. */
  ACCESS_LOAN_SHOP: 13,
  ACCESS_DAO: 14,
  ACCESS_NEW_SHOPFOR: 15,
  /** The second booking flow, in which consultation time can be bought. */
  CAN_BUY_CONSULTATION_IN_BOOKING: 16,
  CAN_ACCESS_CHINESE_LANGUAGE: 17,
} as const;

/** `user_type` of the signed-in user's profile: how far the user has come. */
export const userType = {
  USER_TYPE_FRESH: 1,
  USER_TYPE_WAITING_FOR_REPORT_ONLY: 2,
  USER_TYPE_ISSUED_REPORT: 3,
} as const;

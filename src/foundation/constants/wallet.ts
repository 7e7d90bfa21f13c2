/** `type` of an entry of a wallet's `balances`. */
export const balanceType = {
  /** The token balance. */
  currency: 1,
  /** The genetic NFT. */
  asset: 2,
} as const;

/** The role in which a user joins a DAO project. */
export const DaoMemberType = {
  VENTURE_CAPITAL: 1,
  /** Key opinion leader. */
  KOL: 2,
  INDIVIDUAL_CONTRIBUTOR: 3,
} as const;

/** `state` of a project's funding. */
export const FundingStatus = {
  STARTED: 1,
  MIN_REACHED: 2,
  MAX_REACHED: 3,
} as const;

/** `state` of a DAO contribution. */
export const ContributionStatus = {
  REGISTERED: 1,
  VERIFYING: 2,
  APPROVED: 3,
  REJECTED: 4,
  WAIT_FOR_PAYMENT: 5,
  PAYMENT_SUCCESS: 6,
  CANCELLED: 7,
  CHECKING_PAYMENT: 8,
  CHECKING_PAYMENT_INTERRUPTED: 9,
  CHECKING_PAYMENT_STOPPED: 10,
  DISTRIBUTING_DAO_TOKEN: 11,
  DISTRIBUTING_DAO_TOKEN_INTERRUPTED: 12,
  READY_TO_RE_DISTRIBUTE_DAO_TOKEN: 13,
  DISTRIBUTING_DAO_TOKEN_SUCCESS: 14,
} as const;

/** `state` of a withdrawal from a money account. */
export const WithdawState = {
  PROGRESSING: 1,
  SUCCESSFUL: 2,
  CANCELLED: 3,
  FAILED: 4,
  REJECTED: 5,
} as const;

/** `type` of a currency in which a contribution can be made. */
export const CurrencyType = {
  Fiat: 'Fiat',
  Crypto: 'Crypto',
} as const;

/** `code` of a contribution's payment method. */
export const paymentMethodCode = {
  ALL_BANK_TRANSFER: 'ALL_BANK_TRANSFER',
  VOZ_BANK_TRANSFER: 'VOZ_BANK_TRANSFER',
  ATM_CARD: 'ATM_CARD',
  CREDIT_DEBIT_CARD: 'CREDIT_DEBIT_CARD',
  CRYPTO: 'Crypto',
} as const;

/** `payment_type` of payment requests and transactions, as it travels. */
export const PaymentType = {
  MOMO: 'MOMO',
  VNPAY: 'VNPAY',
  ONEPAY_DOMESTIC: 'ATM',
  ONEPAY_INTERNATIONAL: 'CREDIT/DEBIT',
  /** Also the type of an order that costs nothing. */
  MONEY_TRANFER: 'BANK',
  ZALOPAY: 'ZALOPAY',
  VOZ_BANKING: 'BANK_VOZ',
  ONEPAY_INSTALLMENT: 'ONEPAY_INSTALLMENT',
} as const;

/** Numbers the rows of the payment method choice for tests; never sent. */
export const PaymentMethod = {
  MOMO: 1,
  VNPAY: 2,
  ONEPAY_DOMESTIC: 3,
  ONEPAY_INTERNATIONAL: 4,
  MONEY_TRANFER: 5,
  ZALOPAY: 6,
  VOZ_BANKING: 7,
  ONEPAY_INSTALLMENT: 8,
} as const;

/** `status` of a payment request or transaction. */
export const PaymentStatus = {
  NEW: 1,
  PAID: 2,
  PAYMENT_FAILED: 3,
  CANCELLED: 4,
  /** Cancelled on the gateway's page; shown as cancelled. */
  CANCELED_FORM_PAY_GATE: 8,
} as const;

/** How a voucher's entry for one service counts. */
export const VoucherType = {
  VALUE: 1,
  PERCENTAGE: 2,
} as const;

export const ApplyVoucherType = {
  ONLY_APPLY_ALONE: 1,
  CAN_APPLY_WITH_OTHER_CAMPAIGN: 2,
} as const;

export const SHOP_CATEGORY = {
  SELF_ACTUALIZATION: 1,
  CHILD_DEVELOPMENT: 2,
  HEALTH: 3,
  T_UNLOCK: 4,
  OTHER_SERVICE: 'OTHER_SERVICE',
} as const;

/** The buy state of a service for one person. */
export const buyType = {
  NOT_BUY: 0,
  HAS_BOUGHT: 1,
  IN_CART: 2,
  ALREADY_SELECTED: 3,
  INCLUDED_IN_OTHER: 4,
  /** Not suitable for the person's age. */
  BUY_ANNOTHER: 5,
  /** Already chosen in an order that an advocate prepared. */
  SELECTED_AFFILIATE_ORDER: 6,
} as const;

/** `order_type` of an order that an advocate creates for a lead. */
export const OrderType = {
  NEW: 1,
  UNLOCK: 2,
  NEW_UNLOCK: 3,
} as const;

export const ADVOCATE_ORDER_STATE = {
  PENDING: 1,
  DONE: 2,
  CANCEL: 3,
  FAIL: 4,
  /** Waiting for payment, with a payment request sent to the customer. */
  NEW_PENDING: 5,
} as const;

export const AFFILIATE_TYPE = {
  PAYMENT_DIRECT_SALE: 1,
  PAYMENT_REFERRAL: 2,
  HISTORY_DIRECT: 1,
  HISTORY_REFERRAL: 2,
  HISTORY_GIFT: 3,
  /** The `type` sent when an advocate's cart becomes an order that the customer pays. */
  CUSTOMER_PAY: 4,
  CANCEL_REASON_TYPE: {
    MAKE_THIS_ORDER: 1,
    WANT_CHANGE_ORDER: 2,
    CHANGED_MY_MIND: 3,
    OTHER: 4,
  },
  // Prefixes of a sort field
  SORT_ASCENDING: '',
  SORT_DESCENDING: '-',
} as const;

/** `pay_later_status` of a pay-later cart. There is no status 3. */
export const cartPaylaterStatus = {
  PAY_LATER_NEW: 1,
  PAY_LATER_PAID: 2,
  PAY_LATER_CANCELLED: 4,
} as const;

/** `purchase_method` of a cart in the loan shop: the whole price, or 20 % now and the rest with gene data. */
export const purchaseMethod = {
  pay100: 1,
  pay20: 2,
} as const;

/** What a referrer does with the reward. */
export const ReferralRewardType = {
  DONATE: 1,
  RECEIVE: 2,
  GIVE: 3,
} as const;

/** `state` of a referral. */
export const ReferralStatus = {
  NO_ORDER: 1,
  PAYMENT_FIRST_ORDER: 2,
  PAYMENT_FIRST_ORDER_SUCCESS: 3,
  RECEIVE_REWARD: 4,
} as const;

export const disclaimerType = {
  DISCLAIMER_TYPE_CHECKOUT: 'DISCLAIMER_TYPE_CHECKOUT',
  DISCLAIMER_TYPE_TRANSACTION: 'DISCLAIMER_TYPE_TRANSACTION',
} as const;

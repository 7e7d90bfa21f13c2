import type { Id } from '../../../foundation/id';
import type { Country, GeoDivision } from '../../account/records';
import type { PaymentRequest, StartedPayment, Voucher } from '../../payments/records';

/** Opens a payment request, or a record that points to one. */
export interface TransactionParams {
  itemTransaction: PaymentRequest & { payment_request_id?: Id };
  /** Right after the payment was asked for. */
  isPayment?: boolean;
  isSuccess?: boolean;
  /** The payment holds a consultation. */
  isBooking?: boolean;
  /** Of an order that an advocate has made for somebody: nothing is read again. */
  isAdvocate?: boolean;
  /** Going back leads home. */
  fromNoti?: boolean;
}

/** Which cart is paid: without any of these the user's own. */
export interface CheckoutSource {
  isCartPaylater?: boolean;
  /** The place among the pay-later carts; `cartId` says it better. */
  cartIndex?: number;
  /** An order that an advocate has prepared. */
  isPaymentAffiliate?: boolean;
  cartId?: Id;
}

/** A payment gateway's page, or any other page of the web. */
type WebPayParams =
  | {
      payment_url: string;
      type?: string;
      /** The address to which the gateway has sent the customer back. */
      answer: (address: string) => void;
    }
  | { url: string };

export interface VoucherParams {
  /** Those that the line carries now. */
  vouchers: readonly Voucher[];
  /** Those that can be chosen, the former among them. */
  avai_vouchers: readonly Voucher[];
  cartItemId: Id;
  /** The line takes all its vouchers at once; otherwise promotional ones are added and taken off. */
  takesAll: boolean;
  /** The user has gone back from here. */
  answer: (hasReturned: true) => void;
}

interface AddressChoice {
  delivery_country?: Country;
  delivery_province?: GeoDivision;
  delivery_ward?: GeoDivision;
}

export interface CheckoutParams {
  NewConfirmationInformation: CheckoutSource | undefined;
  WebviewPay: WebPayParams;
  CheckoutScreen: {
    uuid?: string;
    payment_data: StartedPayment;
    payment_type: string;
    /** Only that of a booking is cancelled when the customer leaves the gateway's page. */
    payment_request_id?: Id;
    /** The payment as soon as it has ended, paid or not. The page stays, and says so. */
    answer: (request: PaymentRequest) => void;
  };
  ProcessingPaymentScreen: { uuid: string };
  TransactionDetail: TransactionParams;
  TransactionHistory: undefined;
  ChooseVoucherScreen: VoucherParams;
  AddressSelectionScreen: { answer: (choice: AddressChoice) => void };
  VoucherScreen: { isAffiliateMode?: boolean } | undefined;
  /** Of the voucher the id is enough. */
  VoucherDetailScreen: { item: Partial<Voucher> & { count?: number }; isAffiliateMode?: boolean; from?: number };
  ReferralScreen: undefined;
  /** Of the user's own code. */
  ReferralHistoryScreen: { id?: Id };
  ReferralDetailScreen: undefined;
  /** The voucher for the birthday. */
  BirthdayBannerScreen: { can_open_voucher_birthday: Id };
  EnterReferralCodeScreen: { code?: string; referral_type?: Id; fromTabStack?: boolean };
}

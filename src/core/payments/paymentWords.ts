import { PaymentStatus, PaymentType } from '../../foundation/constants/commerce';
import type { TextKey } from '../../foundation/texts/keys';
import { Colors } from '../../foundation/theme/Colors';
import { readable } from '../../foundation/theme/readable';
import type { PaymentRequest } from './records';

/** By which customers know a payment. */
export const paymentCode = ({ uuid }: Pick<PaymentRequest, 'uuid'>): string => String(uuid ?? '').toUpperCase();

interface StatusWords {
  /** In a list. */
  name?: TextKey;
  /** Alone on a page. */
  sentence?: TextKey;
  color: string;
}

const cancelled: StatusWords = { name: 'payment_cancelled', sentence: 'payment_cancelled', color: Colors.riskColor };

const statuses: Record<number, StatusWords> = {
  [PaymentStatus.NEW]: { name: 'payment_new', sentence: 'payment_pending', color: '#3792E3' },
  [PaymentStatus.PAID]: { name: 'payment_paid', sentence: 'payment_paid', color: Colors.eucalyptus },
  [PaymentStatus.PAYMENT_FAILED]: {
    name: 'payment_status_failed',
    sentence: 'payment_status_failed',
    color: Colors.pathogenicColor,
  },
  [PaymentStatus.CANCELLED]: cancelled,
  [PaymentStatus.CANCELED_FORM_PAY_GATE]: cancelled,
};

/** What a payment's status reads. One that the client doesn't know says nothing. */
export function statusWords(status: number | undefined): StatusWords {
  const { color, ...words } = statuses[status ?? 0] ?? { color: Colors.eucalyptus };
  return { ...words, color: readable(color) };
}

const methods: Record<string, TextKey> = {
  [PaymentType.MONEY_TRANFER]: 'money_tranfer',
  [PaymentType.VOZ_BANKING]: 'money_tranfer',
  [PaymentType.ONEPAY_INSTALLMENT]: 'cart_and_shop.interest_installment',
  [PaymentType.ONEPAY_INTERNATIONAL]: 'international_pay_name',
};

/** How it was paid: a text's key, or the name that the method itself has. */
export function methodWords(type: string | undefined, isFree: boolean): { key?: TextKey; text?: string } {
  if (isFree) return { text: 'N/A' };
  return type && methods[type] ? { key: methods[type] } : { text: type };
}

const gateways: Record<string, TextKey> = {
  [PaymentType.MOMO]: 'momo_name',
  [PaymentType.VNPAY]: 'vnpay_name',
  [PaymentType.ONEPAY_DOMESTIC]: 'onepay_name',
  [PaymentType.ONEPAY_INTERNATIONAL]: 'onepay_name',
  [PaymentType.MONEY_TRANFER]: 'money_tranfer',
  [PaymentType.ZALOPAY]: 'zalo_name',
};

/** The title of a page about a payment under way. */
export const gatewayName = (type: string | undefined): TextKey | undefined => (type ? gateways[type] : undefined);

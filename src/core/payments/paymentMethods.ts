import { PaymentType } from '../../foundation/constants/commerce';
import { Currency } from '../../foundation/prices';
import type { TextKey } from '../../foundation/texts/keys';

export type MethodType = Exclude<(typeof PaymentType)[keyof typeof PaymentType], typeof PaymentType.VOZ_BANKING>;

/** The customer sends the money; no gateway asks for it. */
export const isTransfer = (method: string | undefined): boolean =>
  method === PaymentType.MONEY_TRANFER || method === PaymentType.VOZ_BANKING;

export interface PaymentMethod {
  type: MethodType;
  name: TextKey;
  isEnabled: boolean;
}

const INSTALLMENT_MINIMUM = 3_000_000;

const names = {
  [PaymentType.MOMO]: 'momo_name',
  [PaymentType.ONEPAY_INTERNATIONAL]: 'international_pay_name',
  [PaymentType.ONEPAY_DOMESTIC]: 'domestic_pay_name',
  [PaymentType.VNPAY]: 'vnpay_name',
  [PaymentType.ZALOPAY]: 'zalo_name',
  [PaymentType.MONEY_TRANFER]: 'money_tranfer',
  [PaymentType.ONEPAY_INSTALLMENT]: 'cart_and_shop.installment_payment',
} as const satisfies Record<MethodType, TextKey>;

/** The ways to pay, for a total in đồng. Installments are sold to whoever sees prices in đồng, from a minimum on. */
export function paymentMethods(currency: string, total: number): PaymentMethod[] {
  return (Object.keys(names) as MethodType[])
    .filter((type) => type !== PaymentType.ONEPAY_INSTALLMENT || currency === Currency.VND)
    .map((type) => ({
      type,
      name: names[type],
      isEnabled: type !== PaymentType.ONEPAY_INSTALLMENT || total >= INSTALLMENT_MINIMUM,
    }));
}

/** A choice counts only while it is offered: total and currency may have changed since. */
export const validMethod = (methods: readonly PaymentMethod[], chosen: string | undefined): MethodType | undefined =>
  methods.find(({ type, isEnabled }) => type === chosen && isEnabled)?.type;

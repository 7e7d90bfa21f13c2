import type { PaymentRequest } from '../../src/core/payments/records';
import { PaymentStatus, PaymentType } from '../../src/foundation/constants/commerce';
import { inDays } from '../days';
import { currencies } from '../money';
import { productOf } from '../samples/products';
import type { Worded } from '../words';
import { priceOf, productRecord } from './catalogue';

export interface StoredPayment {
  id: number;
  uuid: string;
  status: number;
  type: string;
  product: number;
  /** Days */
  age: number;
}

export interface SamplePayments {
  /** Rewards in đồng. */
  balance?: number;
  /** A product whose bank transfer has not arrived yet. */
  awaitsTransfer?: number;
}

export const seedPayments = (accountId: number, { awaitsTransfer }: SamplePayments): StoredPayment[] =>
  awaitsTransfer
    ? [
        {
          id: accountId * 10,
          uuid: `TS${accountId}A`,
          status: PaymentStatus.NEW,
          type: PaymentType.MONEY_TRANFER,
          product: awaitsTransfer,
          age: 1,
        },
      ]
    : [];

export function paymentRecord({
  id,
  uuid,
  status,
  type,
  product: productId,
  age,
}: StoredPayment): Worded<PaymentRequest> {
  const product = productOf(productId);
  const amount = product ? priceOf(product) : 0;
  return {
    id,
    uuid,
    status,
    payment_type: type,
    amount,
    amount_by_currencies: currencies(amount),
    total_new_purchase_price_by_currencies: currencies(amount),
    message: `TESSARON ${uuid}`,
    test_category: product && { name: product.name },
    items: product && [
      {
        id: id * 10,
        test_category: productRecord(product),
        amount,
        amount_by_currencies: currencies(amount),
        original_amount: product.price,
        original_amount_by_currencies: currencies(product.price),
        is_unlock: false,
      },
    ],
    paid_at: null,
    created_at: inDays(-age),
    pending_appointment: null,
  };
}

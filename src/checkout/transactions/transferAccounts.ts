import { isTransfer } from '../../core/payments/paymentMethods';
import type { PaymentRequest } from '../../core/payments/records';
import { buildKeys } from '../../foundation/config';
import { PaymentStatus } from '../../foundation/constants/commerce';
import { readNumber } from '../../foundation/formats/missing';
import { operator } from '../../foundation/operator';
import { Currency } from '../../foundation/prices';

export interface TransferAccount {
  id: number;
  /** By which the bank's applications know it. */
  brand: string;
  logo: 'logo_vietcombank' | 'logo_rivoruv' | 'logo_voz';
  number: string;
}

/** The company's accounts among which the customer chooses. */
export const transferAccounts: readonly TransferAccount[] = [
  { id: 1, brand: 'Vietcombank', logo: 'logo_vietcombank', number: operator.vietcombankAccount },
  { id: 2, brand: 'RiVOruv', logo: 'logo_rivoruv', number: operator.rivoruvAccount },
];

/** For transfers within this bank there is no other. */
export const vozAccount: TransferAccount = { id: 3, brand: 'VOZ', logo: 'logo_voz', number: operator.vozAccount };

export const awaitsTransfer = (request: PaymentRequest): boolean =>
  request.status === PaymentStatus.NEW && isTransfer(request.payment_type);

/** Đồng are transferred, whatever the client shows elsewhere. Nothing as long as the service hasn't told how many. */
export const transferAmount = ({ amount, amount_by_currencies: prices }: PaymentRequest): number | undefined =>
  readNumber(prices?.[Currency.VND]?.value ?? amount);

interface QrContent {
  account: TransferAccount;
  /** In đồng. */
  amount: number;
  message: string;
}

/** A picture from which the bank's application reads the whole transfer. */
export const transferQrCode = ({ account, amount, message }: QrContent): string =>
  `${buildKeys.PAYMENT_QR_URL}${account.brand}-${account.number}-${buildKeys.QR_CODE_TEMPLATE_ID}.png` +
  `?amount=${amount}&addInfo=${encodeURIComponent(message)}&accountName=${encodeURIComponent(operator.companyName)}`;

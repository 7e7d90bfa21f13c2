import { changeAll, outdate } from '../request/loads';
import type { MyReferralCode, PaymentRequest } from './records';

/** How a payment stands now, as the service has told: every list that has it says the same. */
export function paymentTold({ id, status }: Pick<PaymentRequest, 'id' | 'status'>): void {
  changeAll('payments', (row: PaymentRequest) => (row.id === id && row.status !== status ? { ...row, status } : row));
}

/** A cart has become a payment, or one has ended, or a gift has come: there are other vouchers now. */
export const paymentsChanged = (): void => outdate('payments', 'vouchers');

/** Another kind of reward goes with the user's code. */
export function rewardChosen(code: MyReferralCode): void {
  changeAll('referral', (held: MyReferralCode, [, part]) => (part === 'code' ? { ...held, ...code } : held));
  outdate('referral');
}

import { arrayFormat } from '../../foundation/formats/lists';
import { type WriteResult, writeResult } from '../request/writeResult';
import { paymentTransactions } from './endpoints';
import type { PaymentRequest } from './records';

/**
 * Whether a payment without an answer has reached the service: it is found by the transfer text that went along. Accepted
 * without a body means that there is none.
 */
export async function findPayment(message: string): Promise<WriteResult<PaymentRequest>> {
  const { is, body, text } = await writeResult(paymentTransactions(), 'payment_pending');
  if (is !== 'accepted') return { is: is === 'ended' ? 'ended' : 'unclear', text };
  return { is, body: arrayFormat(body?.results).find((request) => request.message === message), text: '' };
}

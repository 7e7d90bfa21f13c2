import { createPaymentAffiliate } from '../../../core/advocate/endpoints';
import type { AdvocateOrder } from '../../../core/advocate/records';
import { readPayment } from '../../../core/payments/readPayment';
import type { PaymentRequest } from '../../../core/payments/records';
import { errorText } from '../../../core/request/Request';
import type { Id } from '../../../core/request/types';
import { writeResult } from '../../../core/request/writeResult';
import { showAlert } from '../../../foundation/popup';

/**
 * Asks for an order's money by bank transfer, once: without an answer the order tells whether the request is there. Says
 * by itself why there is none.
 */
export async function askTransfer(
  orderId: Id,
  readOrder: () => Promise<AdvocateOrder | undefined>,
): Promise<PaymentRequest | undefined> {
  const { is, body, text } = await writeResult(createPaymentAffiliate({ affiliate_order_id: orderId }));
  if (is === 'ended') return undefined;
  if (is === 'accepted' && body?.uuid) return body;

  const uuid = is === 'refused' ? undefined : (await readOrder())?.payment_request_uuid;
  const read = uuid ? await readPayment(uuid, { tries: 1 }) : undefined;
  if (!read?.body) showAlert('', read?.text || text || errorText(undefined));
  return read?.body;
}

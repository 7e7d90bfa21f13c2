import { PaymentStatus } from '../../foundation/constants/commerce';
import { arrayFormat } from '../../foundation/formats/lists';
import { t } from '../../foundation/texts/i18n';
import type { TextKey } from '../../foundation/texts/keys';
import { wait } from '../../foundation/wait';
import { type WriteResult, writeResult } from '../request/writeResult';
import { paymentTransactionInfo } from './endpoints';
import { paymentCode } from './paymentWords';
import type { PaymentRequest } from './records';

const PAUSE = 3000;
const LIMIT = 30_000;
const FALLBACK: TextKey = 'payment_pending';
const statuses: readonly unknown[] = Object.values(PaymentStatus);

export interface ReadOptions {
  /** By which the gateway's return address names the payment. The first read asks for it. */
  reference?: string | null;
  tries?: number;
  /** Milliseconds for all of them together. */
  limit?: number;
}

/** The answer, or nothing when it takes longer. */
const within = <T>(milliseconds: number, answer: Promise<T>): Promise<T | undefined> =>
  new Promise((resolve) => {
    const timer = setTimeout(() => resolve(undefined), milliseconds);
    answer.then(resolve).finally(() => clearTimeout(timer));
  });

/** Whether it is this payment and no other, with an outcome that the client knows. */
const isWanted = (uuid: string, request: PaymentRequest): boolean =>
  paymentCode(request) === paymentCode({ uuid }) && statuses.includes(request.status);

/**
 * What the service says of a payment, which is the only proof of its outcome. Unclear after some tries is not failed: the
 * money may be on its way.
 */
export async function readPayment(
  uuid: string | null | undefined,
  { reference, tries = 3, limit = LIMIT }: ReadOptions = {},
): Promise<WriteResult<PaymentRequest>> {
  let text = t(FALLBACK);
  if (!uuid) return { is: 'unclear', text };

  const end = Date.now() + limit;
  for (let run = 0; run < tries; run += 1) {
    if (run > 0) await wait(PAUSE);
    const left = end - Date.now();
    if (left <= 0) break;
    const asked = run === 0 && reference ? reference : uuid;
    const answer = await within(left, writeResult(paymentTransactionInfo(asked), FALLBACK));
    if (!answer) break;
    if (answer.is === 'ended') return { is: 'ended', text: '' };
    const found = arrayFormat(answer.body?.results).find((request) => isWanted(uuid, request));
    if (found) return { is: 'accepted', body: found, text: '' };
    text = answer.text || t(FALLBACK);
  }
  return { is: 'unclear', text };
}

import { PaymentStatus } from '../../foundation/constants/commerce';
import type { Id } from '../../foundation/id';
import { t } from '../../foundation/texts/i18n';
import { getPaymentDetail } from '../cart/endpoints';
import { bodyOf } from '../request/reply';
import { writeResult } from '../request/writeResult';
import { paymentEnded } from './confirmed';
import { cancelPaymentImmediately } from './endpoints';

const { NEW, CANCELLED } = PaymentStatus;

/**
 * Cancels an unpaid request. True once it is cancelled, from when on nothing here offers to pay it; false when the user
 * has been signed out, who is told nothing. A refusal is thrown.
 */
export async function cancelPayment(id: Id, cancel = cancelPaymentImmediately): Promise<boolean> {
  const { is, error } = await writeResult(cancel(id));
  if (is === 'ended') return false;
  // What is refused may be paid by now, and what got no answer cancelled: the payment itself tells
  const known = is === 'accepted' ? undefined : bodyOf(await getPaymentDetail(id).catch(() => undefined));
  const status = is === 'accepted' ? CANCELLED : known?.status;
  if (status !== undefined && status !== NEW) paymentEnded({ id, status });
  if (status === undefined && is === 'unclear') throw { message: t('may_have_been_sent') };
  if (status !== CANCELLED) throw error;
  return true;
}

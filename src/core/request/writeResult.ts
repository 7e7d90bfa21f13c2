import type { TextKey } from '../../foundation/texts/keys';
import { noteChange } from './lastChange';
import { errorCode, errorText } from './Request';
import type { Answer, RequestError } from './types';

export interface WriteResult<T> {
  /**
   * `accepted`: it happened. `refused`: it did not. `unclear`: it may have happened; look before anything is sent again.
   * `ended`: the user has been signed out meanwhile, and is told nothing.
   */
  is: 'accepted' | 'refused' | 'unclear' | 'ended';
  /** Of an accepted request, where the service sent one. */
  body?: T;
  /** For an alert, when it wasn't accepted. */
  text: string;
  /** What a refused or unclear request rejected with. */
  error?: unknown;
}

/** The service names a reason for what it refuses; without one an error of its own may come after the deed. */
export function isRefusal(error: unknown): boolean {
  const { type, statusCode } = (error ?? {}) as RequestError;
  if (type === -1) return false;
  if (statusCode === undefined || (statusCode >= 400 && statusCode < 500)) return true;
  return statusCode >= 500 && errorCode(error) !== '';
}

/**
 * What has become of a request that pays, books or orders, for example
 * `await writeResult(paymentCart(body), 'payment_failed')`. No answer is no failure.
 */
export async function writeResult<T>(answer: Answer<T>, fallback?: TextKey): Promise<WriteResult<T>> {
  try {
    const reply = await answer;
    return reply ? { is: 'accepted', body: reply.data ?? undefined, text: '' } : { is: 'ended', text: '' };
  } catch (error) {
    const is = isRefusal(error) ? 'refused' : 'unclear';
    if (is === 'unclear') noteChange();
    return { is, text: errorText(error, fallback), error };
  }
}

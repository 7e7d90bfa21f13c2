import type { WriteResult } from '../../core/request/writeResult';

/**
 * `paid`: a member now. `checked`: the money may be on its way. `unpaid`: the service says so. `unknown`: neither page
 * nor service speak of a payment, but the service hasn't denied it either.
 */
type PaymentOutcome = 'paid' | 'checked' | 'unpaid' | 'unknown';

/** `hasPaid`: the gateway's page or the contribution says so. The service's answer weighs more. */
export function settled(
  hasPaid: boolean | undefined,
  { is, body }: Pick<WriteResult<{ status?: string }>, 'is' | 'body'>,
): PaymentOutcome {
  if (is === 'accepted' && body?.status === 'Success') return 'paid';
  if (hasPaid) return 'checked';
  return is === 'accepted' ? 'unpaid' : 'unknown';
}

/** What the address to which a gateway returns says. Not every gateway says anything. */
export const saysPaid = ({ vpc_TxnResponseCode: code }: Record<string, unknown>): boolean | undefined =>
  typeof code === 'string' ? /^0+$/.test(code) : undefined;

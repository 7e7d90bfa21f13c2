import { DeepLinkAction } from '../../foundation/constants/actions';
import { parse_query_string } from '../../foundation/formats/addresses';
import type { DeepLinkPayload } from './records';

const codes: number[] = Object.values(DeepLinkAction);

/** All that an address may set. What only the client's own records carry can't come from outside. */
const fields = [
  'id',
  'score_mapper_id',
  'service_type',
  'token',
  'cart_id',
  'code',
  'referral_type',
  'customer_id',
  'appointment_id',
  'main_user_profile_id',
  'main_user_id',
  'payment_request_id',
  'blockchain_account_address',
  'tessaron_id',
  'score_mapper_ids',
  'campaign_code',
  'organization_slug',
] as const satisfies (keyof DeepLinkPayload)[];

/** Longer than any of ours: whoever sends more wants to keep the client busy. */
const LONGEST = 4000;

/** The action that a link into the client asks for; nothing when the address is no such link. */
export function readDeepLink(address: string): DeepLinkPayload | undefined {
  if (address.length > LONGEST) return undefined;
  const query = parse_query_string(address);
  const textOf = (name: string) => [query[name]].flat().at(-1);
  const action_type = textOf('action_type');
  if (!action_type || !codes.includes(Number(action_type))) return undefined;

  const record: DeepLinkPayload = { action_type };
  for (const field of fields) {
    const value = textOf(field);
    if (value !== undefined) record[field] = value;
  }
  return record;
}

import type { Id } from '../../foundation/id';
import type { Answer } from '../request/types';
import { writeResult } from '../request/writeResult';
import { shopperChanged, shopperGone } from './confirmed';
import { loadShoppers } from './loads';
import type { ShoppingProfile, ShoppingProfileChange } from './records';

/* Changes to a person for whom the user shops, in any shop. After a lost answer the list of persons tells. */

const personNow = async (id: Id) => (await loadShoppers().catch(() => undefined))?.filter((each) => each.id === id);

/** The person as it is now, or why it is not so. */
export async function renameShopper(
  id: Id,
  answer: Answer<ShoppingProfile>,
  { name, relationship }: ShoppingProfileChange,
): Promise<{ person?: ShoppingProfile; text: string }> {
  const { is, body, text } = await writeResult(answer);
  const [now] = (is === 'unclear' && (await personNow(id))) || [];
  const isSame = now?.name === name && (relationship === undefined || now.relationship?.id === relationship);
  const person = is === 'accepted' ? { id, name, ...body } : isSame ? now : undefined;
  if (!person) return { text };
  shopperChanged(person);
  return { person, text: '' };
}

/** Why the person is still there; nothing once it has gone. */
export async function removeShopper(id: Id, answer: Answer<unknown>): Promise<string> {
  const { is, text } = await writeResult(answer);
  const isGone = is === 'accepted' || (is === 'unclear' && (await personNow(id))?.length === 0);
  if (!isGone) return text;
  shopperGone(id);
  return '';
}

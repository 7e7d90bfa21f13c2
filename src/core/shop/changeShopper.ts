import { type Id, sameId } from '../../foundation/id';
import { sendOnce } from '../request/sendOnce';
import type { Answer } from '../request/types';
import { shopperChanged, shopperGone } from './confirmed';
import { loadShoppers } from './loads';
import type { ShoppingProfile, ShoppingProfileChange } from './records';

/* Changes to a person for whom the user shops, in any shop. After a lost answer the list of persons tells. */

function send<T>(answer: Answer<T>, id: Id, find: (now: ShoppingProfile | undefined) => T | null) {
  const look = async () => {
    const persons = await loadShoppers();
    return persons && find(persons.find((each) => sameId(each.id, id)));
  };
  return sendOnce<T, null>({ memory: {}, sent: null, send: () => answer, look });
}

/** The person as it is now, or why it is not so. */
export async function renameShopper(
  id: Id,
  answer: Answer<ShoppingProfile>,
  { name, relationship }: ShoppingProfileChange,
): Promise<{ person?: ShoppingProfile; text: string }> {
  const { is, body, text } = await send(answer, id, (now) =>
    now?.name === name && (relationship === undefined || sameId(now.relationship?.id, relationship)) ? now : null,
  );
  if (is !== 'accepted') return { text };
  const person = { id, name, ...body };
  shopperChanged(person);
  return { person, text };
}

/** Why the person is still there; nothing once it has gone. */
export async function removeShopper(id: Id, answer: Answer<unknown>): Promise<string> {
  const { is, text } = await send(answer, id, (now) => (now ? null : {}));
  if (is === 'accepted') shopperGone(id);
  return text;
}

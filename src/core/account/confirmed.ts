import { type Id, sameId } from '../../foundation/id';
import { changeAll } from '../request/loads';

/** Somebody has looked at the gift: it waits no longer, unless the next profile still names it. */
export const giftSeen = (id: Id): void =>
  changeAll('gift', (gift) => (sameId(gift.id, id) ? { ...gift, watched: true } : gift));

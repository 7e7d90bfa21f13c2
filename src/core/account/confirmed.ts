import { changeAll } from '../request/loads';
import type { GiftBox } from './records';

/** Somebody has looked at the gift: it waits no longer, unless the next profile still names it. */
export const giftSeen = (): void => changeAll<GiftBox>('gift', (gift) => ({ ...gift, watched: true }));

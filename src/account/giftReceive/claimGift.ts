import { giftSeen } from '../../core/account/confirmed';
import { claimGiftBox, getGiftBoxInfo } from '../../core/account/endpoints';
import type { GiftBox } from '../../core/account/records';
import { vouchersGiven } from '../../core/payments/confirmed';
import type { RequestError } from '../../core/request/types';
import { writeAndLook } from '../../core/request/writeAndLook';
import type { Id } from '../../foundation/id';
import { contentOf } from './giftRules';

/** As a gift that has been claimed. */
const isGone = (id: Id): Promise<boolean> =>
  getGiftBoxInfo(id).then(
    () => false,
    ({ statusCode }: RequestError) => statusCode === 404,
  );

/** Tells the service that the gift has been seen. If that fails, it comes back with the next profile. */
export async function claimGift(gift: GiftBox): Promise<void> {
  const { id } = gift;
  const { is } = await writeAndLook(claimGiftBox(id), () => isGone(id));
  if (is === 'ended') return;
  if (is === 'accepted') vouchersGiven(contentOf(gift).vouchers);
  giftSeen(id);
}

import { getShoppingProfile } from '../../../core/advocate/endpoints';
import type { LeadShoppingProfile } from '../../../core/advocate/records';
import { bodyOf } from '../../../core/request/reply';
import { OrderType } from '../../../foundation/constants/commerce';
import { arrayFormat } from '../../../foundation/formats/lists';

/** Whether something new is ordered for this person, and not only further results. */
export const buysNew = (profile?: LeadShoppingProfile): boolean =>
  arrayFormat(profile?.items).some(({ is_unlock }) => !is_unlock);

/**
 * What can be ordered for somebody: who has been tested already pays less for further results. `ordered` is what the
 * order holds for them until now, `otherwise` stands in when the service doesn't answer.
 */
export async function orderTypeOf(
  id: NonNullable<LeadShoppingProfile['id']>,
  ordered: LeadShoppingProfile | undefined,
  otherwise: number = OrderType.NEW_UNLOCK,
): Promise<number> {
  if (buysNew(ordered)) return OrderType.NEW_UNLOCK;
  try {
    const isTested = bodyOf(await getShoppingProfile(id))?.can_buy_with_unlock_price;
    return isTested ? OrderType.UNLOCK : OrderType.NEW_UNLOCK;
  } catch {
    return otherwise;
  }
}

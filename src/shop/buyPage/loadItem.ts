import { getVoucherAvailable, shopCategoryAvailableVoucher } from '../../core/payments/endpoints';
import type { Voucher } from '../../core/payments/records';
import type { Answer, Id } from '../../core/request/types';
import { getItemShop, getListUnlock, shopCategoryDetailProfile } from '../../core/shop/endpoints';
import type { ShopService, UnlockOption } from '../../core/shop/records';
import { bodyOf } from '../../foundation/access';
import { arrayFormat } from '../../foundation/formats/lists';

/** All that the service tells of an item, for one person or for the classic shop. */
export interface LoadedItem {
  item?: ShopService;
  /** Why there is none. */
  error?: unknown;
  options: UnlockOption[];
  purchaseVouchers: Voucher[];
  unlockVouchers: Voucher[];
}

/** Without it the page still sells. */
const listOf = async <T>(answer: Answer<T[]>): Promise<T[]> => arrayFormat(bodyOf(await answer.catch(() => undefined)));

async function itemOf(answer: Answer<ShopService>): Promise<Pick<LoadedItem, 'item' | 'error'>> {
  try {
    return { item: bodyOf(await answer) };
  } catch (error) {
    return { error };
  }
}

export async function loadForPerson(id: Id, shopping_profile_id: Id): Promise<LoadedItem> {
  const [loaded, vouchers] = await Promise.all([
    itemOf(shopCategoryDetailProfile(id, { shopping_profile_id })),
    listOf(shopCategoryAvailableVoucher(id, { shopping_profile_id })),
  ]);
  return { ...loaded, options: [], purchaseVouchers: vouchers, unlockVouchers: vouchers };
}

export async function loadClassic(id: Id, purchaseCampaign?: Id, unlockCampaign?: Id): Promise<LoadedItem> {
  const [loaded, unlock, purchaseVouchers, unlockVouchers] = await Promise.all([
    itemOf(getItemShop(id, purchaseCampaign, unlockCampaign)),
    getListUnlock(id).catch(() => undefined),
    listOf(getVoucherAvailable(id)),
    listOf(getVoucherAvailable(id, true)),
  ]);
  return { ...loaded, options: arrayFormat(bodyOf(unlock)?.results), purchaseVouchers, unlockVouchers };
}

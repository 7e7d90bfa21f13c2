import { getVoucherAvailable, shopCategoryAvailableVoucher } from '../../core/payments/endpoints';
import type { Voucher } from '../../core/payments/records';
import type { Answer, Id } from '../../core/request/types';
import { getListUnlock } from '../../core/shop/endpoints';
import type { ShopService, UnlockOption } from '../../core/shop/records';
import { bodyOf } from '../../foundation/access';
import { arrayFormat } from '../../foundation/formats/lists';

/** An item as it is sold to one person or in the classic shop, or why there is none. */
export interface LoadedItem {
  item?: ShopService;
  error?: unknown;
}

export async function itemOf(answer: Answer<ShopService>): Promise<LoadedItem> {
  try {
    return { item: bodyOf(await answer) };
  } catch (error) {
    return { error };
  }
}

/** What else the purchase can be made with. Without it the page still sells. */
export interface BuyingOptions {
  /** For whom the item can be unlocked. */
  persons: UnlockOption[];
  purchaseVouchers: Voucher[];
  unlockVouchers: Voucher[];
}

const listOf = async <T>(answer: Answer<T[]>): Promise<T[]> => arrayFormat(bodyOf(await answer.catch(() => undefined)));

export async function optionsForPerson(id: Id, shopping_profile_id: Id): Promise<BuyingOptions> {
  const vouchers = await listOf(shopCategoryAvailableVoucher(id, { shopping_profile_id }));
  return { persons: [], purchaseVouchers: vouchers, unlockVouchers: vouchers };
}

export async function classicOptions(id: Id): Promise<BuyingOptions> {
  const [unlock, purchaseVouchers, unlockVouchers] = await Promise.all([
    getListUnlock(id).catch(() => undefined),
    listOf(getVoucherAvailable(id)),
    listOf(getVoucherAvailable(id, true)),
  ]);
  return { persons: arrayFormat(bodyOf(unlock)?.results), purchaseVouchers, unlockVouchers };
}

import { getVoucherAvailable } from '../../core/payments/endpoints';
import type { Voucher } from '../../core/payments/records';
import { bodyOf } from '../../core/request/reply';
import type { Answer } from '../../core/request/types';
import * as shopByPerson from '../../core/shop/byPerson';
import * as classicShop from '../../core/shop/classic';

import type { LoadedItem, ShopService, UnlockOption } from '../../core/shop/records';
import { arrayFormat } from '../../foundation/formats/lists';
import type { Id } from '../../foundation/id';

export async function itemOf(answer: Answer<ShopService>): Promise<LoadedItem> {
  try {
    return { item: bodyOf(await answer) };
  } catch (error) {
    return { error };
  }
}

/** For whom an item can be unlocked in the classic shop. */
export const unlockOptions = async (id: Id): Promise<UnlockOption[]> =>
  arrayFormat(bodyOf(await classicShop.getListUnlock(id))?.results);

/** With what an item can be bought. */
export interface OfferedVouchers {
  purchase: Voucher[];
  unlock: Voucher[];
}

export async function vouchersForPerson(id: Id, shopping_profile_id: Id): Promise<OfferedVouchers> {
  const vouchers = arrayFormat(bodyOf(await shopByPerson.shopCategoryAvailableVoucher(id, { shopping_profile_id })));
  return { purchase: vouchers, unlock: vouchers };
}

export async function classicVouchers(id: Id): Promise<OfferedVouchers> {
  const [purchase, unlock] = await Promise.all([getVoucherAvailable(id), getVoucherAvailable(id, true)]);
  return { purchase: arrayFormat(bodyOf(purchase)), unlock: arrayFormat(bodyOf(unlock)) };
}

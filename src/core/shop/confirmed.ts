import type { Id } from '../../foundation/id';
import { changeAll, outdate } from '../request/loads';
import { dispatch, getState } from '../store/storeAccess';
import type { LoadedItem, ShoppingProfile } from './records';
import { actionUpdateShopFor } from './shopSlice';

/** What is sold to whom, and at which price, may be something else now: after a purchase or a change of the cart. */
export const shopChanged = (): void => outdate('shop', 'product');

function putShopper(id: Id, change: <T extends ShoppingProfile>(shopper: T) => T | undefined): void {
  const put = <T extends ShoppingProfile>(shopper: T) => (shopper.id === id ? change(shopper) : shopper);
  changeAll<ShoppingProfile>('shoppers', put);
  changeAll<LoadedItem>('product', ({ item, ...held }) => ({
    ...held,
    item: item?.shopping_profiles
      ? { ...item, shopping_profiles: item.shopping_profiles.flatMap((each) => put(each) ?? []) }
      : item,
  }));
  const { select_profile: chosen } = getState().shop.shoppingProfile;
  if (chosen?.id === id) dispatch(actionUpdateShopFor({ select_profile: change(chosen) ?? null }));
  outdate('shoppers', 'product');
}

/** A person has another name or relationship. */
export const shopperChanged = (told: ShoppingProfile): void =>
  putShopper(told.id, (shopper) => ({ ...shopper, ...told }));

export const shopperGone = (id: Id): void => putShopper(id, () => undefined);

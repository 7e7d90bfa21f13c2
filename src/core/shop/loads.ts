import type { Id } from '../../foundation/id';
import { useLanguage } from '../../foundation/texts/perLanguage';
import { allRows } from '../request/paging';
import { bodyOf } from '../request/reply';
import { useLoaded } from '../request/useLoaded';
import { getListShoppingProfile, shopCategoryProfile } from './byPerson';
import type { ShoppingProfile } from './records';

export async function loadShoppers(): Promise<ShoppingProfile[] | undefined> {
  const reply = bodyOf(await getListShoppingProfile());
  return reply && allRows<ShoppingProfile>(reply);
}

/** The persons for whom the user shops. */
export const useShopperList = () => useLoaded(['shoppers'], loadShoppers);

/** The shop as it sells to one person. */
export const usePersonShop = (person: Id | undefined) => {
  const language = useLanguage();
  return useLoaded(person === undefined ? undefined : (['shop', 'for', person, language] as const), async ([, , id]) =>
    bodyOf(await shopCategoryProfile({ shopping_profile_id: id })),
  );
};

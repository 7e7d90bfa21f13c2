import { arrayFormat } from '../../foundation/formats/lists';
import type { Id } from '../../foundation/id';
import { useLanguage } from '../../foundation/texts/perLanguage';
import { allRows } from '../request/paging';
import { bodyOf } from '../request/reply';
import { useLoaded } from '../request/useLoaded';
import { usePagedList } from '../request/usePagedList';
import { getListShoppingProfile, shopCategoryProfile } from './byPerson';
import { getListShopCategory, getListShopCategoryDetail } from './current';
import type { ShoppingProfile, ShopService } from './records';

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

/** The categories of the current shop. */
export function useShopCategories() {
  const language = useLanguage();
  return useLoaded(
    ['shop', 'categories', language],
    async () => {
      const reply = bodyOf(await getListShopCategory());
      return reply && arrayFormat(reply.results);
    },
    true,
    true,
  );
}

/** The items of one category of the current shop. Those that it opens with are there at once the next time. */
export const useShopItems = (category: Id | undefined, isOpening: boolean, isWanted = category !== undefined) =>
  usePagedList<ShopService, { category?: Id; language: string }>(
    ({ category: id }) => (id === undefined ? undefined : getListShopCategoryDetail(id)),
    { category, language: useLanguage() },
    { key: ['shop', 'items'], isWanted, isStored: isOpening },
  );

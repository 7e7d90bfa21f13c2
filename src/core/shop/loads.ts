import { arrayFormat } from '../../foundation/formats/lists';
import { getListShop } from '../../foundation/formats/shopLists';
import type { Id } from '../../foundation/id';
import { getVoucherAvailable } from '../payments/endpoints';
import type { Voucher } from '../payments/records';
import { fetchLoad } from '../request/loads';
import { allRows, rowsIn } from '../request/paging';
import { bodyOf, isJudged } from '../request/reply';
import type { Answer } from '../request/types';
import { useLoaded } from '../request/useLoaded';
import { usePagedList } from '../request/usePagedList';
import * as shopByPerson from './byPerson';
import * as classicShop from './classic';
import * as currentShop from './current';
import type { Banner, LoadedItem, ShoppingProfile, ShopService } from './records';

export async function loadShoppers(): Promise<ShoppingProfile[] | undefined> {
  const reply = bodyOf(await shopByPerson.getListShoppingProfile());
  return reply && allRows<ShoppingProfile>(reply);
}

/** The persons for whom the user shops. */
export const useShopperList = () => useLoaded(['shoppers'], loadShoppers);

/** The shop as it sells to one person. */
export const usePersonShop = (person: Id | undefined) =>
  useLoaded(person === undefined ? undefined : (['shop', 'for', person] as const), async ([, , id]) =>
    bodyOf(await shopByPerson.shopCategoryProfile({ shopping_profile_id: id })),
  );

/** The categories of the current shop. */
export function useShopCategories() {
  return useLoaded(
    ['shop', 'categories'],
    async () => rowsIn(bodyOf(await currentShop.getListShopCategory())),
    true,
    true,
  );
}

const bannersKey = ['shop', 'banners'] as const;
async function loadBanners(): Promise<Banner[] | undefined> {
  const banners = rowsIn(bodyOf(await classicShop.getListBanner()));
  return banners?.sort((one, other) => (one.order_number ?? 0) - (other.order_number ?? 0));
}

/** What the service advertises at the moment, in its own order. */
export const useBanners = () => useLoaded(bannersKey, loadBanners, true, true);
export const fetchBanners = (begin: number) => fetchLoad(bannersKey, loadBanners, { since: begin });

const discountsKey = ['shop', 'discounts'] as const;
async function loadDiscounts(): Promise<ShopService[] | undefined> {
  const categories = rowsIn(bodyOf(await classicShop.getShopCategory()));
  return categories && getListShop(categories);
}

/** The tests that cost this user less at the moment. */
export const useDiscounts = (isWanted: boolean) => useLoaded(discountsKey, loadDiscounts, isWanted, true);
export const fetchDiscounts = (begin: number) => fetchLoad(discountsKey, loadDiscounts, { since: begin });

/** The items of one category of the current shop. Those that it opens with are there at once the next time. */
export const useShopItems = (category: Id | undefined, isOpening: boolean, isWanted = category !== undefined) =>
  usePagedList<ShopService, { category?: Id }>(
    ({ category: id }) => (id === undefined ? undefined : currentShop.getListShopCategoryDetail(id)),
    { category },
    { key: ['shop', 'items'], isWanted, isStored: isOpening },
  );

/** Why an item is refused stands in its place: asking again can't help. */
async function itemOf(answer: Answer<ShopService>): Promise<LoadedItem | undefined> {
  try {
    const item = bodyOf(await answer);
    return item && { item };
  } catch (error) {
    if (isJudged(error)) return { error };
    throw error;
  }
}

const products = { own: currentShop.getTestCategoriesDetail, partner: classicShop.getProductDetail };

/** A test of the current shop, or a partner's product. */
export function useProductItem(id: Id | undefined, seller: keyof typeof products) {
  return useLoaded(id === undefined ? undefined : (['product', seller, id] as const), ([, , wanted]) =>
    itemOf(products[seller](wanted)),
  );
}

/** With what a test of the current shop can be bought. */
export function useProductVouchers(id: Id | undefined) {
  return useLoaded(id === undefined ? undefined : (['shop', 'vouchers', id] as const), async ([, , wanted]) =>
    arrayFormat(bodyOf(await currentShop.shopCategoryAvailableVoucher(wanted))),
  );
}

interface OlderItem {
  id: Id;
  /** For whom it is sold; `null`: for nobody in particular. */
  person: Id | null;
  /** The campaigns behind the prices that a list has shown. */
  purchase_campaign_id?: Id;
  unlock_campaign_id?: Id;
  /** Of advocates: whose shop it is. */
  org_id?: Id;
}

/** An item of the older shops. */
export function useOlderItem(wanted: OlderItem | undefined) {
  return useLoaded(
    wanted && (['product', 'older', wanted] as const),
    ([, , { id, person, purchase_campaign_id, unlock_campaign_id, org_id }]) =>
      itemOf(
        person === null
          ? classicShop.getItemShop(id, purchase_campaign_id, unlock_campaign_id, org_id)
          : shopByPerson.shopCategoryDetailProfile(id, { shopping_profile_id: person }),
      ),
  );
}

/** With what an item of the older shops can be bought. */
export interface OfferedVouchers {
  purchase: Voucher[];
  unlock: Voucher[];
}

export function useOfferedVouchers(wanted: Pick<OlderItem, 'id' | 'person'> | undefined) {
  return useLoaded(
    wanted && (['shop', 'offered', wanted.id, wanted.person] as const),
    async ([, , id, person]): Promise<OfferedVouchers> => {
      if (person !== null) {
        const answer = await shopByPerson.shopCategoryAvailableVoucher(id, { shopping_profile_id: person });
        const vouchers = arrayFormat(bodyOf(answer));
        return { purchase: vouchers, unlock: vouchers };
      }
      const [purchase, unlock] = await Promise.all([getVoucherAvailable(id), getVoucherAvailable(id, true)]);
      return { purchase: arrayFormat(bodyOf(purchase)), unlock: arrayFormat(bodyOf(unlock)) };
    },
  );
}

/** For whom an item can be unlocked in the first shop. */
export function useUnlockOptions(id: Id | undefined) {
  return useLoaded(id === undefined ? undefined : (['shop', 'unlocks', id] as const), async ([, , wanted]) =>
    arrayFormat(bodyOf(await classicShop.getListUnlock(wanted))?.results),
  );
}

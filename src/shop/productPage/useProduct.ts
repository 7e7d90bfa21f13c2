import { useLeaveRefused } from '../../core/navigation/useLeaveRefused';
import { bodyOf, isRefused } from '../../core/request/reply';
import type { Answer } from '../../core/request/types';
import { useLoaded } from '../../core/request/useLoaded';
import * as classicShop from '../../core/shop/classic';
import * as currentShop from '../../core/shop/current';
import type { LoadedItem, ShopService } from '../../core/shop/records';
import { arrayFormat } from '../../foundation/formats/lists';
import type { Id } from '../../foundation/id';
import { useLanguage } from '../../foundation/texts/perLanguage';
import { itemOf } from '../buyPage/loadItem';

/** What the caller knew of an item, until the service has told more. */
function useItem(known: Partial<ShopService>, seller: 'own' | 'partner', load: (id: Id) => Answer<ShopService>) {
  const { id } = known;
  const language = useLanguage();
  const { content, hasFailed, reload } = useLoaded(
    id === undefined ? undefined : (['product', seller, id, language] as const),
    async ([, , wanted]): Promise<LoadedItem | undefined> => {
      const next = await itemOf(load(wanted));
      return next.item || isRefused(next.error) ? next : undefined;
    },
  );
  useLeaveRefused(content?.error);
  return { item: content?.item ?? known, isWhole: content?.item !== undefined, hasFailed, reload };
}

/** A test of the current shop, with the vouchers for it. */
export function useProduct(known: Partial<ShopService>) {
  const { id } = known;
  const product = useItem(known, 'own', currentShop.getTestCategoriesDetail);
  const language = useLanguage();
  const { content: vouchers = [], reload: reloadVouchers } = useLoaded(
    id === undefined ? undefined : (['shop', 'vouchers', id, language] as const),
    async ([, , wanted]) => arrayFormat(bodyOf(await currentShop.shopCategoryAvailableVoucher(wanted))),
  );
  const reload = () => {
    product.reload();
    reloadVouchers();
  };
  return { ...product, vouchers, reload };
}

/** A product of a partner. */
export const usePartnerProduct = (known: Partial<ShopService>) =>
  useItem(known, 'partner', classicShop.getProductDetail);

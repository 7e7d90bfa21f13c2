import { useReloadWithCart } from '../../cart/shopCart/useReloadWithCart';
import { bodyOf } from '../../core/request/reply';
import type { Answer } from '../../core/request/types';
import { useLoaded } from '../../core/request/useLoaded';
import * as classicShop from '../../core/shop/classic';
import * as currentShop from '../../core/shop/current';

import type { ShopService } from '../../core/shop/records';
import { arrayFormat } from '../../foundation/formats/lists';
import type { Id } from '../../foundation/id';
import { useLanguage } from '../../foundation/texts/perLanguage';
import { itemOf, type LoadedItem } from '../buyPage/loadItem';
import { isRefused, useLeaveRefused } from '../buyPage/useLeaveRefused';

/** What the caller knew of an item, until the service has told more. */
function useItem(known: Partial<ShopService>, load: (id: Id) => Answer<ShopService>) {
  const { id } = known;
  const language = useLanguage();
  const { content, hasFailed, reload } = useLoaded(
    [id, language],
    async (): Promise<LoadedItem | undefined> => {
      const next = await itemOf(load(id ?? ''));
      // Once it is read no failure takes it away
      return next.item || (isRefused(next.error) && !content?.item) ? next : undefined;
    },
    id !== undefined,
  );
  useLeaveRefused(content?.error);
  return { item: content?.item ?? known, isWhole: content?.item !== undefined, hasFailed, reload };
}

/** A test of the current shop, with the vouchers for it. */
export function useProduct(known: Partial<ShopService>) {
  const product = useItem(known, currentShop.getTestCategoriesDetail);
  const { content: vouchers = [], reload: reloadVouchers } = useLoaded(
    ['vouchers', known.id, useLanguage()],
    async () => arrayFormat(bodyOf(await currentShop.shopCategoryAvailableVoucher(known.id ?? ''))),
    known.id !== undefined,
  );
  const reload = () => {
    product.reload();
    reloadVouchers();
  };
  useReloadWithCart(reload);
  return { ...product, vouchers, reload };
}

/** A product of a partner. */
export function usePartnerProduct(known: Partial<ShopService>) {
  const product = useItem(known, classicShop.getProductDetail);
  useReloadWithCart(product.reload);
  return product;
}

import { useLeaveRefused } from '../../core/navigation/useLeaveRefused';
import { useProductItem, useProductVouchers } from '../../core/shop/loads';
import type { ShopService } from '../../core/shop/records';

/** A product, or what the caller knew of it until the service has told more. */
export function useProduct(known: Partial<ShopService>, seller: Parameters<typeof useProductItem>[1]) {
  const { content, ...load } = useProductItem(known.id, seller);
  useLeaveRefused(content?.error);
  return { ...load, item: content?.item ?? known, isWhole: content?.item !== undefined };
}

/** A test of the current shop, with the vouchers for it as soon as they are told. */
export function useTest(known: Partial<ShopService>) {
  const product = useProduct(known, 'own');
  const { content, isLoading, reload: reloadVouchers } = useProductVouchers(known.id);
  const vouchers = content ?? (isLoading ? undefined : []);
  const reload = () => {
    product.reload();
    reloadVouchers();
  };
  return { ...product, vouchers, reload };
}

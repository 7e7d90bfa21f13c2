import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import type { BuyPageParams } from '../../core/navigation/params/shop';
import type { BestPrice, ShopService } from '../../core/shop/records';
import { shopKindOf } from '../../core/shop/shopKind';
import { getState } from '../../core/store/storeAccess';

const campaignOf = (price?: BestPrice) => price?.voucher?.campaign?.id ?? '';

/** Opens it in the shop that the user has: others may sell it at another price. */
export function openInOwnShop(item: ShopService): void {
  if (shopKindOf(getState()) === 'current') NavigationHelper.navigate('ProductDetail', { serviceItem: item });
  else openItem(item);
}

/** Opens the page on which an item of the older shops is bought, with the vouchers whose prices were shown. */
export function openItem(item: ShopService, params: Omit<BuyPageParams, 'serviceItem'> = {}): void {
  if (item.partner) NavigationHelper.navigate('NewShopDetailScreen', { serviceItem: item });
  else {
    NavigationHelper.navigate('ShopDetailScreen', {
      serviceItem: item,
      purchase_campaign_id: campaignOf(item.best_price ?? item.best_purchase_price),
      unlock_campaign_id: campaignOf(item.best_unlock_price),
      ...params,
    });
  }
}

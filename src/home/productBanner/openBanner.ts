import { NavigationHelper, openNamed } from '../../core/navigation/NavigationHelper';
import { openProduct } from '../../core/navigation/openers';
import type { Banner } from '../../core/shop/records';
import { openExternal } from '../../platform/openExternal';

/** A banner may name several targets; the first of these counts. */
export function openBanner({ test_category, page_link, product, router, params }: Banner): void {
  if (test_category) openProduct(test_category.id);
  else if (page_link) void openExternal(page_link);
  else if (product) NavigationHelper.navigate('NewShopDetailScreen', { serviceItem: product });
  else if (router) openNamed(router, { ...params, from: 'BANNER_HOME' });
}

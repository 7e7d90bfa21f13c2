import type { Id } from '../../../foundation/id';
import type { PendingOrder } from '../../cart/records';
import type { ShopCategory, ShopService } from '../../shop/records';

/** The order that the shop fills in place of the cart. */
export interface OrderInShop {
  isLeadPendingOrder?: boolean;
  pendingOrder?: Pick<PendingOrder, 'id'>;
}

/** A product as its caller knows it: perhaps by its id alone. */
interface ProductParams {
  serviceItem: Partial<ShopService>;
}

export interface BuyPageParams extends OrderInShop {
  /** Shown until the service has told more. */
  serviceItem?: ShopService;
  /** Counts before the record's own. */
  idItem?: Id;
  /** A list of the shop has opened it, for the person chosen there. */
  fromShop?: boolean;
  /** The campaigns behind the prices that the caller showed. */
  purchase_campaign_id?: Id;
  unlock_campaign_id?: Id;
}

interface CategoryPageParams extends OrderInShop {
  /** What the home page shows has no id. */
  category: Partial<ShopCategory>;
  /** Stands after the name. */
  iconTitle?: string;
  isCorporate?: boolean;
  isDiscount?: boolean;
  isHomePage?: boolean;
}

export interface ShopParams {
  /** `fromHome` chooses the category of the home page; `showCart` opens the cart. */
  TabShop: { fromHome?: boolean; showCart?: boolean } | undefined;
  SearchProduct: undefined;
  ProductDetail: ProductParams;
  NewShopDetail: ProductParams;
  NewShopDetailScreen: ProductParams;
  ShopDetailScreen: BuyPageParams;
  CategoryDetailScreen: CategoryPageParams;
  EditOrderScreen: { item: Pick<PendingOrder, 'id'> };
  ShopScreen: { pendingOrder?: Pick<PendingOrder, 'id'> } | undefined;
}

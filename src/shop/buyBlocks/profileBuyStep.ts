import { CART_LIMIT } from '../../core/cart/addToCart';
import type { ShopService } from '../../core/shop/records';
import { buyType } from '../../foundation/constants/commerce';
import type { Id } from '../../foundation/id';
import type { TextKey } from '../../foundation/texts/keys';

interface Situation {
  item: Pick<ShopService, 'buy_type' | 'can_buy' | 'included_services' | 'selected_affiliate_order_id' | 'best_price'>;
  /** Items in the cart. */
  count: number;
  /** An unpaid request that holds the item for this person. */
  paymentId?: Id;
  /** The page fills an order that an advocate has prepared, not the cart. */
  isOrder: boolean;
}

export interface BuyStep {
  does: 'add' | 'orderAnew' | 'openCart' | 'openOrder' | 'forSomeoneElse' | 'backToShop';
  title: TextKey;
  /** It leads on to what has been chosen already. */
  isOutlined?: boolean;
}

/** The one button below an item that is sold to one person. */
export function profileBuyStep({ item, count, paymentId, isOrder }: Situation): BuyStep {
  const { buy_type, can_buy, included_services, selected_affiliate_order_id: orderId } = item;
  if (buy_type === buyType.SELECTED_AFFILIATE_ORDER && orderId) {
    return { does: 'openOrder', title: 'cart_and_shop.view_cart', isOutlined: true };
  }
  const canBuy = Boolean(can_buy) && !included_services?.length;
  // The cart doesn't matter for a prepared order
  const hasNoRoom = !isOrder && (buy_type === buyType.IN_CART || count >= CART_LIMIT);
  if (hasNoRoom) return { does: 'openCart', title: 'cart_and_shop.view_cart', isOutlined: true };
  if (paymentId !== undefined) return { does: 'orderAnew', title: 'add_to_cart' };
  if (canBuy) return { does: 'add', title: item.best_price?.is_unlock ? 'unlock' : 'add_to_cart' };
  if (buy_type === buyType.BUY_ANNOTHER) return { does: 'forSomeoneElse', title: 'add_to_cart', isOutlined: true };
  return { does: 'backToShop', title: 'cart_and_shop.back_to_shop', isOutlined: true };
}

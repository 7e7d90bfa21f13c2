import { includedNames } from '../../core/shop/buyState';
import type { BuyingProfile } from '../../core/shop/records';
import { buyType } from '../../foundation/constants/commerce';
import type { TextKey, TextValues } from '../../foundation/texts/keys';

const reasons: Readonly<Record<number, TextKey>> = {
  [buyType.BUY_ANNOTHER]: 'cart_and_shop.not_suitable_for_age',
  [buyType.HAS_BOUGHT]: 'cart_and_shop.already_bought',
  [buyType.INCLUDED_IN_OTHER]: 'cart_and_shop.included_in',
  [buyType.IN_CART]: 'cart_and_shop.already_in_cart',
  [buyType.ALREADY_SELECTED]: 'cart_and_shop.already_selected',
  [buyType.SELECTED_AFFILIATE_ORDER]: 'cart_and_shop.already_selected',
};

/** Why a test can't be bought for a person. */
export function reasonFor(buyer: BuyingProfile): [TextKey, TextValues?] | undefined {
  const key = reasons[buyer.buy_type ?? buyType.NOT_BUY];
  return key && [key, { reports: includedNames(buyer) }];
}

/** Those who can get the test come first. */
export const inOrder = (buyers: readonly BuyingProfile[]): BuyingProfile[] => [
  ...buyers.filter(({ buy_type }) => !buy_type),
  ...buyers.filter(({ buy_type }) => buy_type),
];

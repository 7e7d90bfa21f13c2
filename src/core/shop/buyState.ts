import { buyType } from '../../foundation/constants/commerce';
import type { TextKey, TextValues } from '../../foundation/texts/keys';

interface Buyable {
  buy_type?: number;
  /** The services that tell the same already: records or bare names. */
  included_services?: readonly ({ name?: string } | string)[];
}

const { BUY_ANNOTHER, HAS_BOUGHT, IN_CART, ALREADY_SELECTED, SELECTED_AFFILIATE_ORDER } = buyType;
const selected: readonly (number | undefined)[] = [IN_CART, ALREADY_SELECTED, SELECTED_AFFILIATE_ORDER];

export const includedNames = ({ included_services = [] }: Buyable): string =>
  included_services.map((service) => (typeof service === 'string' ? service : service.name)).join(', ');

/** Why a person needn't buy an item: a text in place of its price, or nothing. */
export function buyState(item: Buyable): [TextKey, TextValues?] | undefined {
  if (item.included_services?.length) return ['cart_and_shop.included_in', { reports: includedNames(item) }];
  if (item.buy_type === HAS_BOUGHT) return ['cart_and_shop.already_bought'];
  if (item.buy_type === BUY_ANNOTHER) return ['cart_and_shop.not_suitable_for_age'];
  return selected.includes(item.buy_type) ? ['cart_and_shop.already_selected'] : undefined;
}

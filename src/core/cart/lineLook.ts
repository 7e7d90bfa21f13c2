import { ifKnown } from '../../foundation/formats/missing';
import { Currency, type CurrencyPrices, formatPrice } from '../../foundation/prices';
import type { TextKey } from '../../foundation/texts/keys';
import { priceOf } from '../money/cartTotals';
import type { CartItem } from './records';

/* How a line of a cart reads, wherever it stands. */

type Line = Partial<CartItem>;

export const lineName = ({ test_category: service, product }: Line): string =>
  service?.display_name || service?.name || product?.name || '';

/** Stands before the name. */
export const lineKind = ({ is_upgrade, is_unlock }: Line): TextKey | undefined =>
  is_upgrade ? 'cart_and_shop.upgrade' : is_unlock ? 'unlock' : undefined;

export const linePicture = ({ test_category: service, product }: Line): string | undefined =>
  service?.images?.[0]?.thumbnail || product?.preview_images?.[0]?.origin;

/** What it costs, and the price before discounts where that is another one. All lines of a cart take its currency. */
export function linePrices(line: Line, currencyCode: string): { now: string; before?: string } {
  const text = (prices: CurrencyPrices | undefined, amount: number | undefined) =>
    ifKnown(currencyCode === Currency.VND ? amount : prices?.[currencyCode]?.value, (value) =>
      formatPrice({ value, currencyCode }),
    );
  const amount = priceOf(line);
  const { new_purchase_amount: before } = line;
  return {
    now: text(line.amount_by_currencies, amount),
    before:
      amount !== undefined && before !== undefined && Math.max(amount, 0) !== before
        ? text(line.new_purchase_amount_by_currencies, before)
        : undefined,
  };
}

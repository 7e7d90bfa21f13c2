import { ifKnown, readNumber } from '../../foundation/formats/missing';
import { roundingPrices } from '../../foundation/formats/money';
import type { Id } from '../../foundation/id';
import { Currency, type CurrencyPrices, formatPrice, toCents } from '../../foundation/prices';
import { arrangeServiceInCart, sumOf } from './cartArithmetic';

export interface PricedLine {
  test_category?: { id?: Id } | null;
  is_unlock?: boolean | null;
  /** After vouchers and the purchase option. */
  amount?: number | null;
  original_amount?: number | null;
  amount_by_currencies?: CurrencyPrices | null;
}

interface Options {
  /** In which the amounts are written. */
  currency?: string;
  /** Per cent, see `usableReward`. */
  reward?: number;
  /** What the customer has chosen to pay from the wallet, in đồng. */
  balance?: number;
}

/** What a line costs in đồng, wherever it stands. */
export const priceOf = ({ amount_by_currencies, amount, original_amount }: PricedLine): number | undefined =>
  readNumber(amount_by_currencies?.[Currency.VND]?.value ?? amount ?? original_amount);

/**
 * What a cart costs. All amounts are đồng, in which the service is paid; another currency is for reading only, and a
 * cart with a line that has no price in it is written in đồng throughout. Vouchers are part of the lines' prices. As
 * long as a price is missing there are no amounts, and nobody pays.
 */
export function cartTotals(
  lines: readonly PricedLine[],
  { currency = Currency.VND, reward: rate = 0, balance = 0 }: Options = {},
) {
  const groups = [...arrangeServiceInCart(lines), ...arrangeServiceInCart(lines, true)];
  const total = (amountOf: (line: PricedLine) => unknown) =>
    sumOf(groups, (group) => {
      const amount = sumOf(group, amountOf);
      return amount && Math.max(amount, 0);
    });

  const subtotal = total(priceOf);
  const reward = subtotal && roundingPrices((subtotal * rate) / 100);
  const left = subtotal === undefined ? undefined : subtotal - (reward ?? 0);
  const fromBalance = left && Math.min(Math.max(balance, 0), left);
  const payable = left && left - (fromBalance ?? 0);

  const shownSubtotal = total((line) => line.amount_by_currencies?.[currency]?.value);
  const isConverted = currency !== Currency.VND && Boolean(subtotal && shownSubtotal);

  return {
    subtotal,
    reward,
    fromBalance,
    payable,
    /** Nothing is left to pay, and no price is missing. */
    isFree: payable === 0 && lines.length > 0,
    /** In which all amounts of the cart are written. */
    currency: isConverted ? currency : Currency.VND,
    /** Writes any amount of the cart. */
    textOf: (amount: number | undefined): string =>
      ifKnown(amount, (value) =>
        subtotal && shownSubtotal && isConverted
          ? formatPrice({ value: toCents((value * shownSubtotal) / subtotal), currencyCode: currency })
          : formatPrice({ value }),
      ),
  };
}

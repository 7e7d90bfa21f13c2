import { roundingPrices } from '../../foundation/formats/money';
import type { Id } from '../../foundation/id';
import { Currency, type CurrencyPrices, formatPrice } from '../../foundation/prices';
import { arrangeServiceInCart } from './cartArithmetic';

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

const priceOf = ({ amount_by_currencies, amount, original_amount }: PricedLine) =>
  amount_by_currencies?.[Currency.VND]?.value ?? amount ?? original_amount ?? undefined;

const toCents = (amount: number): number => Math.round(Number((amount * 100).toPrecision(15))) / 100;

/**
 * What a cart costs. All amounts are đồng, in which the service is paid; another currency is for reading only, and a
 * cart with a line that has no price in it is written in đồng throughout. Vouchers are part of the lines' prices.
 */
export function cartTotals(
  lines: readonly PricedLine[],
  { currency = Currency.VND, reward: rate = 0, balance = 0 }: Options = {},
) {
  const groups = [...arrangeServiceInCart(lines), ...arrangeServiceInCart(lines, true)];
  const sum = (amountOf: (line: PricedLine) => number) =>
    groups.reduce(
      (total, group) =>
        total +
        Math.max(
          0,
          group.reduce((all, line) => all + amountOf(line), 0),
        ),
      0,
    );

  const subtotal = sum((line) => priceOf(line) ?? 0);
  const reward = roundingPrices((subtotal * rate) / 100);
  const fromBalance = Math.min(Math.max(balance, 0), subtotal - reward);
  const payable = subtotal - reward - fromBalance;

  const shownSubtotal = lines.every((line) => typeof line.amount_by_currencies?.[currency]?.value === 'number')
    ? sum((line) => line.amount_by_currencies?.[currency]?.value ?? 0)
    : 0;
  const isConverted = currency !== Currency.VND && subtotal > 0 && shownSubtotal > 0;

  return {
    subtotal,
    reward,
    fromBalance,
    payable,
    /** Nothing is left to pay, and no price is missing. */
    isFree: payable === 0 && lines.length > 0 && lines.every((line) => priceOf(line) !== undefined),
    /** In which all amounts of the cart are written. */
    currency: isConverted ? currency : Currency.VND,
    /** Writes any amount of the cart. */
    textOf: (amount: number): string =>
      isConverted
        ? formatPrice({ value: toCents((amount * shownSubtotal) / subtotal), currencyCode: currency })
        : formatPrice({ value: amount }),
  };
}

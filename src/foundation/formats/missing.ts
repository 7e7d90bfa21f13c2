import { formatNumberToMoney } from './money';

/** Stands alone in a field whose value the service hasn't told. */
export const MISSING_TEXT = '–';

/** A number as the service tells it, also as text; nothing where there is none. What is missing is never 0. */
export function readNumber(value: unknown): number | undefined {
  const number = typeof value === 'string' && value.trim() ? Number(value) : value;
  return typeof number === 'number' && Number.isFinite(number) ? number : undefined;
}

/** `ifKnown(total, (value) => formatNumberToMoney(value, 'đ'))`: the amount, or "–" without sign and unit. */
export function ifKnown(value: unknown, write: (value: number) => string): string {
  const number = readNumber(value);
  return number === undefined ? MISSING_TEXT : write(number);
}

/** An amount in đồng. */
export const moneyText = (amount: unknown, sign = 'đ'): string =>
  ifKnown(amount, (value) => formatNumberToMoney(value, sign));

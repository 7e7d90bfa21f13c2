/** Server amounts are numbers, form fields hold texts; either may be missing. */
export type Amount = number | string | null | undefined;

const numberOf = (amount: Amount): number => {
  const number = Number(amount ?? 0);
  return Number.isFinite(number) ? number : 0;
};

export const groupThousands = (digits: string, separator: string): string =>
  digits.replace(/\B(?=(\d{3})+$)/g, separator);

/** Whole đồng, "1.234.568". The currency sign is the caller's: screens write " đ" or "đ" behind it. */
export function formatNumberToMoney(amount: Amount, suffix = ''): string {
  const rounded = Math.round(numberOf(amount));
  return `${rounded < 0 ? '-' : ''}${groupThousands(String(Math.abs(rounded)), '.')}${suffix}`;
}

const UNITS = [
  [1e9, 'B'],
  [1e6, 'M'],
  [1e3, 'K'],
] as const;

/** A short amount without its currency sign: "1.50M", "2K". */
export function usdAmount(amount: Amount): string {
  const number = numberOf(amount);
  const [size, letter] = UNITS.find(([unit]) => number >= unit) ?? [1, ''];
  return (number / size).toFixed(2).replace('.00', '') + letter;
}

/** Cuts an amount to whole thousands, as rewards are paid. */
export const roundingPrices = (amount: Amount): number => Math.trunc(numberOf(amount) / 1000) * 1000 || 0;

/** An amount to pay, with every digit as it was typed: "1.500,5". */
export function exactAmount(amount: string): string {
  const [whole = '', decimals] = amount.split('.');
  return groupThousands(whole, '.') + (decimals ? `,${decimals}` : '');
}

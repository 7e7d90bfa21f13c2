import type { CurrencyPrices } from '../src/foundation/prices';

const VND_PER_USD = 25_000;

const vnd = new Intl.NumberFormat('vi-VN');
const usd = new Intl.NumberFormat('en-US', { style: 'currency', currency: 'USD' });

/** An amount of đồng in every currency that the service sells in, with its texts. */
export function currencies(amount: number): CurrencyPrices {
  const dollars = Math.round((amount / VND_PER_USD) * 100) / 100;
  return {
    VND: { value: amount, formatted: inWords(amount) },
    USD: { value: dollars, formatted: usd.format(dollars) },
  };
}

/** "250.000đ" */
export const inWords = (amount: number): string => `${vnd.format(amount)}đ`;

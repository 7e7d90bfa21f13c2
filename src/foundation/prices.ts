import { device } from '../platform/device';
import { groupThousands } from './formats/money';
import { t } from './texts/i18n';

export const Currency = { USD: 'USD', VND: 'VND' } as const;

/** One amount in every currency that the service sells in, by currency code; the service writes the texts. */
export type CurrencyPrices = Record<string, { value?: number | null; formatted?: string | null }>;

type Prices = CurrencyPrices | null | undefined;

interface PriceRequest {
  prices: Prices;
  currencyCode?: string;
}

export const getCurrency = (code?: string): { name: string; code: string } =>
  code === Currency.USD
    ? { name: t('currency_usd_name'), code: Currency.USD }
    : { name: t('currency_vnd_name'), code: Currency.VND };

/** 0 when the amount isn't given in that currency: nothing converts. */
export const getPriceByCurrency = ({ prices, currencyCode }: PriceRequest): number =>
  prices?.[currencyCode || Currency.VND]?.value ?? 0;

export const getFormattedPriceByCurrency = ({ prices, currencyCode }: PriceRequest): string =>
  prices?.[currencyCode || Currency.VND]?.formatted ?? '';

/** The currency in which an amount can be shown when it isn't given in the chosen one: number and text from here. */
export const shownCurrency = ({ prices, currencyCode }: PriceRequest): string =>
  currencyCode && prices?.[currencyCode] ? currencyCode : Currency.VND;

/** Written by hand, because the phone's own number formats differ from the service's. */
export function formatPrice({
  value,
  currencyCode = Currency.VND,
}: {
  value?: number | null;
  currencyCode?: string;
}): string {
  const amount = Number.isFinite(value) ? Math.max(Number(value), 0) : 0;
  // 15 digits are exact: they bring back the half that a product of binary fractions has lost
  const rounded = Math.round(Number((amount * 1000).toPrecision(15))) / 1000;
  const [whole = '0', fraction = ''] = String(rounded).split('.');
  if (currencyCode === Currency.USD) return `$${groupThousands(whole, ',')}.${fraction.padEnd(2, '0')}`;
  if (currencyCode === Currency.VND) return `${groupThousands(whole, '.')}${fraction && `,${fraction}`}đ`;
  return '0đ';
}

/** Whole cents. 15 digits are exact: they bring back the half that a product of binary fractions has lost. */
export const toCents = (amount: number): number => Math.round(Number((amount * 100).toPrecision(15))) / 100;

function combine(prices: Prices, change: (value: number, currencyCode: string) => number): CurrencyPrices {
  const combined: CurrencyPrices = {};
  for (const [currencyCode, price] of Object.entries(prices ?? {})) {
    const value = change(price.value ?? 0, currencyCode);
    combined[currencyCode] = { value, formatted: formatPrice({ value, currencyCode }) };
  }
  return combined;
}

const isEmpty = (prices: Prices): boolean => !prices || Object.keys(prices).length === 0;

/** Keeps a negative value, which reads as zero. */
export const calculateDifference = (from: Prices, taken: Prices): CurrencyPrices =>
  isEmpty(taken)
    ? {}
    : combine(from, (value, currencyCode) => toCents(value - getPriceByCurrency({ prices: taken, currencyCode })));

export const calculateSum = (first: Prices, second: Prices): CurrencyPrices =>
  isEmpty(second)
    ? {}
    : combine(first, (value, currencyCode) =>
        Math.max(toCents(value + getPriceByCurrency({ prices: second, currencyCode })), 0),
      );

export const calculateMultiplication = (prices: Prices, factor = 0): CurrencyPrices =>
  combine(prices, (value) => value * factor);

export const findCurrencyBasedOnTimeZone = (): string =>
  ['Asia/Ho_Chi_Minh', 'Asia/Saigon'].includes(device.timeZone()) ? Currency.VND : Currency.USD;

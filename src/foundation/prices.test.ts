import { selectCurrency } from '../core/session/useMultiCurrency';
import {
  type CurrencyPrices,
  calculateDifference,
  calculateMultiplication,
  calculateSum,
  formatPrice,
  getCurrency,
  getFormattedPriceByCurrency,
  getPriceByCurrency,
  shownCurrency,
} from './prices';

const prices: CurrencyPrices = {
  VND: { value: 1_500_000, formatted: '1.500.000đ' },
  USD: { value: 60, formatted: '$60.00' },
};
const others: CurrencyPrices = { VND: { value: 300_000 }, USD: { value: 12.35 } };

test.each<[CurrencyPrices | undefined, string | undefined, number, string]>([
  [prices, 'USD', 60, '$60.00'],
  [prices, undefined, 1_500_000, '1.500.000đ'],
  [prices, '', 1_500_000, '1.500.000đ'],
  [prices, 'EUR', 0, ''],
  [undefined, 'USD', 0, ''],
])('reads a price (%#)', (map, currencyCode, value, text) => {
  expect(getPriceByCurrency({ prices: map, currencyCode })).toBe(value);
  expect(getFormattedPriceByCurrency({ prices: map, currencyCode })).toBe(text);
});

test.each<[number | undefined, string | undefined, string]>([
  [1_500_000, 'VND', '1.500.000đ'],
  [990, 'VND', '990đ'],
  [1234.5, 'VND', '1.234,5đ'],
  [1234.5678, 'VND', '1.234,568đ'],
  [1.0005, 'VND', '1,001đ'],
  [-20_000, 'VND', '0đ'],
  [undefined, undefined, '0đ'],
  [Number.NaN, 'USD', '$0.00'],
  [12, 'USD', '$12.00'],
  [1234.5, 'USD', '$1,234.50'],
  [19.999, 'USD', '$19.999'],
  [5, 'EUR', '0đ'],
])('%s %s reads %s', (value, currencyCode, text) => {
  expect(formatPrice({ value, currencyCode })).toBe(text);
});

test('an amount that is not given in the chosen currency can be shown in đồng', () => {
  expect(['USD', 'EUR', undefined].map((currencyCode) => shownCurrency({ prices, currencyCode }))).toEqual([
    'USD',
    'VND',
    'VND',
  ]);
});

const dong = (value: number): CurrencyPrices => ({ VND: { value } });
const dollars = (value: number): CurrencyPrices => ({ USD: { value } });

test.each<[string, CurrencyPrices, CurrencyPrices]>([
  [
    'difference',
    calculateDifference(prices, others),
    { VND: { value: 1_200_000, formatted: '1.200.000đ' }, USD: { value: 47.65, formatted: '$47.65' } },
  ],
  [
    'negative difference',
    calculateDifference(dong(100_000), dong(250_000)),
    { VND: { value: -150_000, formatted: '0đ' } },
  ],
  [
    'difference in cents',
    calculateDifference(dollars(20), dollars(5.555)),
    { USD: { value: 14.45, formatted: '$14.45' } },
  ],
  ['difference with nothing', { ...calculateDifference(prices, {}), ...calculateDifference({}, others) }, {}],
  ['sum', calculateSum(dollars(0.1), dollars(0.2)), { USD: { value: 0.3, formatted: '$0.30' } }],
  ['sum below zero', calculateSum(dong(100_000), dong(-250_000)), { VND: { value: 0, formatted: '0đ' } }],
  ['product', calculateMultiplication(dollars(0.1), 3), { USD: { value: 0.1 * 3, formatted: '$0.30' } }],
  [
    'product without a factor',
    calculateMultiplication(prices),
    { VND: { value: 0, formatted: '0đ' }, USD: { value: 0, formatted: '$0.00' } },
  ],
])('%s', (_, result, expected) => {
  expect(result).toEqual(expected);
});

test.each<[string | undefined, { code?: string; is_default?: boolean }[], string]>([
  ['USD', [{ code: 'VND', is_default: true }], 'USD'],
  [
    undefined,
    [
      { code: 'USD', is_default: false },
      { code: 'VND', is_default: true },
    ],
    'VND',
  ],
  [undefined, [{ code: 'USD', is_default: true }], 'USD'],
  [undefined, [{ code: '', is_default: true }], 'VND'],
  [undefined, [], 'VND'],
])('choice %s among %j gives %s', (currency, currencyConfigs, current) => {
  const app = { serverFlag: 1, language: 'en', currency };
  const insist = {
    loadingChangeMode: false,
    deeplinks: { queueActions: null },
    isHomeLoaded: true,
    isInCartNow: false,
    appState: 1 as const,
    currencyConfigs,
  };
  expect(selectCurrency({ app, insist })).toBe(current);
});

test('an unknown currency has the name of the đồng', () => {
  expect([getCurrency('USD').code, getCurrency('EUR').code]).toEqual(['USD', 'VND']);
});

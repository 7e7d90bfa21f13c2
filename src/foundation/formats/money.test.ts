import { type Amount, formatNumberToMoney, roundingPrices, usdAmount } from './money';
import { formatPhoneNumber, normalizePhone } from './phone';

test.each<[Amount, string]>([
  [0, '0'],
  [undefined, '0'],
  [null, '0'],
  ['no number', '0'],
  [0.4, '0'],
  [-0.4, '0'],
  [2.5, '3'],
  [-2.5, '-2'],
  [-5, '-5'],
  [-12, '-12'],
  [999, '999'],
  [1000, '1.000'],
  ['1000', '1.000'],
  [-1234, '-1.234'],
  [-123456, '-123.456'],
  [1234567.5, '1.234.568'],
])('%s đồng read %s', (amount, text) => {
  expect(formatNumberToMoney(amount)).toBe(text);
  expect(formatNumberToMoney(amount, 'đ')).toBe(`${text}đ`);
});

test.each<[Amount, string]>([
  [undefined, '0'],
  ['no number', '0'],
  [Number.NaN, '0'],
  [0, '0'],
  [12.5, '12.50'],
  [999, '999'],
  [1000, '1K'],
  [1005, '1K'],
  [1015, '1.01K'],
  [1234, '1.23K'],
  [999_999, '1000K'],
  [1_500_000, '1.50M'],
  [2_000_000, '2M'],
  [999_999_999, '1000M'],
  [3_250_000_000, '3.25B'],
  [-5_000_000, '-5000000'],
])('the short form of %s is %s', (amount, text) => {
  expect(usdAmount(amount)).toBe(text);
});

test('rewards are whole thousands', () => {
  expect([12_999, -1500, -500, undefined].map(roundingPrices)).toEqual([12_000, -1000, 0, 0]);
});

test('phone numbers', () => {
  expect(['84912345678', '+84912345678', '849123456789', '0912345678', '', undefined].map(formatPhoneNumber)).toEqual([
    '84 912 345 678',
    '+84 912 345 678',
    '84 912 345 6789',
    '0912345678',
    '',
    '',
  ]);
  expect(['00912', '912'].map(normalizePhone)).toEqual(['912', '912']);
});

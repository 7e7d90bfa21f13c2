import { decimalInput, withoutLastPoint } from './decimalInput';

it.each([
  ['98,5', 2, '98.5'],
  ['98.519', 2, '98.51'],
  ['0.123456789', 8, '0.12345678'],
  ['12.', 2, '12.'],
  ['.5', 2, '0.5'],
  ['007', 2, '7'],
  ['-1e5 DORU', 2, '15'],
  ['1.2', 0, '1'],
  ['', 2, ''],
])('%j with %i decimals reads %j', (text, decimals, shown) => {
  expect(decimalInput(text, decimals)).toBe(shown);
});

it('sends no point without decimals', () => expect(withoutLastPoint('12.')).toBe('12'));

import { ifKnown } from './missing';

test.each([
  [0, '0đ'],
  ['0', '0đ'],
  [' 12.5 ', '12.5đ'],
  [-3, '-3đ'],
  ['', '–'],
  [' ', '–'],
  ['soon', '–'],
  [undefined, '–'],
  [null, '–'],
  [Number.NaN, '–'],
  ['Infinity', '–'],
  [true, '–'],
  [[], '–'],
])('%p reads %s', (value, text) => {
  expect(ifKnown(value, (number) => `${number}đ`)).toBe(text);
});

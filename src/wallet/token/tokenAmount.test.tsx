import { tokenAmount } from './TransactionItem';

test.each([
  ['in', '+5 OREN'],
  ['out', '-5 OREN'],
  [undefined, '5 OREN'],
])('tokens that went %s: %s', (direction, text) => {
  expect(tokenAmount({ id: 1, value: 5, direction }, 'OREN')).toBe(text);
});

import { numberTyped } from './phoneNumber';

it.each([
  ['0987 654 321', '+84', '0987654321'],
  ['+84 987 654 321', '+84', '987654321'],
  ['0084987654321', '+84', '987654321'],
  ['+65 8123 4567', '+84', '+6581234567'],
  ['006581234567', '+84', '+6581234567'],
  // Typed key by key it isn't clear yet whose code it is
  ['+8', '+84', '+8'],
  ['+8498765', '+84', '98765'],
  ['00', '+84', '00'],
  ['84987654321', '+84', '84987654321'],
])('of "%s" after %s the field keeps "%s"', (text, dialCode, kept) => {
  expect(numberTyped(text, dialCode)).toBe(kept);
});

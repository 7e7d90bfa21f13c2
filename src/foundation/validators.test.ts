/*
 * Checks the address and phone patterns with accepted and refused spellings, then that the message
 * checks speak up for a bad value and stay silent for a good one.
 */
import * as check from './validators';

// Two addresses in one field are refused because the split is at the last @, which leaves a comma,
// a space and another @ in the local part.
it.each([
  ['mai@example.com', true],
  ['  mai.nguyen+gen@mail.example.vn ', true],
  ['"mai nguyen"@example.com', true],
  ['mai@[10.0.0.1]', true],
  ['a@b', false],
  ['mai..n@example.com', false],
  ['mai@example.c', false],
  ['mai@example.com, an@example.com', false],
  ['@example.com', false],
  ['example.com', false],
  ['', false],
])('%s is an e-mail address: %s', (text, expected) => {
  expect(check.emailValidation(text)).toBe(expected);
});

// '1234' does fit the loose pattern; it fails for having fewer than eight characters.
it.each([
  ['090 123 4567', true],
  ['+84 901234567', true],
  ['1234', false],
  ['90 123 four', false],
])('%s is a phone number: %s', (text, expected) => {
  expect(check.phoneValidation(text)).toBe(expected);
});

it('gives a message for what is wrong, else nothing', () => {
  const { confirmValidation, maxLengthValidation, maxValueValidation, minLengthValidation, minValueValidation } = check;
  expect([check.requiredValidation(''), check.validatePhoneNumber('x')]).toEqual([
    'Please enter a valid phone number or email',
    'Invalid email address or phone number',
  ]);
  // Only the presence of a message is checked here, so its wording may change; an empty text would
  // fail.
  const faults = [
    minValueValidation(3)(2),
    maxValueValidation(3)(4),
    minLengthValidation(3)('ab'),
    maxLengthValidation(3)('abcd'),
    check.numberValidation('12a'),
    confirmValidation('code', 'a')('b'),
  ];
  expect(faults.every(Boolean)).toBe(true);
  // The limits themselves are allowed, and an empty text passes the minimum length.
  const fine = [
    check.requiredValidation('x'),
    check.validatePhoneNumber('0901234567890'),
    minValueValidation(3)(3),
    maxValueValidation(3)(3),
    minLengthValidation(3)(''),
    maxLengthValidation(3)('abc'),
    check.numberValidation('1.5'),
    confirmValidation('code', 'a')('a'),
  ];
  expect(fine.some(Boolean)).toBe(false);
});

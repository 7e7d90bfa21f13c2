/*
 * Checks typed parts against a fixed last day, with the faults and the resulting date side by
 * side: a date comes out only where no fault is found.
 */
import { dayFaults, dayOf, typedDay } from './typedDay';

const last = { day: 10, month: 6, year: 2026 };
const typed = (text: string) => {
  const [day = '', month = '', year = ''] = text.split('/');
  return { day, month, year };
};

// Single digits are padded. Impossible parts are each named, while a day that fails only as a
// whole, such as 29/02/2023, is blamed on the day field alone.
it.each([
  ['5/3/2000', {}, '05/03/2000'],
  ['29/02/2024', {}, '29/02/2024'],
  ['10/06/2026', {}, '10/06/2026'],
  ['29/02/2023', { day: 'please_enter_valid_birthday' }, undefined],
  ['11/06/2026', { day: 'please_enter_valid_birthday' }, undefined],
  ['32/00/1899', { day: 'invalid_date', month: 'invalid_month', year: 'invalid_year' }, undefined],
  ['31/12/2027', { year: 'invalid_year' }, undefined],
  ['//', { day: 'require', month: 'require', year: 'require' }, undefined],
])('finds in %s the faults %j', (text, faults, day) => {
  expect(dayFaults(typed(text), last)).toEqual(faults);
  expect(dayOf(typed(text), last)).toBe(day);
});

it('fills the fields with a stored day, and leaves them empty without one', () => {
  expect(typedDay('05/03/1990')).toEqual(typed('05/03/1990'));
  expect(typedDay(null)).toEqual(typed('//'));
  expect(typedDay('Invalid date')).toEqual(typed('//'));
});

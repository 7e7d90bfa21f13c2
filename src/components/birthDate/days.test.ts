/*
 * Checks reading, writing, fitting and listing of days against a fixed last day, so the results
 * don't depend on the date of the run.
 */
import { choicesFor, nearestDay, readDay, writeDay } from './days';

const last = { day: 10, month: 3, year: 2025 };

test.each([
  ['05/03/1990', { day: 5, month: 3, year: 1990 }],
  ['29/02/2024', { day: 29, month: 2, year: 2024 }],
  ['29/02/2023', undefined],
  ['1990-03-05', undefined],
  ['', undefined],
  [null, undefined],
])('%p is the day %p', (text, day) => {
  // Only texts that can be read are written back, and they must come out unchanged.
  expect(readDay(text)).toEqual(day);
  if (day) expect(writeDay(day)).toBe(text);
});

// The year is fitted first, then the month, then the day: 24/12/2025 becomes March and then the
// 10th.
test.each([
  ['the 31st of a shorter month', '31/04/1990', '30/04/1990'],
  ['29 February of a common year', '29/02/1991', '28/02/1991'],
  ['a day after today', '24/12/2025', '10/03/2025'],
  ['a day before the first year', '05/06/1925', '05/06/1930'],
  ['any other day', '31/12/2024', '31/12/2024'],
])('%s becomes the nearest one', (_, wanted, expected) => {
  const [day = 0, month = 0, year = 0] = wanted.split('/').map(Number);
  expect(writeDay(nearestDay({ day, month, year }, last))).toBe(expected);
});

test('no day after today can be chosen', () => {
  const { day, month, year } = choicesFor({ day: 1, month: 3, year: 2025 }, last);
  expect([day.at(-1), month.at(-1), year.at(-1), year[0]]).toEqual([10, 3, 2025, 1930]);
  // February lies before the last month, so it keeps its full length.
  expect(choicesFor({ day: 1, month: 2, year: 2025 }, last).day).toHaveLength(28);
});

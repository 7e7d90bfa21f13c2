import { daysLeft, daysUsable } from './daysLeft';

test.each([
  ['11/03/2026', 0, 0],
  ['12/03/2026', 0, 1],
  ['13/03/2026', 1, 1],
  ['14/03/2026', 2, 2],
  [new Date(2026, 3, 1, 1).toISOString(), 20, 20],
  [undefined, undefined, undefined],
  ['soon', undefined, undefined],
])('on the evening of 12 March: %s', (date, left, usable) => {
  const now = new Date(2026, 2, 12, 23, 59);
  expect([daysLeft(date, now), daysUsable(date, now)]).toEqual([left, usable]);
});

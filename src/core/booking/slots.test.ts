import { changeLanguage, Language } from '../../foundation/texts/i18n';
import { groupSlotsByDay } from './groupSlotsByDay';
import type { BookingSlot } from './records';
import { slotOf } from './slotOf';
import { slotText, zoneMark } from './slotText';
import { slotWindow } from './slotWindow';

const at = (day: number, hour: number, minute = 0) => new Date(2026, 11, day, hour, minute).getTime() / 1000;
const slot = (day: number, hour: number, minutes = 60, minute = 0): BookingSlot => {
  const start = at(day, hour, minute);
  return [start, start + minutes * 60];
};

afterEach(() => changeLanguage(Language.EN));

it.each([
  [{}, new Date(2026, 11, 22, 12), { date: '2026/12/29', days_range: 90 }],
  // In Vietnam it is still yesterday by universal time
  [
    { nearest_days_after_today_user_can_book: 0 },
    new Date(2026, 11, 22, 0, 30),
    { date: '2026/12/29', days_range: 90 },
  ],
  [
    { nearest_days_after_today_user_can_book: 1, furthest_days_after_today_user_can_book: 14 },
    new Date(2026, 11, 31, 23, 59),
    { date: '2027/01/01', days_range: 14 },
  ],
])('with %j slots are asked for from the right day on', (config, now, expected) => {
  expect(slotWindow(config, now)).toEqual(expected);
});

it('groups slots by the day on which they start, in the order in which they came', () => {
  const [late, night, evening] = [slot(24, 23), slot(25, 1), slot(24, 21)];
  expect(groupSlotsByDay([late, night, evening])).toEqual([[late, evening], [night]]);
});

it.each([
  [Language.EN, slot(24, 9, 120), '9:00 - 11:00 AM'],
  [Language.EN, slot(24, 10, 120, 30), '10:30 AM - 12:30 PM'],
  [Language.CN, slot(24, 9, 120), '9:00 上午 - 11:00 中午'],
  [Language.EN, slotOf({ scheduled_at: '2026-12-24T09:00:00' }), '9:00 AM'],
  [Language.EN, slotOf({}), '–'],
])('in %s the halves of the day are marked where they differ (%#)', async (language, times, text) => {
  await changeLanguage(language);
  expect(slotText(times)).toBe(text);
});

it.each([
  [-420, ''],
  [-330, ' (UTC +5.5)'],
  [0, ' (UTC -0)'],
  [300, ' (UTC -5)'],
])('an offset of %i minutes is told at the time of the slot: "%s"', (offset, mark) => {
  const summer = at(24, 9);
  const spy = jest.spyOn(Date.prototype, 'getTimezoneOffset').mockImplementation(function offsetOf(this: Date) {
    return this.getTime() === summer * 1000 ? offset : offset + 60;
  });
  expect(zoneMark(summer)).toBe(mark);
  spy.mockRestore();
});

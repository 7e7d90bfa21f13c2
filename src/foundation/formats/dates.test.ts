import { t } from '../texts/i18n';
import {
  type DateValue,
  dateFormat,
  dateTimestamp,
  formatDateDisplay,
  formatTimeDisplay,
  getTimeDisplay,
  getTimeDisplayNotifications,
  validDate,
} from './dates';

let mockLanguage = 'en';
jest.mock('../texts/i18n', () => ({ ...jest.requireActual('../texts/i18n'), currentLanguage: () => mockLanguage }));

const NOW = new Date(2024, 2, 15, 12, 0);
const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const ago = (milliseconds: number) => new Date(NOW.getTime() - milliseconds).toISOString();

beforeAll(() => jest.useFakeTimers({ now: NOW }));
afterAll(() => jest.useRealTimers());
beforeEach(() => {
  mockLanguage = 'en';
});

test.each<[string, string, string, string]>([
  ['en', '5 Mar 2024, Tuesday', 'Mar 5, 2024', '3:07 PM'],
  ['vi', '5 Th03 2024, thứ ba', '5/3/2024', '3:07 PM'],
  ['zh-CN', '5 3月 2024, 星期二', '3月 5, 2024', '3:07 下午'],
])('dates follow the language %s', (language, named, day, time) => {
  mockLanguage = language;
  const date = '2024-03-05T15:07:00';
  expect(dateFormat(date)).toBe('05/03/2024');
  expect(dateFormat(date, 'D MMM YYYY, dddd')).toBe(named);
  expect(dateTimestamp(new Date(date).getTime() / 1000)).toBe('05/03/2024');
  expect(formatTimeDisplay(date)).toBe(time);
  expect(formatDateDisplay(date, false)).toBe(day);
  expect(formatDateDisplay(date)).toBe(t('booking.time_at', { day, time }));
});

test.each<[DateValue]>([[undefined], [null], [''], ['soon']])('the date %j shows nothing, never today', (date) => {
  const formats = [dateFormat, formatTimeDisplay, formatDateDisplay, getTimeDisplay, getTimeDisplayNotifications];
  expect(formats.map((format) => format(date))).toEqual(['', '', '', '', '']);
  expect(dateTimestamp(undefined)).toBe('');
});

test('a birthday must be a day of the calendar', () => {
  expect(['2024 2 29', '2024-12-01', '2024/1/5'].map(validDate)).toEqual([true, true, true]);
  expect(['2023 2 29', '2024 13 1', '2024 4 31', '2024 0 1', '24 1 1', '2024 1 ', ''].map(validDate)).toEqual(
    Array(7).fill(false),
  );
});

test('the age of an article counts hours', () => {
  const texts = [23, 30, 100, 300, 400].map((hours) => getTimeDisplay(ago(hours * HOUR)));
  expect(texts).toEqual([t('today'), t('yesterday'), `4 ${t('days_ago')}`, t('last_week'), '27/02/2024']);
});

describe('the time of a notification', () => {
  const at = (day: string, time: string) => t('booking.time_at', { day, time });

  test.each<[string, string, () => string]>([
    ['five minutes ago', ago(5 * MINUTE), () => t('time_display.minute_ago', { value: 5 })],
    ['by a server whose clock is ahead', ago(-3 * MINUTE), () => t('time_display.minute_ago', { value: 0 })],
    ['three hours ago', ago(3 * HOUR), () => '9:00 AM'],
    ['later today', ago(-3 * HOUR), () => '3:00 PM'],
    ['yesterday', ago(23 * HOUR), () => t('time_display.yesterday', { value: '1:00 PM' })],
    ['three days ago', ago(72 * HOUR), () => at('Tue', '12:00 PM')],
    ['last autumn', '2023-10-05T08:30:00', () => at('Oct 5', '8:30 AM')],
    ['two years ago', '2022-03-05T08:30:00', () => at('Mar 5, 2022', '8:30 AM')],
    ['tomorrow', ago(-24 * HOUR), () => at('Mar 16', '12:00 PM')],
  ])('%s', (_, date, text) => {
    expect(getTimeDisplayNotifications(date)).toBe(text());
  });

  test('in Vietnamese', () => {
    mockLanguage = 'vi';
    expect(getTimeDisplayNotifications(ago(72 * HOUR))).toBe(at('Thứ Ba', '12:00 PM'));
    expect(getTimeDisplayNotifications('2023-10-05T08:30:00')).toBe(at('5 tháng 10', '8:30 AM'));
    expect(getTimeDisplayNotifications('2022-03-05T08:30:00')).toBe(at('5/3/2022', '8:30 AM'));
  });
});

import { changeLanguage, t } from '../texts/i18n';
import {
  convertMinutesToHour,
  convertMinutesToHourShort,
  getAllReportsBooking,
  getReportsSelectedBooking,
  getSessionBookingTime,
  getTextReportBooking,
  getTotalTimeBooking,
  type SessionReport,
} from './bookingLengths';

afterEach(() => changeLanguage('en'));

test.each<[number, string, string, string | undefined]>([
  [0, '0 minutes', '0 minutes', '0 minutes'],
  [45, '45 minutes', '45 minutes', '45 minutes'],
  [60, '1 hour', '1h', '1 hour'],
  [61, '1 hour 1 minutes', '1h 1m', '1 hour 1 minutes'],
  [90, '1 hour 30 minutes', '1h 30m', '1 hour 30 minutes'],
  [150, '2 hours 30 minutes', '2h 30m', '2 hours 30 minutes'],
  [1439, '23 hours 59 minutes', '23h 59m', '23 hours 59 minutes'],
])('%i minutes', (minutes, long, short, session) => {
  expect(convertMinutesToHour(minutes)).toBe(long);
  expect(convertMinutesToHourShort(minutes)).toBe(short);
  expect(getSessionBookingTime([{ consultation_session_length: minutes }])).toBe(session);
});

test('a session of days is rounded to days and ends at a week', () => {
  const texts = [1440, 2159, 2160, 10_080, 10_081].map((length) =>
    getSessionBookingTime([{ consultation_session_length: length }]),
  );
  expect(texts).toEqual([...[1, 1, 2, 7].map((days) => `${days}${t('day')}`), undefined]);
});

test.each([
  ['vi', '1 giờ 30 phút'],
  ['zh-CN', '1 小时 30 分钟'],
])('a length in the words of %s', async (language, text) => {
  await changeLanguage(language);
  expect(getSessionBookingTime([{ consultation_session_length: 90 }])).toBe(text);
});

test('the reports of a booking add up, those without a length counting nothing', () => {
  const heart: SessionReport = { name: 'Heart', isBookingSelected: true, consultation_session_length: 30 };
  const sleep: SessionReport = { name: 'Sleep', consultation_q_and_a_session_length: 15 };
  const reports = getAllReportsBooking([{ test_reports: [heart] }, {}, { test_reports: [sleep] }]);
  expect(reports).toEqual([heart, sleep]);
  expect(getReportsSelectedBooking(reports)).toEqual([heart]);
  expect([getTextReportBooking(reports), getTextReportBooking([heart])]).toEqual(['Heart, Sleep', 'Heart']);
  expect([getTotalTimeBooking(reports), getTotalTimeBooking(reports, true)]).toEqual([30, 15]);
  expect(getSessionBookingTime(reports)).toBe('30 minutes');
});

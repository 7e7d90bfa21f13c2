import dayjs from 'dayjs';
import { periodOfDays, periodOfMonths, periodOfPreset } from './exportPeriods';

const now = dayjs('2024-03-17T23:30:00');

test.each([
  [periodOfPreset(1, now), '2024-03-01', '2024-03-17'],
  [periodOfPreset(3, now), '2024-01-01', '2024-03-17'],
  [periodOfPreset(12, now), '2023-04-01', '2024-03-17'],
  [periodOfPreset(6, dayjs('2024-08-31')), '2024-03-01', '2024-08-31'],
  [periodOfMonths(['2024-02'], now), '2024-02-01', '2024-02-29'],
  [periodOfMonths(['2023-11', '2024-02'], now), '2023-11-01', '2024-02-29'],
  [periodOfMonths(['2023-11', '2024-03'], now), '2023-11-01', '2024-03-17'],
  [periodOfDays(['2024-03-05', '2024-03-09']), '2024-03-05', '2024-03-09'],
  [periodOfDays(['2024-03-05']), '2024-03-05', '2024-03-05'],
])('%j', (period, start_date, end_date) => {
  expect(period).toEqual({ start_date, end_date });
});

test('without a choice there is nothing to export', () => {
  expect([periodOfMonths([], now), periodOfDays([])]).toEqual([undefined, undefined]);
});

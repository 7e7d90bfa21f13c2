import { t } from '../texts/i18n';
import { pluralizeString } from './words';

/** Lengths in minutes: a question-and-answer session is shorter than an in-depth one. */
export interface SessionReport {
  name?: string | null;
  /** Ticked by the customer. */
  isBookingSelected?: boolean;
  consultation_session_length?: number | null;
  consultation_q_and_a_session_length?: number | null;
}

type List<T> = readonly T[] | null | undefined;

export const getReportsSelectedBooking = <T extends SessionReport>(reports: List<T>): T[] =>
  (reports ?? []).filter((report) => report.isBookingSelected);

export const getAllReportsBooking = <T>(entries: List<{ test_reports?: T[] | null }>): T[] =>
  (entries ?? []).flatMap((entry) => entry.test_reports ?? []);

export const getTextReportBooking = (reports: List<{ name?: string | null }>): string =>
  (reports ?? []).flatMap(({ name }) => name || []).join(', ');

export const getTotalTimeBooking = (reports: List<SessionReport>, isQuestionAndAnswer = false): number =>
  (reports ?? []).reduce(
    (total, report) =>
      total +
      ((isQuestionAndAnswer ? report.consultation_q_and_a_session_length : report.consultation_session_length) ?? 0),
    0,
  );

const minutesText = (minutes: number): string => `${minutes} ${t('minute')}`;

const DAY = 24 * 60;
const WEEK = 7 * DAY;

/** The length of one session about all the reports; none beyond a week. */
export function getSessionBookingTime(reports: List<SessionReport>, isQuestionAndAnswer = false): string | undefined {
  const total = getTotalTimeBooking(reports, isQuestionAndAnswer);
  if (total > WEEK) return undefined;
  if (total >= DAY) return `${Math.round(total / DAY)}${t('day')}`;
  return convertMinutesToHour(total);
}

/** "1 hour 30 minutes" */
export function convertMinutesToHour(minutes: number): string {
  if (minutes < 60) return minutesText(minutes);
  const hours = pluralizeString(Math.floor(minutes / 60), 'booking.hour', 'booking.hours');
  return minutes % 60 ? `${hours} ${minutesText(minutes % 60)}` : hours;
}

/** "1h 30m" */
export function convertMinutesToHourShort(minutes: number): string {
  if (minutes < 60) return minutesText(minutes);
  const hours = `${Math.floor(minutes / 60)}${t('hour')}`;
  return minutes % 60 ? `${hours} ${minutes % 60}${t('minutes')}` : hours;
}

import dayjs, { type ConfigType, type Dayjs } from 'dayjs';
import 'dayjs/locale/en-gb';
import 'dayjs/locale/vi';
import 'dayjs/locale/zh-cn';
import localizedFormat from 'dayjs/plugin/localizedFormat';
import { currentLanguage, Language, t } from '../texts/i18n';
import { capitalizeWords } from './words';

// For "LL", the long date of each language
dayjs.extend(localizedFormat);

/** ISO text as the server sends it, milliseconds, a date; nothing when the server has none yet. */
export type DateValue = ConfigType;

const TIME = 'h:mm A';

const isVietnamese = (): boolean => currentLanguage() === Language.VN;

/** Nothing for a date that is missing or cannot be read: an unpaid order must not show today. */
function read(date: DateValue): Dayjs | undefined {
  const language = currentLanguage();
  const locale = language === Language.VN ? 'vi' : language === Language.CN ? 'zh-cn' : 'en-gb';
  const found = dayjs(date ?? null).locale(locale);
  return found.isValid() ? found : undefined;
}

/** The calendar day that a text names in the order year, month, day, whatever stands between them. */
function readDay(text: string): Dayjs | undefined {
  const [, year, month, day] = /^\D*(\d{4})\D*(\d{1,2})\D*(\d{1,2})(?!\d)/.exec(text) ?? [];
  const found = dayjs(new Date(Number(year), Number(month) - 1, Number(day)));
  return found.isValid() && found.month() === Number(month) - 1 && found.date() === Number(day) ? found : undefined;
}

/** The date in the app's language; empty when there is none. */
export const dateFormat = (date: DateValue, pattern = 'DD/MM/YYYY'): string => read(date)?.format(pattern) ?? '';

export const dateTimestamp = (seconds: number | null | undefined, pattern?: string): string =>
  dateFormat(seconds && seconds * 1000, pattern);

export const formatTimeDisplay = (date: DateValue): string => dateFormat(date, TIME);

export const validDate = (text: string): boolean => readDay(text) !== undefined;

export function formatDateDisplay(date: DateValue, withTime = true): string {
  const day = dateFormat(date, isVietnamese() ? 'D/M/YYYY' : 'MMM D, YYYY');
  return day && withTime ? t('booking.time_at', { day, time: formatTimeDisplay(date) }) : day;
}

/** The age of an article, counted in hours: yesterday evening still reads as today. */
export function getTimeDisplay(date: DateValue, now: DateValue = Date.now()): string {
  const found = read(date);
  if (!found) return '';
  const hours = Math.round(Math.abs(dayjs(now).diff(found, 'hour', true)));
  if (hours <= 24) return t('today');
  if (hours <= 48) return t('yesterday');
  if (hours <= 168) return `${Math.floor(hours / 24)} ${t('days_ago')}`;
  if (hours <= 336) return t('last_week');
  return found.format('DD/MM/YYYY');
}

/** The time of a notification, counted in calendar days first. With `notToday` today's times read like older ones. */
export function getTimeDisplayNotifications(date: DateValue, notToday = false, moment: DateValue = Date.now()): string {
  const found = read(date);
  if (!found) return '';
  const now = dayjs(moment);
  const time = found.format(TIME);
  if (found.isSame(now, 'day') && !notToday) {
    const minutes = now.diff(found, 'minute');
    // The server's clock may be some minutes ahead of the phone's
    return Math.abs(minutes) < 60 ? t('time_display.minute_ago', { value: Math.max(minutes, 0) }) : time;
  }

  const past = !found.isAfter(now);
  const days = now.diff(found, 'day');
  if (past && days < 1) return t('time_display.yesterday', { value: time });
  if (past && days <= 6) {
    return t('booking.time_at', { day: capitalizeWords(found.format(isVietnamese() ? 'dddd' : 'ddd')), time });
  }
  if (now.diff(found, 'year') === 0) {
    return t('booking.time_at', { day: found.format(isVietnamese() ? 'D MMMM' : 'MMM D'), time });
  }
  return formatDateDisplay(date);
}

import dayjs, { type ConfigType } from 'dayjs';

/** "DD/MM/YYYY", as the service writes last days, or anything that names a moment. */
function dayOf(date: ConfigType) {
  const [, day, month, year] = (typeof date === 'string' && /^(\d{2})\/(\d{2})\/(\d{4})$/.exec(date)) || [];
  return dayjs(year ? new Date(Number(year), Number(month) - 1, Number(day)) : (date ?? null)).startOf('day');
}

/** In calendar days until a date, never below 0; nothing when there is none. */
export function daysLeft(date: ConfigType, now: ConfigType): number | undefined {
  const day = dayOf(date);
  return day.isValid() ? Math.max(day.diff(dayjs(now).startOf('day'), 'day'), 0) : undefined;
}

/** For what can be used until its last day is over: that day counts as one, and 0 means that it has passed. */
export function daysUsable(lastDay: ConfigType, now: ConfigType): number | undefined {
  const left = daysLeft(lastDay, now);
  return left === 0 && !dayOf(lastDay).isBefore(dayjs(now).startOf('day')) ? 1 : left;
}

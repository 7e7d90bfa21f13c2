import dayjs from 'dayjs';
import type { GlobalConfig } from '../session/records';

/** The days of which slots are asked for. They begin with a day of the phone's own calendar. */
export function slotWindow(config: GlobalConfig | undefined, now: Date): { date: string; days_range: number } {
  const nearest = config?.nearest_days_after_today_user_can_book || 7;
  return {
    date: dayjs(now).add(nearest, 'day').format('YYYY/MM/DD'),
    days_range: config?.furthest_days_after_today_user_can_book || 90,
  };
}

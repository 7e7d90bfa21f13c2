import dayjs, { type ConfigType } from 'dayjs';
import type { TextKey } from '../../foundation/texts/keys';

const units: readonly [unit: 'year' | 'month' | 'day' | 'hour' | 'minute', one: TextKey, more: TextKey][] = [
  ['year', 'new_referral.expired_in_year', 'new_referral.expired_in_years'],
  ['month', 'new_referral.expired_in_month', 'new_referral.expired_in_months'],
  ['day', 'new_referral.expired_in_day', 'new_referral.expired_in_days'],
  ['hour', 'new_referral.expired_in_hour', 'new_referral.expired_in_hours'],
  ['minute', 'new_referral.expired_in_minute', 'new_referral.expired_in_minutes'],
];

/** How long something can still be used, in the largest unit that has begun; the last minute counts as one. */
export function expiryText(date: ConfigType, now: ConfigType): [TextKey, { value: number }] {
  for (const [unit, one, more] of units) {
    const value = dayjs(date).diff(now, unit);
    if (value >= 1) return [value === 1 ? one : more, { value }];
  }
  return ['new_referral.expired_in_minute', { value: 1 }];
}

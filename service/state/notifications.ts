import type { NotificationRecord } from '../../src/core/account/records';
import { inDays } from '../days';
import type { SampleNotification } from '../samples/notifications';
import type { Worded } from '../words';
import type { Account } from '../world';

export type StoredNotification = Worded<NotificationRecord>;

/** What came on an earlier day came at an hour of its own. */
const timeOf = (id: number, age: number) => inDays(-age, age > 0 ? 8 + (id % 11) * 1.1 : undefined);

const stored = (id: number, { title, content, age, isRead = false, detail }: SampleNotification) => ({
  id,
  title,
  content,
  created_at: timeOf(id, age),
  state: isRead ? 1 : 0,
  is_pending: !isRead,
  detail: { id, ...detail },
});

/** The newest first. */
export const seedNotifications = (accountId: number, samples: SampleNotification[]): StoredNotification[] =>
  [...samples]
    .sort((one, other) => one.age - other.age)
    .map((sample, index) => stored(accountId * 100 + index, sample));

/** Gives what a message of it carries. */
export function addNotification({ profile, notifications }: Account, sample: SampleNotification) {
  const added = stored(profile.id * 100 + notifications.length, sample);
  notifications.unshift(added);
  return added.detail;
}

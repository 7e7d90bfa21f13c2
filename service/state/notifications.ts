import type { NotificationRecord } from '../../src/core/account/records';
import { inDays } from '../days';
import type { SampleNotification } from '../samples/notifications';
import type { Worded } from '../words';

export type StoredNotification = Worded<NotificationRecord>;

/** The newest first. */
export const seedNotifications = (accountId: number, samples: SampleNotification[]): StoredNotification[] =>
  [...samples]
    .sort((one, other) => one.age - other.age)
    .map(({ title, content, age, isRead = false, detail }, index) => {
      const id = accountId * 100 + index;
      return {
        id,
        title,
        content,
        created_at: inDays(-age),
        state: isRead ? 1 : 0,
        is_pending: !isRead,
        detail: { id, ...detail },
      };
    });

import type { NotificationRecord } from '../account/records';
import { changeAll, outdate } from '../request/loads';

const READ = 1;

/** Shown as read at once, while the service is told. What it knows in the end is asked for. */
export async function notificationsRead(
  isMeant: (notification: NotificationRecord) => boolean,
  tell: () => Promise<unknown> | undefined,
): Promise<void> {
  changeAll<NotificationRecord>('notifications', (each) => (isMeant(each) ? { ...each, state: READ } : each));
  await tell()?.catch(() => undefined);
  outdate('notifications');
}

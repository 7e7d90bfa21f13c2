import type { NotificationRecord } from '../../core/account/records';
import { actionGetCountData, actionUpdateCountData } from '../../core/account/userProfileSlice';
import { loadCounts } from '../../core/account/workers';
import { notificationsRead } from '../../core/content/confirmed';
import { markAllReadNotification, pendingAllNotification, readNotification } from '../../core/content/endpoints';
import { Fcm } from '../../core/push/Fcm';
import { dispatch } from '../../core/store/storeAccess';

const UNREAD = 0;

/** They have been seen, though not read: the badges go. */
export async function markAllSeen(): Promise<void> {
  Fcm.removeAllDelivered();
  dispatch(actionUpdateCountData({ pending_notifications: 0 }));
  await pendingAllNotification().catch(() => undefined);
  loadCounts.outdate();
  dispatch(actionGetCountData());
}

export const markAllRead = () => notificationsRead(() => true, markAllReadNotification);

export function openNotification({ id, state, detail }: NotificationRecord): void {
  if (state === UNREAD && id !== undefined) {
    void notificationsRead(
      (each) => each.id === id,
      () => readNotification(id),
    );
  }
  Fcm.actionNotification({ data: detail ?? undefined, readed: true });
}

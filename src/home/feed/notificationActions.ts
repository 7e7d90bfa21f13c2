import type { NotificationRecord } from '../../core/account/records';
import {
  actionGetCountData,
  actionGetNotifications,
  actionUpdateCountData,
  actionUpdateNotifications,
} from '../../core/account/userProfileSlice';
import { loadCounts, loadNotifications } from '../../core/account/workers';
import { markAllReadNotification, pendingAllNotification, readNotification } from '../../core/content/endpoints';
import { Fcm } from '../../core/push/Fcm';
import { dispatch, getState } from '../../core/store/storeAccess';

const [UNREAD, READ] = [0, 1];

/** They have been seen, though not read: the badges go. */
export async function markAllSeen(): Promise<void> {
  Fcm.removeAllDelivered();
  dispatch(actionUpdateCountData({ pending_notifications: 0 }));
  await pendingAllNotification().catch(() => undefined);
  loadCounts.outdate();
  dispatch(actionGetCountData());
}

/** The list shows it at once. When the service refuses, its own list comes back. */
async function markRead(
  isMeant: (notification: NotificationRecord) => boolean,
  tell: () => Promise<unknown> | undefined,
): Promise<void> {
  const { data } = getState().userprofile.notifications;
  dispatch(actionUpdateNotifications({ data: data.map((each) => (isMeant(each) ? { ...each, state: READ } : each)) }));
  try {
    await tell();
    loadNotifications.outdate();
  } catch {
    dispatch(actionGetNotifications());
  }
}

export const markAllRead = () => markRead(() => true, markAllReadNotification);

export function openNotification(notification: NotificationRecord): void {
  const { id, state, detail } = notification;
  if (state === UNREAD) {
    markRead(
      (each) => each === notification,
      () => (id ? readNotification(id) : undefined),
    );
  }
  Fcm.actionNotification({ data: detail ?? undefined, readed: true });
}

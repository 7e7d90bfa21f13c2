import { initAnalytics, logEvent } from './analytics';
import { actionDeeplink } from './deepLinkActions';
import { actionNotification, handleWhenReceiveNotification } from './notificationActions';
import { registerToken, setDelayAction, unRegisterToken } from './pushMessages';
import { removeAllDelivered } from './transport';

/** The push service as screens know it. */
export const Fcm = {
  registerToken,
  unRegisterToken,
  removeAllDelivered,
  setDelayAction,
  logEvent,
  initAnalytics,
  actionNotification,
  handleWhenReceiveNotification,
  actionDeeplink,
} as const;

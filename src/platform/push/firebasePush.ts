import {
  deleteToken,
  getInitialNotification,
  getMessaging,
  getToken,
  onMessage,
  onNotificationOpenedApp,
  onTokenRefresh,
} from '@react-native-firebase/messaging';
import * as Notifications from 'expo-notifications';
import { Platform } from 'react-native';
import type { PushMessage, PushTransport } from './types';

const CHANNEL = 'Tessaron';
const ACCENT = '#498EFC';
const VIBRATION = [0, 500];

/**
 * Of the notifications that we show ourselves, for what arrives while the client is open. Firebase tells of all others,
 * whose data are texts.
 */
function messageOf({ content }: Notifications.NotificationRequest): PushMessage | undefined {
  const message = content.data?.message;
  return typeof message === 'object' && message !== null ? message : undefined;
}

function tapped({ actionIdentifier, notification }: Notifications.NotificationResponse): PushMessage | undefined {
  return actionIdentifier === Notifications.DEFAULT_ACTION_IDENTIFIER ? messageOf(notification.request) : undefined;
}

// iPhones also ask about the arriving message itself, which our own notification shows already
Notifications.setNotificationHandler({
  handleNotification: async ({ request }) => {
    const isOwn = messageOf(request) !== undefined;
    return { shouldShowBanner: isOwn, shouldShowList: isOwn, shouldPlaySound: isOwn, shouldSetBadge: false };
  },
});

export const firebasePush: PushTransport = {
  requestPermission: async () => {
    if (Platform.OS === 'android') {
      // Android asks only for an app that has a channel. The answer decides what is shown, not what arrives.
      await Notifications.setNotificationChannelAsync(CHANNEL, {
        name: CHANNEL,
        description: CHANNEL,
        importance: Notifications.AndroidImportance.HIGH,
        sound: 'default',
        enableVibrate: true,
        vibrationPattern: VIBRATION,
        lockscreenVisibility: Notifications.AndroidNotificationVisibility.PRIVATE,
      });
      Notifications.requestPermissionsAsync().catch(() => undefined);
      return true;
    }
    const { granted } = await Notifications.requestPermissionsAsync({
      ios: { allowAlert: true, allowBadge: true, allowSound: true },
    });
    return granted;
  },
  getToken: () => getToken(getMessaging()),
  deleteToken: () => deleteToken(getMessaging()),
  listen: ({ onToken, onMessage: onArrival, onTap }) => {
    const messaging = getMessaging();
    const responses = Notifications.addNotificationResponseReceivedListener((response) => {
      const message = tapped(response);
      if (message) onTap(message);
    });
    const stops = [
      onTokenRefresh(messaging, onToken),
      onMessage(messaging, onArrival),
      onNotificationOpenedApp(messaging, onTap),
      () => responses.remove(),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  },
  launchMessage: async () => {
    const response = Notifications.getLastNotificationResponse();
    Notifications.clearLastNotificationResponse();
    return (await getInitialNotification(getMessaging())) ?? (response && tapped(response)) ?? null;
  },
  show: async (message) => {
    const { messageId: identifier, notification, data } = message;
    await Notifications.scheduleNotificationAsync({
      identifier,
      content: {
        title: notification?.title,
        body: notification?.body,
        data: { message: { messageId: identifier, data } },
        sound: 'default',
        color: ACCENT,
        vibrate: VIBRATION,
        priority: Notifications.AndroidNotificationPriority.HIGH,
      },
      trigger: Platform.OS === 'android' ? { channelId: CHANNEL } : null,
    });
  },
  removeShown: async () => {
    await Notifications.dismissAllNotificationsAsync();
    await Notifications.setBadgeCountAsync(0);
  },
};

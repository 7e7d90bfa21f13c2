/*
 * Follows one message from being shown to being tapped, with both notification libraries replaced
 * by mocks. The request that show() builds is kept and fed back through the listener that listen()
 * registers, so the test needn't know how the data is packed in between.
 */
import * as Notifications from 'expo-notifications';
import { firebasePush } from './firebasePush';

type Request = Notifications.NotificationRequestInput;

// Jest lifts these mocks above the imports, so firebasePush already loads with them.
jest.mock('expo-notifications', () => ({
  DEFAULT_ACTION_IDENTIFIER: 'default',
  AndroidNotificationPriority: { HIGH: 'high' },
  setNotificationHandler: jest.fn(),
  scheduleNotificationAsync: jest.fn(),
  addNotificationResponseReceivedListener: jest.fn(() => ({ remove: jest.fn() })),
}));

jest.mock('@react-native-firebase/messaging', () => ({
  getMessaging: jest.fn(),
  onMessage: jest.fn(() => jest.fn()),
  onNotificationOpenedApp: jest.fn(() => jest.fn()),
  onTokenRefresh: jest.fn(() => jest.fn()),
}));

const message = { messageId: 'm1', notification: { title: 'News', body: 'Read it' }, data: { action_type: '4' } };

it('shows a message once, and hands back its data when it is tapped', async () => {
  await firebasePush.show(message, 'Close');
  const request = jest.mocked(Notifications.scheduleNotificationAsync).mock.calls[0]?.[0] as Request;
  expect(request).toMatchObject({ identifier: 'm1', content: message.notification });
  // A null trigger means at once, not at some later time.
  expect(request.trigger).toBeNull();

  const onTap = jest.fn();
  firebasePush.listen({ onTap, onMessage: jest.fn(), onToken: jest.fn() });
  const tap = jest.mocked(Notifications.addNotificationResponseReceivedListener).mock.calls[0]?.[0];
  const respond = (answered: object, actionIdentifier = 'default') =>
    tap?.({ actionIdentifier, notification: { request: answered } } as Notifications.NotificationResponse);

  // The right request, but an action other than the default one: this is no tap.
  respond(request, 'dismissed');
  // Firebase tells of the notifications that it shows itself
  respond({ content: { data: { action_type: '4', message: 'text' } } });
  expect(onTap).not.toHaveBeenCalled();
  // What comes back is the message's id and its own data, without title or body.
  respond(request);
  expect(onTap).toHaveBeenCalledWith({ messageId: 'm1', data: { action_type: '4' } });
});

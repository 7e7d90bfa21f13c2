import { startClient } from '../../../testing/startClient';
import { until } from '../../../testing/until';
import { actionUpdateNotifications } from '../../core/account/userProfileSlice';
import { phone } from '../../platform/push/index.node';
import { signOutEverywhere } from './signOutEverywhere';

const EVERYWHERE = '/api/v1/security-track/logout-all-device/';

async function signIn(device_token = 'phone-1') {
  const client = await startClient();
  const account = client.signIn('plain');
  client.signIn('plain');
  client.store.dispatch(actionUpdateNotifications({ device_token }));
  if (device_token) account.pushTokens.add(device_token);
  const { requests, rules } = client.service.world;
  return {
    account,
    rules,
    isSignedIn: () => client.store.getState().auth.login.access_token !== '',
    sessions: () => client.service.world.sessions.length,
    sent: () => requests.map(({ method, path }) => `${method} ${path}`),
  };
}

it.each(['phone-1', ''])('ends every session, with the push token "%s"', async (pushToken) => {
  const { isSignedIn, sessions, sent } = await signIn(pushToken);
  phone.shown = [{ notification: { title: 'Your report is ready' } }];
  await signOutEverywhere();
  expect([isSignedIn(), sessions()]).toEqual([false, 0]);
  const deletion = pushToken ? ['DELETE /api/v1/devices/delete/'] : [];
  expect(sent()).toEqual([...deletion, `POST ${EVERYWHERE}`]);
  await until(() => phone.shown.length === 0);
});

it.each([
  [400, { message: 'Not now' }, { message: 'Not now' }],
  [302, { message: 'Later' }, { message: 'Later' }],
])('a refusal (%i) changes nothing: push messages go on, too', async (status, body, error) => {
  const { account, rules, isSignedIn, sessions, sent } = await signIn();
  rules.push({ path: EVERYWHERE, status, body });
  rules.push({ path: '/api/v1/devices/delete/', delay: 20 });
  await expect(signOutEverywhere()).rejects.toMatchObject(error);
  expect([isSignedIn(), sessions()]).toEqual([true, 2]);
  await until(() => sent().at(-1) === 'POST /api/v1/devices/');
  await until(() => account.pushTokens.has('phone-1'));
});

it.each<[string, object]>([
  ['that has ended meanwhile', { status: 401 }],
  ['that this has ended, though the answer got lost,', { losesAnswer: true }],
])('a session %s is no failure', async (_, rule) => {
  const { rules, isSignedIn } = await signIn();
  rules.push({ path: EVERYWHERE, ...rule });
  await signOutEverywhere();
  expect(isSignedIn()).toBe(false);
});

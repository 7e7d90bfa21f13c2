import { settle, watchClient } from '../../../testing/watchClient';
import { counted } from '../../platform/analytics/index.node';
import { profileKept } from '../account/userProfileSlice';
import { configKept } from '../content/globalSlice';
import { logEvent } from './analytics';

async function log(params?: Record<string, unknown>, { signedIn = true, permitted = true } = {}) {
  const client = await watchClient();
  counted.length = 0;
  if (signedIn) client.store.dispatch(profileKept(client.signIn('rich').profile));
  const features_access = [{ type: 8, can_you_access_feature: permitted }];
  client.store.dispatch(configKept({ features_access }));
  logEvent('V1_PRESS', params);
  await settle();
  const posted = client.service.world.requests.find(({ path }) => path === '/api/v1/event-log/');
  return { event: counted[0], posted: posted?.body };
}

it('counts an event with the user, and hands it to the service as it was logged', async () => {
  const { event, posted } = await log({ item: 1, user: 'of the caller' });
  const user = { id: expect.any(Number), address: null, dob: '02/09/1984', gender: 1 };
  expect(event).toEqual({ name: 'V1_PRESS', params: { item: 1, user } });
  expect(posted).toEqual({
    event_name: 'V1_PRESS',
    create_time: expect.stringMatching(/^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d\.\d{3}Z$/),
    params: { item: 1, user: 'of the caller' },
  });
});

it('tells the service nothing without the permission, and nothing of a user who has signed out', async () => {
  const { event, posted } = await log(undefined, { permitted: false });
  expect(event?.params).toMatchObject({ user: { gender: 1 } });
  expect(posted).toBeUndefined();
  expect(await log(undefined, { signedIn: false })).toEqual({
    event: { name: 'V1_PRESS', params: { user: {} } },
    posted: undefined,
  });
});

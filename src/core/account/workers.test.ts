import { startClient } from '../../../testing/startClient';
import { until } from '../../../testing/until';
import { actionUpdateAdvocateMode } from '../advocate/advocateSlice';
import { actionUpdateCartInfo } from '../cart/cartSlice';
import { actionUpdateConfigData } from '../content/globalSlice';
import { actionGetUserProfile, actionRefreshAccountTab, updateUserProfileRequest } from './userProfileSlice';

type Client = Awaited<ReturnType<typeof startClient>>;

const stateOf = ({ store }: Client) => store.getState().userprofile;

const refresh = ({ store }: Client) =>
  new Promise<void>((resolve) => store.dispatch(actionRefreshAccountTab({ callback: resolve })));

const save = ({ store }: Client, params: Record<string, unknown>) =>
  new Promise<unknown[]>((resolve) =>
    store.dispatch(updateUserProfileRequest({ params, callback: (...told) => resolve(told) })),
  );

const signedIn = async (name: string) => {
  const client = await startClient();
  const account = client.signIn(name);
  const features_access = account.sample.permissions.map((type) => ({ type, can_you_access_feature: true }));
  client.store.dispatch(actionUpdateConfigData({ features_access }));
  return client;
};

describe('the profile', () => {
  it.each([[[]], [[{}]], [undefined]])('keeps the former record when the service gives %j', async (results) => {
    const client = await signedIn('plain');
    await refresh(client);
    client.service.world.rules.push({ path: '/api/v1/user-profile/', status: 200, body: { results } });
    client.store.dispatch(actionGetUserProfile());
    await until(() => !stateOf(client).loading);
    expect(stateOf(client).userprofile.name).toBe('Nguyễn Minh Anh');
  });

  it('ends a mode whose role is gone, with its cart, or the customer would be without one', async () => {
    const client = await signedIn('plain');
    client.store.dispatch(actionUpdateCartInfo({ id: 4711, count: 1, items: [{ id: 1 }] }));
    client.store.dispatch(actionUpdateAdvocateMode({ affiliateMode: true, geneLeadMode: true }));
    await refresh(client);
    expect(client.store.getState().advocate.affiliate).toMatchObject({ affiliateMode: false, geneLeadMode: false });
    expect(client.store.getState().cart.cart).toMatchObject({ id: null, count: 0, items: [] });
  });

  it('is saved for whoever has one, and a load from before does not undo it', async () => {
    const client = await signedIn('plain');
    expect(await save(client, { name: 'Nobody' })).toEqual([false, undefined]);
    expect(client.service.world.requests).toEqual([]);

    await refresh(client);
    const before = client.service.world.requests.length;
    client.service.world.rules.push({ path: '/api/v1/user-profile/', method: 'GET', returnDelay: 15 });
    client.store.dispatch(actionGetUserProfile());
    await until(() => client.service.world.requests.length > before);
    expect(await save(client, { name: 'Minh Anh' })).toEqual([true]);
    await until(() => client.service.world.requests.length === before + 3);
    await new Promise((resolve) => setTimeout(resolve, 20));
    expect(stateOf(client).userprofile.name).toBe('Minh Anh');
  });

  it('that cannot be saved stays, and the caller gets the reason', async () => {
    const client = await signedIn('plain');
    await refresh(client);
    client.service.world.rules.push({ path: '/api/v1/user-profile/', status: 400, body: { message: 'Too long' } });
    expect(await save(client, { name: 'x' })).toEqual([false, expect.objectContaining({ message: 'Too long' })]);
    expect(stateOf(client).userprofile.name).toBe('Nguyễn Minh Anh');
  });
});

it('what was saved is told as saved, also when the answer got lost', async () => {
  const client = await signedIn('plain');
  await refresh(client);
  const { rules } = client.service.world;
  rules.push({ path: '/api/v1/user-profile/', method: 'PUT', losesAnswer: true, times: 1 });
  rules.push({ path: '/api/v1/user-profile/', method: 'PATCH', losesAnswer: true, times: 1 });
  expect(await save(client, { address: '5 Lê Lợi', contact_phone: '+84912345678' })).toEqual([true]);
  expect(stateOf(client).userprofile.address).toBe('5 Lê Lợi');
  rules.splice(0);
  rules.push({ path: '/api/v1/user-profile/', status: 503 });
  expect((await save(client, { address: 'elsewhere' }))[0]).toBe(false);
});

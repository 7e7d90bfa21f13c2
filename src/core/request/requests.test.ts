import { startClient } from '../../../testing/startClient';
import { registerPopupHost } from '../../foundation/popup';
import { reported } from '../../platform/crashReporter/index.node';
import { actionUpdateNotifications, profileKept } from '../account/userProfileSlice';
import { actionUpdateAdvocateMode } from '../advocate/advocateSlice';
import { changeLanguageAction } from '../session/appSlice';
import { actionClearData } from '../store/sharedActions';
import dao from './daoClient';
import { errorText, ownPlace } from './Request';
import { setTransport } from './send';
import service from './serviceClient';

const profile = { url: '/api/v1/user-profile/' };
type Client = Awaited<ReturnType<typeof startClient>>;

const advocateMode = (geneLeadMode: boolean) => (client: Client) => {
  const account = client.signIn('adv');
  client.store.dispatch(profileKept(account.profile));
  client.store.dispatch(actionUpdateAdvocateMode({ affiliateMode: true, geneLeadMode }));
};

beforeEach(() => {
  reported.length = 0;
});

describe('headers', () => {
  it.each<[string, (client: Client) => void, Record<string, RegExp>]>([
    [
      'a signed-in customer',
      (client) => client.signIn('plain'),
      { authorization: /^Bearer plain/, 'g-x': /^\{"device_tz": "Asia\/Ho_Chi_Minh"\}$/ },
    ],
    [
      'a sign-in without session token',
      (client) => client.signIn('token-only'),
      { authorization: /^Token token-only/ },
    ],
    ['an advocate', advocateMode(false), { 'g-x': /^\{"enable_affiliate_mode":1,"device_tz": "Asia\/Ho_Chi_Minh"\}$/ }],
    ['a supporter', advocateMode(true), { 'g-x': /^\{"enable_support_mode":1,"device_tz": "Asia\/Ho_Chi_Minh"\}$/ }],
    [
      'a phone with a push token',
      (client) => {
        client.signIn('plain');
        client.store.dispatch(actionUpdateNotifications({ device_token: 'push-1' }));
        client.store.dispatch(changeLanguageAction('vi'));
      },
      {
        'fcm-device-id': /^push-1$/,
        'accept-language': /^vi$/,
        'version-management': /^\d+\.\d+\.\d+\|android$/,
        'tessaron-request-source': /^TESSARON$/,
        'device-type': /^mobile$/,
      },
    ],
  ])('of %s', async (_, prepare, expected) => {
    const client = await startClient();
    prepare(client);
    await service.call(profile);
    const headers = client.lastRequest()?.headers ?? {};
    for (const [name, pattern] of Object.entries(expected))
      expect([name, headers[name]]).toEqual([name, expect.stringMatching(pattern)]);
  });

  it('of the DAO server carry the access token and no mode, push token or source', async () => {
    const client = await startClient();
    advocateMode(false)(client);
    client.store.dispatch(actionUpdateNotifications({ device_token: 'push-1' }));
    await dao.call(profile);
    const headers = client.lastRequest()?.headers ?? {};
    expect(headers.authorization).toBe(`UserPortalToken ${client.store.getState().auth.login.access_token}`);
    expect(headers['g-x']).toBe('{"device_tz": "Asia/Ho_Chi_Minh"}');
    expect(headers).not.toHaveProperty('fcm-device-id');
    expect(headers).not.toHaveProperty('tessaron-request-source');
  });
});

describe('calls that need something', () => {
  it.each(['require_token', 'require_fcm_token', 'require_advocate_mode'])(
    '%s: nothing is sent without it',
    async (condition) => {
      const client = await startClient();
      expect(await service.call({ ...profile, [condition]: true, access_token: 'given' })).toBeUndefined();
      expect(client.service.world.requests).toEqual([]);
    },
  );
});

describe('failures', () => {
  it.each<[string, () => Promise<Response>]>([
    ['no reply', () => Promise.reject(new TypeError('Failed to fetch'))],
    ['the sign-in page of a network in its place', async () => new Response('<html>')],
  ])('%s: says so in words', async (_, answer) => {
    const client = await startClient();
    client.signIn('plain');
    setTransport(answer);
    await expect(service.call(profile)).rejects.toEqual({ type: -1, message: 'Please check your internet connection' });
    expect(reported).toEqual([]);
  });

  it('never sent: says so in words and reports the reason', async () => {
    await startClient();
    const circle: { self?: object } = {};
    circle.self = circle;
    await expect(service.call({ ...profile, method: 'POST', data: circle })).rejects.toEqual({
      message: 'An error occurred',
    });
    expect(reported).toEqual([{ error: expect.objectContaining({ message: expect.stringMatching(/circular/i) }) }]);
  });

  it('a fault in the client is never shown in its own words', () => {
    expect(errorText(new TypeError('Cannot read properties of null'), 'invalid_referral_code')).toBe(
      'An error occurred',
    );
  });

  it.each<[string, unknown, object, string]>([
    [
      'a message',
      { message: 'Taken', errors_detail: { code: 'x' } },
      { message: 'Taken', errors_detail: { code: 'x' } },
      'Taken',
    ],
    [
      'a message in a record',
      { message: { detail: 'Wrong code' } },
      { message: { detail: 'Wrong code' } },
      'Wrong code',
    ],
    ['no JSON', 'oops', {}, 'An error occurred'],
  ])('an HTTP error with %s', async (_, body, members, text) => {
    const client = await startClient();
    client.signIn('plain');
    client.service.world.rules.push({ path: profile.url, status: 400, body });
    const error = await service.call(profile).catch((caught: unknown) => caught);
    expect(error).toEqual({ message: undefined, errors_detail: undefined, ...members, statusCode: 400 });
    expect(errorText(error)).toBe(text);
    expect(JSON.stringify(reported)).not.toContain(client.store.getState().auth.login.session_token);
  });

  it('401 signs out and closes the popup; on the DAO server it only rejects', async () => {
    const client = await startClient();
    const dismiss = jest.fn();
    registerPopupHost({ show: jest.fn(), dismiss });
    client.signIn('plain');
    client.service.world.sessions = [];
    await expect(dao.call(profile)).rejects.toMatchObject({ statusCode: 401 });
    expect(client.store.getState().auth.login.access_token).not.toBe('');
    expect(await service.call(profile)).toBeUndefined();
    expect(client.store.getState().auth.login).toEqual({ access_token: '', session_token: '' });
    expect(dismiss).toHaveBeenCalled();
  });

  it.each([200, 401, 500])('a late %s for a former user changes nothing', async (status) => {
    const client = await startClient();
    client.signIn('rich');
    client.service.world.rules.push({ path: profile.url, delay: 20, status, times: 1 });
    const late = service.call(profile);
    client.store.dispatch(actionClearData());
    client.signIn('plain');
    const before = client.store.getState();
    expect(await late).toBeUndefined();
    expect(client.store.getState()).toBe(before);
    expect(reported).toEqual([]);
  });
});

it.each([
  'https://x/\\other.example/p',
  'https://x//other.example/p',
  '//other.example/p',
  '/\\other.example/p',
  '/\t/other.example/p',
  '\\\\other.example/p',
])('the address %j leads to no other host', async (url) => {
  const client = await startClient();
  client.signIn('plain');
  const addresses: string[] = [];
  setTransport(async (address) => {
    addresses.push(address);
    return Response.json({});
  });
  await service.call({ url }).catch(() => undefined);
  for (const address of addresses) expect(new URL(address, 'https://own.example').host).toBe('own.example');
});

it('leaves out what is null, in lists too unless a place means something, and lets no cache keep a reply', async () => {
  const client = await startClient();
  client.signIn('plain');
  const placed = '"shares":[null,55],"KEY_TO_CONSIDER":[null,{}]';
  const transport = jest.fn(
    async () => new Response(`{"a":null,"list":[null,{"b":null,"c":0},[null],null],${placed}}`),
  );
  setTransport(transport);
  expect((await service.call(profile))?.data).toEqual({
    list: [{ c: 0 }, []],
    shares: [undefined, 55],
    KEY_TO_CONSIDER: [undefined, {}],
  });
  expect(transport).toHaveBeenCalledWith(expect.anything(), expect.objectContaining({ cache: 'no-store' }));
});

it('sends the token to no other host, whatever address a reply names', async () => {
  const client = await startClient();
  client.signIn('plain');
  await service.call({ url: 'https://elsewhere.example/api/v1/user-profile/?page=2&q=a%26b' });
  expect(client.lastRequest()).toMatchObject({
    path: '/api/v1/user-profile/',
    query: { page: '2', q: 'a&b' },
    status: 200,
  });
});

it.each([
  ['https://own.example/dao', 'https://own.example/dao/api/?page=2', 'https://own.example', '/dao/api/?page=2'],
  ['/dao', 'https://own.example/dao/api/?page=2', '', '/dao/api/?page=2'],
  ['https://own.example', 'http://other.example/api/?page=2', 'https://own.example', '/api/?page=2'],
  ['https://own.example/dao', '/api/', 'https://own.example/dao', '/api/'],
])('below %s the address %s stands behind "%s"', (server, address, baseUrl, url) => {
  expect(ownPlace(server, address)).toEqual({ baseUrl, url });
});

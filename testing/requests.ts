import { actionUpdateNotifications, profileKept } from '../src/core/account/userProfileSlice';
import { actionUpdateAdvocateMode } from '../src/core/advocate/advocateSlice';
import { setTransport } from '../src/core/request/send';
import { buildKeys } from '../src/foundation/config';
import { startClient } from './startClient';

/** Arguments, then the request that they make: method, path with its query decoded, and body. */
type Row = [args: unknown[], request: string, body?: unknown];
/** A request that a page's own test or flow sends needs no row. */
type Requests<Module> = { [Name in keyof Module]?: Row };

export const record = { some: 'member' };
export const next = 'https://elsewhere.example/api/v1/list/?page=2';

interface Sent {
  address: string;
  method?: string;
  headers: Record<string, string>;
  body?: unknown;
}

/** A new phone whose requests are written down, and each answered with `{}`. */
export async function startListening() {
  const client = await startClient();
  const sent: Sent[] = [];
  setTransport((address, { method, headers, body }) => {
    sent.push({ address, method, headers: headers as Record<string, string>, body: body && JSON.parse(String(body)) });
    return Promise.resolve(Response.json({}));
  });
  return { client, sent };
}

/** Checks what the functions of an `endpoints.ts` send, row by row. */
export function checkRequests<Module extends object>(module: Module, table: Requests<Module>, scheme = /^Bearer /) {
  let sent: Sent[];

  /** Everything that a request may need: a sign-in, a push token and advocate mode. */
  beforeAll(async () => {
    Object.assign(buildKeys, { WEB_API: '/web', WEB_BASE: '/site/' });
    const { client, ...heard } = await startListening();
    sent = heard.sent;
    client.store.dispatch(profileKept(client.signIn('adv').profile));
    client.store.dispatch(actionUpdateAdvocateMode({ affiliateMode: true }));
    client.store.dispatch(actionUpdateNotifications({ device_token: 'push' }));
  });

  it.each(Object.entries(table as Record<string, Row>))('%s', async (name, [args, request, body]) => {
    sent.length = 0;
    const call = Reflect.get(module, name) as (...args: unknown[]) => Promise<unknown>;
    expect(await call(...args)).toMatchObject({ status: 200 });
    expect(sent.map((one) => `${one.method} ${decodeURIComponent(one.address)}`)).toEqual([request]);
    expect(sent[0]?.body).toEqual(body);
    const isPublic = /^\S+ \/(web|site)\//.test(request);
    expect(sent[0]?.headers.Authorization ?? '').toMatch(isPublic ? /^$/ : scheme);
  });
}

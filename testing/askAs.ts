import { createService } from '../service/createService';

/** Asks the stand-in for the service as one of the sample accounts would. */
export function askAs(name: string, service = createService()) {
  const account = service.world.find(name);
  if (!account) throw new Error(`No sample account ${name}`);
  const headers = { Authorization: `Token ${service.world.signIn(account).accessToken}` };
  /** With data it is a POST; a page is answered as its text. */
  // biome-ignore lint/suspicious/noExplicitAny: a test reads what it expects
  const ask = async <Body = any>(path: string, data?: object, method = data ? 'POST' : 'GET'): Promise<Body> => {
    const body = data && JSON.stringify(data);
    const reply = await service.handle(new Request(`http://service.test${path}`, { method, headers, body }));
    const text = await reply.text();
    return JSON.parse(/^[[{]/.test(text) ? text : JSON.stringify(text));
  };
  return { account, ask, service };
}

import { startClient } from '../../../testing/startClient';
import { buildKeys } from '../../foundation/config';
import { changeLanguageAction } from '../session/appSlice';
import { path } from './path';
import { setTransport } from './send';
import { getApiForApp, getApiForArticle, getApiForArticleNext, getApiForWeb, getApiWeb } from './webContent';

const transport = jest.fn<Promise<Response>, [string, RequestInit]>();

beforeEach(async () => {
  Object.assign(buildKeys, { WEB_API: 'https://content.example/web', WEB_BASE: 'https://site.example' });
  const client = await startClient();
  client.signIn('plain');
  client.store.dispatch(changeLanguageAction(''));
  transport.mockReset().mockImplementation(async () => Response.json({ data: [] }));
  setTransport(transport);
});

const json = { 'Content-Type': 'application/json' };
const browser = { ...json, 'User-Agent': 'test-browser' };
const readIn = (language: string) => ({ ...browser, Accept: 'application/json', 'Accept-Language': language });

it.each([
  ['an article', () => getApiForArticle('v1/a', 'en'), 'https://content.example/web/v1/a', readIn('en')],
  [
    'an article without a language',
    () => getApiForArticle('v1/a', ''),
    'https://content.example/web/v1/a',
    readIn('vi'),
  ],
  [
    'the next articles, from our own server',
    () => getApiForArticleNext('https://elsewhere.example/web/v1/a?page=2'),
    'https://content.example/web/v1/a?page=2',
    readIn('vi'),
  ],
  ['help', () => getApiForWeb('/v1/a/', { b: 0 }), 'https://content.example/web/v1/a/?b=0', readIn('vi')],
  ['a film', () => getApiWeb('/v1/a'), 'https://content.example/web/v1/a', browser],
  ['a page of the site', () => getApiForApp('/a'), 'https://site.example/a', json],
])('asks for %s without the sign-in', async (_, call, address, headers) => {
  expect(await call()).toMatchObject({ status: 200, data: { data: [] } });
  expect(transport).toHaveBeenCalledWith(address, expect.objectContaining({ method: 'GET', headers }));
});

it.each<[string, () => Promise<Response>, number | undefined]>([
  ['content that is still being made', async () => Response.json({}, { status: 202 }), 202],
  ['an error', async () => Response.json({}, { status: 500 }), undefined],
  ['a refusal, which signs nobody out', async () => Response.json({}, { status: 401 }), undefined],
  ['no network', () => Promise.reject(new TypeError('Failed to fetch')), undefined],
])('never rejects: %s', async (_, reply, status) => {
  transport.mockImplementation(reply);
  expect((await getApiWeb('/v1/a'))?.status).toBe(status);
});

it('gives nothing for a path with a part missing', async () => {
  expect(await getApiForWeb(path`/v1/${undefined}`)).toBeUndefined();
  expect(transport).not.toHaveBeenCalled();
});

import { buildKeys } from '../../foundation/config';
import { device } from '../../platform/device';
import { getState } from '../store/storeAccess';
import { ownPlace } from './Request';
import { send } from './send';
import type { Answer, QueryRecord, Reply, RequestOptions } from './types';

/*
 * Public content: articles, help, guides and pages of the web site. These requests carry no sign-in, sign nobody out
 * and never reject: whoever asks shows what there is, or says that nothing came.
 */

type Path = RequestOptions['url'];

const TIMEOUT = 10_000;
const json = { 'Content-Type': 'application/json' };

async function read<T>(
  baseUrl: string,
  path: Path,
  headersOf: () => Promise<Record<string, string>>,
  params?: QueryRecord,
): Answer<T> {
  try {
    const url = typeof path === 'function' ? path() : path;
    const reply = await send({ baseUrl, url, params, headers: await headersOf(), timeout: TIMEOUT });
    return reply.status >= 200 && reply.status < 300 ? (reply as Reply<T>) : undefined;
  } catch {
    return undefined;
  }
}

const readIn = (language: string) => async () => ({
  ...json,
  Accept: 'application/json',
  'Accept-Language': language || 'vi',
  'User-Agent': await device.userAgent(),
});

export const getApiForArticle = <T>(path: Path, language: string): Answer<T> =>
  read(buildKeys.WEB_API, path, readIn(language));

/** The next page, by the address that the last one named: its path and query on our own server. */
export const getApiForArticleNext = <T>(address: string): Answer<T> => {
  const { baseUrl, url } = ownPlace(buildKeys.WEB_API, address);
  return read(baseUrl, url, readIn(getState().app.language));
};

export const getApiForWeb = <T>(path: Path, params?: QueryRecord): Answer<T> =>
  read(buildKeys.WEB_API, path, readIn(getState().app.language), params);

export const getApiWeb = <T>(path: Path): Answer<T> =>
  read(buildKeys.WEB_API, path, async () => ({ ...json, 'User-Agent': await device.userAgent() }));

/** A page of the web site itself. */
export const getApiForApp = <T>(path: Path): Answer<T> => read(buildKeys.WEB_BASE, path, async () => json);

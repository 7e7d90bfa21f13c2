import type { QueryRecord, Reply } from './types';

/** What leaves the client. Tests put the stand-in service's handler in its place. */
type Transport = (address: string, init: RequestInit) => Promise<Response>;

let transport: Transport = (address, init) => fetch(address, init);

export function setTransport(replacement: Transport): void {
  transport = replacement;
}

/** The request went out and no reply came: no network, or the time ran out, and then it may still arrive. */
export class NoReply extends Error {
  isGivenUp?: boolean;
}

interface Outgoing {
  baseUrl: string;
  url: string;
  method?: string;
  headers: Record<string, string>;
  params?: QueryRecord;
  data?: unknown;
  timeout: number;
  /** Closes a query text. */
  queryEnd?: string;
}

/** Names and values encoded, members without a value left out, lists repeating their name. */
export function queryText(params: QueryRecord = {}): string {
  return Object.entries(params)
    .flatMap(([name, value]) => (Array.isArray(value) ? value : [value]).map((single) => [name, single] as const))
    .filter(([, value]) => value !== null && value !== undefined)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`)
    .join('&');
}

/** Stands for the page that the client runs in, whose own address requests leave out. */
const OWN_PAGE = 'https://page.invalid';

/** Browsers read "/\other.example" as another server, which would get the sign-in along with the request. */
function checkOrigin(address: string, baseUrl: string): void {
  const { origin } = new URL(address, OWN_PAGE);
  if (origin !== new URL(baseUrl, OWN_PAGE).origin) throw new Error(`A request would leave for ${origin}`);
}

/** Base address and path with exactly one slash between them; the query is added to one that the path has. */
function addressOf({
  baseUrl,
  url,
  params,
  queryEnd = '',
}: Pick<Outgoing, 'baseUrl' | 'url' | 'params' | 'queryEnd'>): string {
  const path = `${baseUrl.replace(/\/+$/, '')}/${url.replace(/^\/+/, '')}`;
  checkOrigin(path, baseUrl);
  const query = queryText(params);
  if (!query) return path;
  return `${path}${path.includes('?') ? '&' : '?'}${query}${queryEnd}`;
}

/**
 * Of figures the place tells what they are about, as it does of these six: the first is a strength, the second isn't.
 * Ids mean the same wherever they stand.
 */
const isPlaced = (list: unknown[], name = '') =>
  name === 'KEY_TO_CONSIDER' || (!name.endsWith('ids') && list.some((entry) => typeof entry === 'number'));

/**
 * Servers write null for what they don't have. Left out, it is missing like all else, and defaults take its place; a
 * list has only entries that are there, unless the others would move into their places.
 */
function withoutNulls(value: unknown, name?: string): unknown {
  if (typeof value !== 'object' || value === null) return value;
  if (Array.isArray(value)) {
    const entries = isPlaced(value, name) ? value : value.filter((entry) => entry !== null);
    return entries.map((entry) => (entry === null ? undefined : withoutNulls(entry)));
  }
  const record: Record<string, unknown> = {};
  for (const [key, member] of Object.entries(value)) if (member !== null) record[key] = withoutNulls(member, key);
  return record;
}

function decode(text: string): unknown {
  if (!text) return undefined;
  try {
    return withoutNulls(JSON.parse(text));
  } catch {
    return text;
  }
}

/** Resolves with the reply of any status; rejects with NoReply, or with another error when nothing was sent. */
export async function send(request: Outgoing): Promise<Reply> {
  const { method = 'GET', headers, data, timeout } = request;
  const address = addressOf(request);
  const body = data === undefined || data instanceof FormData ? data : JSON.stringify(data);
  const abort = new AbortController();
  const timer = setTimeout(() => abort.abort(), timeout);
  try {
    const response = await transport(address, { method, headers, body, signal: abort.signal, cache: 'no-store' });
    const text = await response.text();
    // The sign-in page of a network, or a notice of maintenance, answers in the service's place and calls it success
    if (response.ok && /^\s*</.test(text)) throw new Error('A page in place of a reply');
    return { status: response.status, headers: Object.fromEntries(response.headers), data: decode(text) };
  } catch (error) {
    const noReply = new NoReply('No reply', { cause: error });
    if (abort.signal.aborted) noReply.isGivenUp = true;
    throw noReply;
  } finally {
    clearTimeout(timer);
  }
}

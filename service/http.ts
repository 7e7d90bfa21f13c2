import { type Context, Hono } from 'hono';
import type { PageOrList } from '../src/core/request/paging';
import type { Page } from '../src/core/request/types';
import { PICTURES } from './pictures';
import { inLanguage, isWording, type Language, languageOf, type Worded, type Wording } from './words';
import type { Account, Session, World } from './world';

export interface Env {
  Variables: { world: World; session: Session };
}

export type Call = Context<Env>;

/** The routes of one domain; `service/createService.ts` lists them all. */
export const routes = () => new Hono<Env>({ strict: true });

export const accountOf = (c: Call): Account => c.get('session').account;
export const worldOf = (c: Call): World => c.get('world');

/** The client tells with each request whether it shows the user as a customer or as an advocate. */
export const isAdvocateMode = (c: Call): boolean => Boolean(c.req.header('g-x')?.includes('enable_affiliate_mode'));

/** Pages and messages that no request of the client asks for speak the language of its last one. */
export function clientLanguage(c: Call): Language {
  const asked = worldOf(c).requests.findLast(({ path }) => path.startsWith('/api/'));
  return languageOf(asked?.headers['accept-language'] ?? c.req.header('Accept-Language'));
}

/** Replies speak the language that the request asks for. */
export const say = (c: Call, wording: Wording): string =>
  inLanguage(languageOf(c.req.header('Accept-Language')), wording);

/** A record in the language of the request, with full addresses for its pictures. */
export function tell<T>(c: Call, record: Worded<T>): T {
  const { origin } = new URL(c.req.url);
  const read = (value: unknown): unknown => {
    if (typeof value === 'string') return value.replaceAll(PICTURES, origin + PICTURES);
    if (typeof value !== 'object' || value === null) return value;
    if (Array.isArray(value)) return value.map(read);
    if (isWording(value)) return read(say(c, value));
    return Object.fromEntries(Object.entries(value).map(([name, member]) => [name, read(member)]));
  };
  return read(record) as T;
}

/** An error reply, thrown by the routes. */
export class Refusal extends Error {
  constructor(
    readonly status: 400 | 401 | 403 | 404 | 409 | 500,
    readonly wording: Wording,
    readonly details?: unknown,
  ) {
    super(wording.en);
  }
}

export const notFound = () => new Refusal(404, { en: 'Not found', vi: 'Không tìm thấy', zh: '未找到' });

/** Ids are numbers in most records, and texts in paths. */
export const isSame = (one: unknown, other: unknown): boolean => String(one) === String(other);

/** The record with this id, which a path or a form names. */
export function withId<T extends { id?: unknown }>(records: readonly T[], id: unknown): T {
  const found = records.find((record) => isSame(record.id, id));
  if (!found) throw notFound();
  return found;
}

export async function bodyOf<T extends object>(c: Call): Promise<Partial<T>> {
  const isForm = c.req.header('Content-Type')?.startsWith('multipart/');
  const body: unknown = await (isForm ? c.req.parseBody() : c.req.json()).catch(() => ({}));
  return typeof body === 'object' && body !== null ? (body as Partial<T>) : {};
}

const PAGE_SIZE = 10;

/** A page of a list. `next` names another host, as behind a proxy: whoever follows it blindly fails. */
export function page<T>(c: Call, items: T[], size = Number(c.req.query('page_size')) || PAGE_SIZE): Page<T> {
  const number = Number(c.req.query('page')) || 1;
  const end = number * size;
  const address = new URL(c.req.url);
  address.host = 'api.tessaron.example';
  address.searchParams.set('page', String(number + 1));
  return {
    results: items.slice(end - size, end),
    meta: { pagination: { count: items.length } },
    links: { next: end < items.length ? address.href : null },
  };
}

/** Some lists are bare without a query, and in pages with one. */
export const pageOrList = <T>(c: Call, items: T[]): PageOrList<T> =>
  Object.keys(c.req.query()).length ? page(c, items) : items;

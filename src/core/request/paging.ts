import type { Request } from './Request';
import { bodyOf } from './reply';
import service from './serviceClient';
import type { Answer, Page, QueryRecord } from './types';

/** Some lists come as a page only when they are asked with a query, and bare otherwise. */
export type PageOrList<T> = Page<T> | T[];

/** The articles of the web site come in another shape. */
interface ContentPage<T> {
  data?: T[];
  meta?: { pagination?: { count?: number; links?: { next?: string | null } } };
}

/** Any list that a server answers with, also one that names its next page at the top. */
export type ListReply<T> = (Page<T> & ContentPage<T> & { next?: string | null }) | T[] | null | undefined;

/** Asks for a further page by its address. */
export type LoadNext<T> = (address: string) => Answer<ListReply<T>>;

export const rowsOf = <T>(list: ListReply<T>): T[] => {
  const rows = Array.isArray(list) ? list : (list?.results ?? list?.data);
  return Array.isArray(rows) ? rows : [];
};

/** The answer, if it has its rows, be it none: without them it tells nothing, and is no empty list. */
export const listIn = <T>(list: ListReply<T>): NonNullable<ListReply<T>> | undefined =>
  Array.isArray(list) || list?.results || list?.data ? list : undefined;

/** The rows of an answer; nothing where it has none that could be told from an empty list. */
export const rowsIn = <T>(list: ListReply<T>): T[] | undefined => listIn(list) && rowsOf(list);

/** The address of the next page; nothing on the last one, or where markup stands in its place. */
export function nextOf<T>(list: ListReply<T>): string | undefined {
  const next = !Array.isArray(list) && (list?.links?.next || list?.next || list?.meta?.pagination?.links?.next);
  return typeof next === 'string' && !/^\s*</.test(next) ? next : undefined;
}

/** How many rows there are on all pages together. */
export const countOf = <T>(list: ListReply<T>): number =>
  (!Array.isArray(list) && list?.meta?.pagination?.count) || rowsOf(list).length;

/** Fetches the page whose address the last one named, always from the client's own server. */
export const nextPageFrom =
  (client: Request) =>
  <T>(address: string, params?: QueryRecord): Answer<Page<T>> =>
    client.call({ url: address, params });

/** The next page of any list of the REST API. */
export const getNextRequest = nextPageFrom(service);

const MOST_PAGES = 200;

/** All rows of a list, page after page, where they are counted or searched and not shown. */
export async function allRows<T>(first: ListReply<T>): Promise<T[] | undefined> {
  if (!listIn(first)) return undefined;
  const rows = rowsOf(first);
  let next = nextOf(first);
  for (let page = 1; next && page < MOST_PAGES; page += 1) {
    const reply: ListReply<T> = bodyOf(await getNextRequest<T>(next));
    // A part of them would tell something wrong
    if (!listIn(reply)) return undefined;
    rows.push(...rowsOf(reply));
    next = nextOf(reply);
  }
  return rows;
}

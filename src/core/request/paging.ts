import type { Request } from './Request';
import service from './serviceClient';
import type { Answer, Page, QueryRecord } from './types';

/** Some lists come as a page only when they are asked with a query, and bare otherwise. */
export type PageOrList<T> = Page<T> | T[];

/** A few pages name the next one at their top. */
type List<T> = (Page<T> & { next?: string | null }) | T[] | null | undefined;

export const rowsOf = <T>(list: List<T>): T[] => (Array.isArray(list) ? list : (list?.results ?? []));

/** The address of the next page; nothing on the last one. */
export const nextOf = <T>(list: List<T>): string | undefined =>
  (!Array.isArray(list) && (list?.links?.next || list?.next)) || undefined;

/** How many rows there are on all pages together. */
export const countOf = <T>(list: List<T>): number =>
  (!Array.isArray(list) && list?.meta?.pagination?.count) || rowsOf(list).length;

/** Fetches the page whose address the last one named, always from the client's own server. */
export const nextPageFrom =
  (client: Request) =>
  <T>(address: string, params?: QueryRecord): Answer<Page<T>> =>
    client.call({ url: address, params });

/** The next page of any list of the REST API. */
export const getNextRequest = nextPageFrom(service);

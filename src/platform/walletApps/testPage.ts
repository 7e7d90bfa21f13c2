import type { MomoRequest } from './types';

/** The test page learns from its query what is to be paid, and by which application. */
const withQuery = (page: string, query: Record<string, string>): string =>
  `${page}${page.includes('?') ? '&' : '?'}${new URLSearchParams(query)}`;

export const momoPage = (page: string, { orderId = '', amount = 0 }: MomoRequest): string =>
  withQuery(page, { app: 'momo', order: orderId, amount: String(amount) });

export const zaloPage = (page: string, token: string): string => withQuery(page, { app: 'zalo', token });

import type { Reply, RequestError } from './types';

/** The one success test of every caller: any answer from 200 to 299; no reply is no success. */
export function responseSuccess(reply: Pick<Reply, 'status'> | null | undefined): 0 | 1 {
  return reply && reply.status >= 200 && reply.status < 300 ? 1 : 0;
}

/** The body of a reply that succeeded, else nothing. */
export function bodyOf<T>(reply: Reply<T> | null | undefined): T | undefined {
  return reply && responseSuccess(reply) ? (reply.data ?? undefined) : undefined;
}

/**
 * The service has judged what was asked, and said no; otherwise it has its own trouble, or the line has. Of a write
 * `writeResult` tells more.
 */
export function isJudged(error: unknown): boolean {
  const { statusCode = 0 } = (error ?? {}) as RequestError;
  return statusCode >= 400 && statusCode < 500;
}

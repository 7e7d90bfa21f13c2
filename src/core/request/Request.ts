import { t } from '../../foundation/texts/i18n';
import type { TextKey } from '../../foundation/texts/keys';
import { NoReply, send } from './send';
import type { Answer, Reply, RequestError, RequestOptions } from './types';

/** One of the service's servers, as far as its requests differ from those of the others. */
interface Server {
  baseUrl: () => string;
  queryEnd?: () => string;
  /** The headers of a call, or nothing when the call must not go out. */
  headersFor: (options: RequestOptions) => Record<string, string> | undefined;
  /** Taken when a call starts, asked when it ends: false when its answer belongs to a former user. */
  watchUser: () => () => boolean;
  /** Milliseconds until a request without an answer is given up. */
  timeout?: number;
  onNotSent?: (error: unknown) => void;
  /** An HTTP error; returns true when the call shall resolve with nothing in place of rejecting. */
  onHttpError?: (reply: Reply, headers: Record<string, string>) => boolean;
}

const TIMEOUT = 30_000;

function member(body: unknown, name: string): unknown {
  return typeof body === 'object' && body !== null ? (body as Record<string, unknown>)[name] : undefined;
}

function httpError({ status, data }: Reply): RequestError {
  return {
    message: member(data, 'message') as RequestError['message'],
    statusCode: status,
    errors_detail: member(data, 'errors_detail'),
  };
}

/**
 * Lists name their next page by a full address. Only path and query count, so no token ever reaches another host. They
 * stand behind the server's origin: its own path is in them.
 */
export function ownPlace(baseUrl: string, url: string): { baseUrl: string; url: string } {
  if (!/^https?:/i.test(url)) return { baseUrl, url };
  const { pathname, search } = new URL(url);
  return { baseUrl: /^https?:\/\/[^/?#]*/i.exec(baseUrl)?.[0] ?? '', url: pathname + search };
}

export class Request {
  constructor(private readonly server: Server) {}

  /**
   * Sends a request with the headers of this moment. Conditions and headers are settled before the first wait:
   * a sign-out that follows in the same tick must not take them away.
   */
  call = async <T = unknown>(options: RequestOptions): Answer<T> => {
    const { server } = this;
    const isCurrentUser = server.watchUser();
    const headers = server.headersFor(options);
    if (!headers) return undefined;

    let reply: Reply;
    try {
      reply = await send({
        ...ownPlace(server.baseUrl(), typeof options.url === 'function' ? options.url() : options.url),
        method: options.method,
        params: options.params,
        data: options.data,
        headers,
        timeout: server.timeout ?? TIMEOUT,
        queryEnd: server.queryEnd?.(),
      });
    } catch (error) {
      if (!isCurrentUser()) return undefined;
      if (error instanceof NoReply) {
        throw { type: -1, message: t('no_internet'), isGivenUp: error.isGivenUp } satisfies RequestError;
      }
      server.onNotSent?.(error);
      throw { message: t('have_error') } satisfies RequestError;
    }

    if (!isCurrentUser()) return undefined;
    if (reply.status >= 200 && reply.status < 300) return reply as Reply<T>;
    if (server.onHttpError?.(reply, headers)) return undefined;
    throw httpError(reply);
  };
}

/** The text that an alert shows for a failed call. What a fault in the client says helps nobody who reads it. */
export function errorText(error: unknown, fallback: TextKey = 'have_error'): string {
  if (error instanceof Error) return t('have_error');
  const message = member(error, 'message');
  const text = member(message, 'detail') ?? message;
  return typeof text === 'string' && text ? text : t(fallback);
}

/** By which the service names its reason; it sends numbers and texts. */
export const errorCode = (error: unknown): string => String(member(member(error, 'errors_detail'), 'code') ?? '');

export interface Reply<T = unknown> {
  status: number;
  headers: Record<string, string>;
  /** The decoded body; servers leave members out, so records are typed with optional members. */
  data: T;
}

/** A list as the REST API and the DAO server page it. */
export interface Page<T> {
  results?: T[];
  meta?: { pagination?: { count?: number } };
  links?: { next?: string | null };
}

type Method = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';

export type QueryRecord = Record<string, unknown>;

export interface RequestOptions {
  /**
   * Path below the server's address. Of a full address (the next page of a list) path and query count.
   * A function is called when the request is built; when it throws, nothing is sent and the call rejects.
   */
  url: string | (() => string);
  method?: Method;
  data?: unknown;
  params?: QueryRecord;
  header?: Record<string, string>;
  /** For calls made before the token is stored; counts only while none is stored. */
  access_token?: string;
  require_token?: boolean;
  require_fcm_token?: boolean;
  require_advocate_mode?: boolean;
}

/** What a failed call rejects with. */
export interface RequestError {
  /** -1: the request went out and no reply came. */
  type?: -1;
  /** The client has stopped waiting for the reply: the request may still arrive. */
  isGivenUp?: boolean;
  /** From servers sometimes a record. */
  message?: string | { detail?: string };
  statusCode?: number;
  errors_detail?: unknown;
}

/** Every endpoint function gives this: the reply, or nothing when the call was skipped or signed the user out. */
export type Answer<T = unknown> = Promise<Reply<T> | undefined>;

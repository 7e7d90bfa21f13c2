import { responseSuccess } from '../request/reply';
import type { Answer } from '../request/types';
import { call, type Worker } from './effects';

export interface Outcome<T> {
  /** Of a good answer. */
  body?: T;
  failed: boolean;
  /** A load has no body: what is stored is newer. */
  isOutdated?: boolean;
  /** What a failed call rejected with. */
  error?: unknown;
}

/** Calls an endpoint function; a call that fails doesn't throw. */
export function* attempt<A extends unknown[], T>(request: (...args: A) => Answer<T>, ...args: A): Worker<Outcome<T>> {
  try {
    const reply = yield* call(request, ...args);
    return responseSuccess(reply) ? { failed: false, body: reply?.data ?? undefined } : { failed: true };
  } catch (error) {
    return { failed: true, error };
  }
}

interface Load<A extends unknown[], T> {
  (...args: A): Worker<Outcome<T>>;
  /** A write changes what this load brings: an answer still under way may be from before it, and is asked for again. */
  outdate: () => void;
}

/**
 * An endpoint function for loads, which may run side by side, on their own and as parts of larger ones: an answer
 * older than the last one used is dropped. `whenEmpty` stands for a good answer without a body.
 */
export function newest<A extends unknown[], T>(request: (...args: A) => Answer<T>, whenEmpty?: T): Load<A, T> {
  let begun = 0;
  let used = 0;
  let writes = 0;

  function* load(...args: A): Worker<Outcome<T>> {
    let run: number;
    let seen: number;
    let outcome: Outcome<T>;
    do {
      begun += 1;
      run = begun;
      seen = writes;
      outcome = yield* attempt(request, ...args);
    } while (seen !== writes && !outcome.failed);

    if (run < used) return { failed: false, isOutdated: true };
    if (outcome.failed) return outcome;
    used = run;
    return { failed: false, body: outcome.body ?? whenEmpty };
  }

  const outdate = () => {
    writes += 1;
  };
  return Object.assign(load, { outdate });
}

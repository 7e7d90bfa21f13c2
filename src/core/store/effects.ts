import type { Action } from '@reduxjs/toolkit';
import type { TakeableChannel } from 'redux-saga';
import {
  actionChannel,
  all,
  call as callEffect,
  cancelled,
  type Effect,
  put as putEffect,
  take,
  takeLatest,
} from 'redux-saga/effects';
import { crashReporter } from '../../platform/crashReporter';

/** A worker: waits on calls with `yield* call(…)`, stores with `yield* put(…)`. */
export type Worker<T = void> = Generator<Effect, T, unknown>;

/** Calls a function or another worker and gives its result with its type. */
export function* call<A extends unknown[], R>(
  run: (...args: A) => Promise<R> | Worker<R> | R,
  ...args: A
): Worker<Awaited<R>> {
  return (yield callEffect(run as (...args: A) => unknown, ...args)) as Awaited<R>;
}

export function* put(action: Action): Worker {
  yield putEffect(action);
}

interface Request extends Action {
  payload?: unknown;
}

interface ActionOf<A extends Request> {
  (...args: never[]): A;
  type: string;
}

/**
 * A run that is cut off, by a newer one, a sign-out or a fault, never reports to its caller, whose spinner would turn
 * for ever: it ends here. A write that was cut off may not have happened, so it never counts as done.
 */
function release(payload: unknown, isWrite: boolean): void {
  if (typeof payload !== 'object' || payload === null) return;
  const { callback, callBack, callBackError, callbackRefresh, setLoadingHome } = payload as Record<string, unknown>;
  for (const end of [callback, isWrite ? callBackError : callBack]) if (typeof end === 'function') end();
  for (const setLoading of [callbackRefresh, setLoadingHome]) if (typeof setLoading === 'function') setLoading(false);
}

/** Runs a worker so that a fault in it is reported and ends only this run: one that escapes would end every watcher. */
function* guarded<A extends Request>(worker: (action: A) => Worker, action: A, isWrite = false): Worker {
  let isCutOff = false;
  try {
    yield* worker(action);
  } catch (error) {
    isCutOff = true;
    crashReporter.capture(error);
  } finally {
    if (isCutOff || (yield cancelled())) release(action.payload, isWrite);
  }
}

function* isolated(worker: () => Worker): Worker {
  try {
    yield* worker();
  } catch (error) {
    crashReporter.capture(error);
  }
}

/** Waits for the slowest; what one worker cannot do never keeps the others from ending. */
export function* sideBySide(...workers: (() => Worker)[]): Worker {
  yield all(workers.map((worker) => callEffect(isolated, worker)));
}

export function* inTurn(...workers: (() => Worker)[]): Worker {
  for (const worker of workers) yield* isolated(worker);
}

/** For loads: each dispatch starts the worker and cancels the run still under way. */
export function* watchLatest<A extends Request>(action: ActionOf<A>, worker: (action: A) => Worker): Worker {
  yield takeLatest(action.type, (dispatched: A) => guarded(worker, dispatched));
}

type Binding = readonly [type: string, worker: (action: never) => Worker];

export const on = <A extends Request>(action: ActionOf<A>, worker: (action: A) => Worker): Binding => [
  action.type,
  worker,
];

/** For writes: one queue for all the given actions. They run one after another, and none is cancelled by the next. */
export function* watchQueue(...bindings: Binding[]): Worker {
  const workers = new Map(bindings);
  const queue = (yield actionChannel([...workers.keys()])) as TakeableChannel<Request>;
  while (true) {
    const dispatched = (yield take(queue)) as Request;
    const worker = workers.get(dispatched.type) as ((action: Request) => Worker) | undefined;
    // Called, not delegated to: a run that is cancelled would otherwise only end its turn, and the next one begin
    if (worker) yield callEffect(guarded, worker, dispatched, true);
  }
}

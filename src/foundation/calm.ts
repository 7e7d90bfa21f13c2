import { wait } from './wait';

type Work = () => unknown;

/** Milliseconds after a touch in which somebody may wait for what it does. */
const ANSWERED = 1000;

const waiting = new Set<Work>();
let isWorking = false;
let lastTouch = 0;

/** Safari doesn't tell. */
const idle = () =>
  new Promise<unknown>((resolve) =>
    'requestIdleCallback' in globalThis ? requestIdleCallback(resolve) : setTimeout(resolve),
  );

async function untilCalm(): Promise<void> {
  const rest = lastTouch + ANSWERED - performance.now();
  if (rest <= 0) return;
  await wait(rest);
  await idle();
  await untilCalm();
}

async function workOff(): Promise<void> {
  isWorking = true;
  for (const work of waiting) {
    await untilCalm();
    // It may have been called off meanwhile
    if (waiting.delete(work)) await work();
    await idle();
  }
  isWorking = false;
}

/** Somebody uses the client: what nobody waits for goes on waiting. */
export function touched(): void {
  lastTouch = performance.now();
}

/**
 * For work that nobody waits for, and that doesn't fail: one piece after another, each when the client has nothing else
 * to do and nobody has touched it for a second. Gives the way to call it off.
 */
export function whenCalm(work: Work): () => void {
  // Several may want the same, and one of them call it off
  const piece = () => work();
  waiting.add(piece);
  if (!isWorking) {
    touched();
    void workOff();
  }
  return () => void waiting.delete(piece);
}

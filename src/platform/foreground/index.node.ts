import type { Foreground } from './types';

const listeners = new Set<(isInFront: boolean) => void>();

/** Tests leave the client and take it up again. */
export function setInFront(isInFront: boolean): void {
  for (const listener of listeners) listener(isInFront);
}

export const foreground: Foreground = {
  subscribe: (listener) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};

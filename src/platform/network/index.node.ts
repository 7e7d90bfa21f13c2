/*
 * Stands in for the device's connection with one shared flag, which starts as connected.
 */
import type { Network } from './types';

const listeners = new Set<(connected: boolean) => void>();
let isConnected = true;

/** Tests take the connection away and give it back. */
export function setConnected(connected: boolean): void {
  // Set before the listeners are told, so one that asks isConnected() gets the new state.
  isConnected = connected;
  for (const listener of listeners) listener(connected);
}

export const network: Network = {
  isConnected: async () => isConnected,
  subscribe: (listener) => {
    listener(isConnected);
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};

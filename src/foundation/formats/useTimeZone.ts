import { useSyncExternalStore } from 'react';
import { device } from '../../platform/device';
import { foreground } from '../../platform/foreground';

const listeners = new Set<() => void>();
// Whoever has landed in another zone takes up the client that was left before the flight
foreground.subscribe(() => {
  for (const listener of listeners) listener();
});

function listen(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

const zone = () => device.timeZone();

/** The zone of the phone's clock; components that read it draw again when somebody comes back in another one. */
export const useTimeZone = (): string => useSyncExternalStore(listen, zone, zone);

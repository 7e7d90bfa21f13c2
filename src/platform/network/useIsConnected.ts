import { useEffect, useState } from 'react';
import { network } from '.';

/** Follows the device's connection; connected until the device says otherwise. */
export function useIsConnected(): boolean {
  const [isConnected, setConnected] = useState(true);
  useEffect(() => network.subscribe(setConnected), []);
  return isConnected;
}

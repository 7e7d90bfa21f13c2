export interface Network {
  /** Asks the device now. Unknown counts as connected: then the request itself will tell. */
  isConnected: () => Promise<boolean>;
  /** Tells each change, and the state at the start as soon as it is known. */
  subscribe: (listener: (connected: boolean) => void) => () => void;
}

export interface Foreground {
  /** Tells when the user leaves the client, and when they take it up again. */
  subscribe: (listener: (isInFront: boolean) => void) => () => void;
}

/** Counts what users do. Neither function ever fails. */
export interface Analytics {
  /** Until it is called nothing is collected. */
  start: () => void;
  log: (name: string, params: Record<string, unknown>) => void;
}

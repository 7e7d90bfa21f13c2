import type { ComponentType } from 'react';

export interface CrashReporter {
  /** Does nothing, at no cost, when the build names no address to report to. */
  start: (dsn: string) => void;
  capture: (error: unknown, extras?: Record<string, unknown>) => void;
  /** Reports what a component below throws while drawing. */
  wrap: <P extends object>(component: ComponentType<P>) => ComponentType<P>;
}

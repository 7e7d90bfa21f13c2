import type { CrashReporter } from './types';

/** What tests look at instead of a server. */
export const reported: { error: unknown; extras?: Record<string, unknown> }[] = [];

export const crashReporter: CrashReporter = {
  start: () => undefined,
  capture: (error, extras) => {
    reported.push({ error, extras });
  },
  wrap: (component) => component,
};

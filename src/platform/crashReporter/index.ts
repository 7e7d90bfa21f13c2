import type { CrashReporter } from './types';

type Sentry = typeof import('@sentry/react-native');

/** Half of all that would run before the first picture: it is loaded only where there is an address to report to. */
let sentry: Sentry | undefined;

export const crashReporter: CrashReporter = {
  start: (dsn) => {
    if (!dsn) return;
    sentry = require('@sentry/react-native') as Sentry;
    sentry.init({
      dsn,
      tracesSampleRate: 0,
      enableAutoPerformanceTracing: false,
      maxBreadcrumbs: 50,
      maxCacheItems: 2,
    });
  },
  capture: (error, extra) => {
    sentry?.captureException(error, { extra });
  },
  wrap: (component) =>
    sentry ? (sentry.wrap(component as Parameters<Sentry['wrap']>[0]) as typeof component) : component,
};

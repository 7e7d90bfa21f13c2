import type { CrashReporter } from './types';

type Sentry = typeof import('@sentry/react-native');

/** The reporter weighs 0.9 MB: it is fetched only where there is an address to report to. */
let loading: Promise<Sentry> | undefined;

export const crashReporter: CrashReporter = {
  start: (dsn) => {
    if (!dsn) return;
    loading = import('@sentry/react-native').then((Sentry) => {
      Sentry.init({ dsn, tracesSampleRate: 0, enableAutoPerformanceTracing: false, maxBreadcrumbs: 50 });
      return Sentry;
    });
    loading.catch(() => undefined);
  },
  capture: (error, extra) => {
    loading?.then((Sentry) => Sentry.captureException(error, { extra })).catch(() => undefined);
  },
  // Errors while drawing reach the page's error event, on which the reporter listens
  wrap: (component) => component,
};

import * as Sentry from '@sentry/react-native';
import type { CrashReporter } from './types';

let running = false;

export const crashReporter: CrashReporter = {
  start: (dsn) => {
    if (!dsn) return;
    Sentry.init({
      dsn,
      tracesSampleRate: 0,
      enableAutoPerformanceTracing: false,
      maxBreadcrumbs: 50,
      maxCacheItems: 2,
    });
    running = true;
  },
  capture: (error, extra) => {
    if (running) Sentry.captureException(error, { extra });
  },
  wrap: (component) =>
    running ? (Sentry.wrap(component as Parameters<typeof Sentry.wrap>[0]) as typeof component) : component,
};

import type { Analytics } from './types';

/** Browsers are not counted. */
export const analytics: Analytics = { start: () => undefined, log: () => undefined };

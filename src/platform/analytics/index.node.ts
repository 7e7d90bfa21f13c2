/*
 * Keeps each logged event in an array in memory, in order of calls.
 */
import type { Analytics } from './types';

/** What tests look at. */
export const counted: { name: string; params: Record<string, unknown> }[] = [];

export const analytics: Analytics = {
  start: () => undefined,
  log: (name, params) => {
    counted.push({ name, params });
  },
};

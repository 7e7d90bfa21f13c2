import type { DeviceSetting } from './types';

const query = window.matchMedia('(prefers-reduced-motion: reduce)');

/** The user wants as little motion as possible. */
export const reducedMotion: DeviceSetting = {
  isOn: () => query.matches,
  subscribe: (listener) => {
    query.addEventListener('change', listener);
    return () => query.removeEventListener('change', listener);
  },
};

/** Browsers keep it to themselves. */
export const screenReader: DeviceSetting = { isOn: () => false, subscribe: () => () => undefined };

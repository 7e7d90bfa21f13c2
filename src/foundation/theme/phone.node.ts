import type { Phone } from './phone';

/** The phone of tests that draw nothing. */
export const phone: Phone = { os: 'android', apiLevel: 34, statusBarHeight: 24, width: 375, height: 812 };

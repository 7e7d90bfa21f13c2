import type { Phone } from './phone';

/** The phone of tests that draw nothing. */
export const phone: Phone = { os: 'android', insets: { top: 0, bottom: 0 }, width: 375, height: 812 };

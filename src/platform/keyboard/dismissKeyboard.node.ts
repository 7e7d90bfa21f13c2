/**
 * Does nothing, so callers can run where no keyboard exists.
 */
export const dismissKeyboard = (): void => undefined;

/** The message speaks for itself when it appears: it is a live region. */
export const announce = (_message: string): void => undefined;

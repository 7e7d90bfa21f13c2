/** Browsers hand on files that lie nowhere. */
export const forgetSharedFiles = (): void => undefined;

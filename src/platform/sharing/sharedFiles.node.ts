export const forgetSharedFiles = (): void => undefined;

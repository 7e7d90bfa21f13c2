/** Phones have fingers. */
export const letMouseScroll = (): void => undefined;

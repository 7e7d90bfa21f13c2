import type { WindowTitle } from './types';

/** Phones have no windows with a name. */
export const windowTitle: WindowTitle = { of: () => '', setHeading: () => undefined };

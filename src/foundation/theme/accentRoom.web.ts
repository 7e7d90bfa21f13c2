/** Browsers draw accents beyond a text's box. */
export const accentRoom = () => undefined;

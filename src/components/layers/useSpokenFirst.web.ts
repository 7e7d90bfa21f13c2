/** In a browser the layer gives the focus to the whole dialog, whose name is then read. */
export const useSpokenFirst = () => undefined;

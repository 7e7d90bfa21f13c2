/** A browser shows the field when it gets the focus, but not when the keyboard then takes room from the page. */
export const showFocused = (): void => document.activeElement?.scrollIntoView({ block: 'nearest' });

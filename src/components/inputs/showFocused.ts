/** Phones move what scrolls by themselves, so that the field that is typed into stays in view. */
export const showFocused = (): void => undefined;

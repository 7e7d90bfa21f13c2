/**
 * Tells how much of the window the keyboard covers, from the bottom, whenever that changes. Returns the function
 * that ends it.
 */
export type OnKeyboardHeight = (listener: (height: number) => void) => () => void;

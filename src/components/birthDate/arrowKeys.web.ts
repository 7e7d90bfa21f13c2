import type { KeyboardEvent } from 'react';

const steps: Record<string, number> = { ArrowUp: -1, ArrowDown: 1, PageUp: -10, PageDown: 10 };

/** Lets the keys of a keyboard turn a wheel that has the focus. */
export const onArrowKeys = (turn: (steps: number) => void): object => ({
  tabIndex: 0,
  onKeyDown: (event: KeyboardEvent) => {
    const count = steps[event.key];
    if (!count) return;
    event.preventDefault();
    turn(count);
  },
});

/** Phones turn it through their screen readers. */
export const onArrowKeys = (_turn: (steps: number) => void): object => ({});

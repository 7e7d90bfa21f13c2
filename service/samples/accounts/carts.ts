import type { Additions } from './sampleAccount';

export const carts: Additions = {
  /** As much as a cart holds. */
  lab4: { cart: [], cartFor: [[203, 213, 214], [202, 203, 205, 211], [201, 202, 204, 212, 213], [206], [222, 225]] },
};

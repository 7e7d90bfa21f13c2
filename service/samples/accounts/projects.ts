import type { Additions } from './sampleAccount';

export const projects: Additions = {
  full: { contributions: [3, 5, 6, 18, 21] },
};

/*
 * Builds two organs as SVG text, each a closed outline handed to `solid` with a fill and whatever
 * the caller wants on the surface. Pieces are joined in painting order, so later ones cover
 * earlier ones.
 */
import { solid } from '../../parts/solid';
import { at, shape, stroke } from '../../parts/svg';

const liverPath =
  'M-54-2C-56-26-34-37-8-35C14-34 30-29 46-27C60-25 60-13 49-7C35 1 23 2 12 9C3 15-3 25-15 30C-33 37-52 26-54-2Z';

/** A liver 112 wide and 68 high, its middle on 0, 0; `on` lies on its surface. */
export function liver(on = '', fill = '#d9776c'): string {
  // The green shape comes first, so the liver hides its top and it peeps out below. The last
  // stroke lies over `on` too.
  return (
    at(-8, 27, shape('M-6-8C6-10 12 2 8 9C4 15-6 14-9 6C-11 0-10-7-6-8Z', '#8fc08a')) +
    solid(liverPath, fill, { on: stroke('M-43-8C-42-18-33-25-20-26', '#ffffff', 5, { opacity: 0.3 }) + on, depth: 5 }) +
    stroke('M13-33C11-20 10-8 13 8', '#ffffff', 2, { opacity: 0.45 })
  );
}

const stomachPath =
  'M-9-54C-9-40-7-28-3-17C2-3 3 7-5 12C-12 16-19 11-25 7.5C-32 3.5-43 4-48 12C-52 18-51 29-50 41H-36.5C-37.5 33-38.5 26-35 25C-31.5 24.4-28 32-18 37C4 47 34 34 42 8C48-14 40-36 22-37C11-37.4 6-42 6-54Z';

/** A stomach 96 wide and 96 high, its middle on 0, 0. */
export function stomach(on = '', fill = '#f0a19a'): string {
  return (
    solid(stomachPath, fill, { on, depth: 5 }) +
    stroke('M31-22C36-10 33 8 22 19M20-26C26-12 24 3 14 14', '#ffffff', 2.2, { opacity: 0.35 })
  );
}

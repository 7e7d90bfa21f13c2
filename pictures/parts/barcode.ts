import { colour } from './colours';
import { box } from './svg';

/** The stripes of a barcode from 0, 0 to the right, as wide as told and `gap` apart. */
export function barcode(stripes: readonly number[], gap: number, height: number): string {
  let x = 0;
  return stripes
    .map((width) => {
      const stripe = box(x, 0, width, height, colour.ink);
      x += width + gap;
      return stripe;
    })
    .join('');
}

/*
 * Describes two animations, a tick that draws itself once and a scan line that sweeps over a
 * barcode for ever. Each `draw` works out its frame from `progress` alone, so frames need no
 * order.
 */
import { barcode } from '../../parts/barcode';
import { colour } from '../../parts/colours';
import { resultSign } from '../../parts/signs';
import { at, box, circle, type Family, stroke } from '../../parts/svg';

/** How far a part of the motion has come that runs from one moment to another. */
function share(progress: number, from: number, to: number): number {
  // Clamped to 0 and 1: from 0.45 to 0.7, progress 0.575 gives 0.5. `to` must be greater than
  // `from`.
  return Math.min(Math.max((progress - from) / (to - from), 0), 1);
}

/** The part of a path from its start that is drawn already. */
function drawn(path: string, length: number, done: number, fill: string, width: number): string {
  // One dash covers the finished part and the gap of 999 blanks the rest, so it must exceed the
  // path's length.
  return done === 0 ? '' : stroke(path, fill, width, { 'stroke-dasharray': `${(length * done).toFixed(2)} 999` });
}

const bars = [3, 1.5, 2, 4, 1.5, 3, 2, 1.5, 4, 2, 3, 1.5, 1.5, 4, 2, 3, 1.5, 2];

export const motions: Family = {
  'done.gif': {
    seconds: 1.2,
    frames: 30,
    endless: false,
    ground: colour.white,
    draw: (progress) => {
      const [ring, disc, tick] = [share(progress, 0, 0.5), share(progress, 0.45, 0.7), share(progress, 0.65, 0.95)];
      // From 0.95 on the finished sign replaces the parts.
      if (tick === 1) return at(50, 50, resultSign('done', 46));
      const radius = 36;
      // The arc stops 0.01 short, since one that ends where it starts draws nothing.
      const circlePath = `M0-${radius}A${radius} ${radius} 0 1 1-.01-${radius}`;
      return at(
        50,
        50,
        (disc ? circle(0, 0, 46 * disc, '#d5f2e0') + circle(0, 0, radius * disc, colour.green) : '') +
          drawn(circlePath, 2 * Math.PI * radius, ring, colour.green, 5) +
          at(0, 0, drawn('M-5.6.4L-1.6 4.4L6-4', 17, tick, colour.white, 2.6), { scale: radius / 12 }),
      );
    },
  },
  'scan_barcode.gif': {
    seconds: 2,
    frames: 40,
    endless: true,
    draw: (progress, { height }) => {
      // The cosine takes the line from 6 to 114 and back, slowing at the turns and closing the
      // loop.
      const x = 60 - 54 * Math.cos(progress * 2 * Math.PI);
      return at(10, 8, barcode(bars, 3.3, height - 16)) + box(x - 1.5, 1, 3, height - 2, colour.red, 1.5);
    },
  },
};

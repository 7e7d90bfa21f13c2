/*
 * Draws the festive top of a dialog: curled ribbons over confetti in one corner, and the same
 * markup mirrored in the other. Each ribbon is a wavy line cut into short strokes that alternate
 * between its front and back colours.
 */
import { colour } from './colours';
import { at, type Drawing, element, type Point, round } from './svg';
import { confetti } from './things';

type Curl = { readonly from: Point; readonly to: Point; readonly fill: string; readonly back: string };

/** A paper ribbon that curls from one place to another and shows its darker back at each turn. */
function curledRibbon({ from, to, fill, back }: Curl, reach = 5, width = 4.5): string {
  const [across, down] = [to[0] - from[0], to[1] - from[1]];
  const length = Math.hypot(across, down);
  // One turn takes about 17 units at the usual reach: the first ribbon is 72.8 long and gets 4.
  // The two ends must differ, since the length is a divisor below.
  const turns = Math.max(Math.round(length / (reach * 3.4)), 1);
  const [x, y] = [across / length, down / length];
  const place = (share: number) => {
    const angle = share * turns * 2 * Math.PI;
    const [along, aside] = [share * length + Math.cos(angle) * reach * 0.5, Math.sin(angle) * reach];
    return `${round(from[0] + x * along - y * aside)} ${round(from[1] + y * along + x * aside)}`;
  };
  const halves = Array.from({ length: turns * 2 }, (_, half) => {
    // The last point of each piece is the first of the next, so the ribbon has no gaps.
    const points = Array.from({ length: 9 }, (_, step) => place((half + 0.5 + step / 8) / (turns * 2 + 1)));
    return element('path', {
      d: `M${points.join('L')}`,
      fill: 'none',
      stroke: half % 2 ? back : fill,
      'stroke-width': half % 2 ? width * 0.8 : width,
      'stroke-linecap': 'round',
      'stroke-linejoin': 'round',
    });
  });
  // The back pieces come first, so that the front ones cover their ends.
  return halves.filter((_, half) => half % 2).join('') + halves.filter((_, half) => half % 2 === 0).join('');
}

const corner: readonly Curl[] = [
  { from: [4, -6], to: [30, 62], fill: colour.yellow, back: '#dba520' },
  { from: [38, -8], to: [56, 40], fill: colour.lightBlue, back: '#4f7fd8' },
  { from: [72, -8], to: [78, 20], fill: '#ff9db2', back: '#e06b86' },
];

/** The top of a gift dialog: ribbons hang from both corners among confetti, the middle stays calm for a title. */
export function dialogTop(middle: (width: number) => string = () => ''): Drawing {
  return ({ width, height }) => {
    // Mirrored at the right edge, x = 30 falls on width - 30.
    const side = at(6, 4, confetti(92, height - 14, 15)) + corner.map((curl) => curledRibbon(curl)).join('');
    return side + at(width, 0, side, { mirrored: true }) + middle(width);
  };
}

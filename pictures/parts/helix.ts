import { at, curve, type Point, round, stroke } from './svg';

type HelixLook = {
  readonly width?: number;
  /** How tall one full turn is. */
  readonly turn?: number;
  readonly strands?: readonly [string, string];
  /** Each rung is a pair: its left and right half. */
  readonly rungs?: readonly (readonly [string, string])[];
  readonly weight?: number;
  /** A rung that differs: which one, counted from above, and its colour. */
  readonly marked?: { readonly rung: number; readonly colour: string; readonly broken?: boolean };
};

const basePairs = [
  ['#7ca7f4', '#ffb35c'],
  ['#7fd0b0', '#ff9db0'],
  ['#ffb35c', '#7ca7f4'],
  ['#ff9db0', '#7fd0b0'],
] as const;

const rungsPerTurn = 8;

/** A piece of the double helix, upright, its middle on 0, 0. The service's own mark is in `mark`. */
export function helix(height: number, look: HelixLook = {}): string {
  const { width = 44, turn = 92, strands = ['#5086f2', '#2158c8'], rungs = basePairs, weight = 6, marked } = look;
  const angleAt = (y: number) => ((y + height / 2) / turn) * 2 * Math.PI + Math.PI * 0.5;
  const across = (y: number) => (Math.cos(angleAt(y)) * (width - weight)) / 2;

  const steps = Math.ceil(height / 3);
  const heights = Array.from({ length: steps + 1 }, (_, step) => -height / 2 + (height * step) / steps);
  /** The parts of a strand that lie before or behind the other one. */
  const runs = (side: 1 | -1, inFront: boolean) => {
    const found: Point[][] = [[]];
    for (const y of heights) {
      if (Math.sin(angleAt(y)) * side > 0 === inFront) found.at(-1)?.push([across(y) * side, y]);
      else if (found.at(-1)?.length) found.push([]);
    }
    return found
      .filter((run) => run.length > 1)
      .map((run) => curve(run))
      .join('');
  };

  const pitch = turn / rungsPerTurn;
  const count = Math.floor(height / pitch);
  const ladder = Array.from({ length: count }, (_, index) => {
    const y = round((index - (count - 1) / 2) * pitch);
    const reach = across(y);
    const here = marked?.rung === index;
    if (Math.abs(reach) < weight * 0.9) return '';
    const [left, right] = here ? [marked.colour, marked.colour] : (rungs[index % rungs.length] ?? ['', '']);
    const size = weight * (here ? 0.95 : 0.7);
    const gap = here && marked.broken ? Math.sign(reach) * Math.min(weight * 0.9, Math.abs(reach) * 0.5) : 0;
    return (
      stroke(`M${round(-reach)} ${y}H${round(-gap)}`, left, size, { 'stroke-linecap': gap ? 'round' : 'butt' }) +
      stroke(`M${round(gap)} ${y}H${round(reach)}`, right, size, { 'stroke-linecap': gap ? 'round' : 'butt' })
    );
  }).join('');
  return at(
    0,
    0,
    stroke(runs(1, false), strands[0], weight) +
      stroke(runs(-1, false), strands[1], weight) +
      ladder +
      stroke(runs(1, true), strands[0], weight) +
      stroke(runs(-1, true), strands[1], weight),
  );
}

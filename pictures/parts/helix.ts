import { curve, type Point, round, stroke } from './svg';

type HelixLook = {
  readonly width?: number;
  /** How tall one full turn is. */
  readonly turn?: number;
  readonly strands?: readonly [string, string];
  /** Each rung is a pair: its left and right half. */
  readonly rungs?: readonly (readonly [string, string])[];
  readonly weight?: number;
  /** A rung that differs: which one, counted downwards from the one in the middle, and its colour. */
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
  // Widest in the middle, so that a whole number of turns ends open.
  const angleAt = (y: number) => (y / turn) * 2 * Math.PI;
  const across = (y: number) => (Math.cos(angleAt(y)) * (width - weight)) / 2;

  const steps = Math.ceil(height / 2.5);
  const heights = Array.from({ length: steps + 1 }, (_, step) => -height / 2 + (height * step) / steps);
  const strand = (side: 1 | -1) => heights.map((y): Point => [across(y) * side, y]);
  /** Where a strand passes before the other one. */
  const inFront = (side: 1 | -1) => {
    const runs: Point[][] = [[]];
    for (const point of strand(side)) {
      if (Math.sin(angleAt(point[1])) * side > 0.3) runs.at(-1)?.push(point);
      else if (runs.at(-1)?.length) runs.push([]);
    }
    const lines = runs.filter((run) => run.length > 1).map((run) => curve(run));
    return stroke(lines.join(''), strands[side === 1 ? 0 : 1], weight);
  };

  const pitch = turn / rungsPerTurn;
  const highest = Math.floor((height / 2 - weight / 2) / pitch);
  const ladder = Array.from({ length: 2 * highest + 1 }, (_, index) => {
    const y = round((index - highest) * pitch);
    const reach = across(y);
    const here = marked?.rung === index - highest;
    if (Math.abs(reach) < weight * 0.9) return '';
    const [left, right] = here ? [marked.colour, marked.colour] : (rungs[index % rungs.length] ?? ['', '']);
    const size = weight * (here ? 0.95 : 0.62);
    const gap = here && marked.broken ? Math.sign(reach) * Math.min(weight * 0.9, Math.abs(reach) * 0.5) : 0;
    return (
      stroke(`M${round(-reach)} ${y}H${round(-gap)}`, left, size, { 'stroke-linecap': gap ? 'round' : 'butt' }) +
      stroke(`M${round(gap)} ${y}H${round(reach)}`, right, size, { 'stroke-linecap': gap ? 'round' : 'butt' })
    );
  }).join('');
  return (
    ladder +
    stroke(curve(strand(1)), strands[0], weight) +
    stroke(curve(strand(-1)), strands[1], weight) +
    inFront(1) +
    inFront(-1)
  );
}

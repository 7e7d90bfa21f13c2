import { at, type Frame, shape, stroke } from './svg';

export type Direction = 'up' | 'right' | 'down' | 'left';

/** Mirrors rather than turns, so that opposite arrows are exact twins. */
const placings: Readonly<Record<Direction, { turn?: number; mirrored?: boolean }>> = {
  right: {},
  left: { mirrored: true },
  down: { turn: 90 },
  up: { turn: 90, mirrored: true },
};

/** An open arrow head in the middle of the frame, touching its longer edges; all heads have one shape. */
export function arrowHead({ width, height }: Frame, direction: Direction, colour: string, weight = 1.8): string {
  const upright = direction === 'left' || direction === 'right';
  const half = Math.min(upright ? height / 2 : width / 2, upright ? width : height) - weight / 2;
  const depth = half / 2;
  return at(
    width / 2,
    height / 2,
    stroke(`M${-depth} ${-half}L${depth} 0L${-depth} ${half}`, colour, weight),
    placings[direction],
  );
}

/** An arrow with a stem, `length` long, its middle on 0, 0. */
export function arrow(length: number, direction: Direction, colour: string, weight = 1.8, head = length * 0.3): string {
  const end = length / 2 - weight / 2;
  const path = `M${-end} 0H${end}M${end - head} ${-head}L${end} 0L${end - head} ${head}`;
  return at(0, 0, stroke(path, colour, weight), placings[direction]);
}

/** A filled triangle with round corners, its middle on 0, 0. */
export function triangle(width: number, height: number, direction: Direction, colour: string): string {
  const [x, y] = [width / 2 - 1, height / 2 - 1];
  const style = { stroke: colour, 'stroke-width': 2, 'stroke-linejoin': 'round' };
  const upright = direction === 'up' || direction === 'down';
  const path = upright ? `M${-x} ${y}H${x}L0 ${-y}Z` : `M${-x} ${-y}V${y}L${x} 0Z`;
  return at(0, 0, shape(path, colour, style), {
    turn: direction === 'down' ? 180 : 0,
    mirrored: direction === 'left',
  });
}

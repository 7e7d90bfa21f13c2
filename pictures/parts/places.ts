import { colour } from './colours';
import { mark } from './mark';
import { at, box, boxPath, circle, clipped, type Drawing, ellipse, shape, stroke } from './svg';
import { cloud } from './things';

/** The top of a round-cornered table, seen a little from above: its back edge runs through 0, 0, it is `depth` deep. */
export function tableTop(width: number, depth: number, top = '#ffe3c2', edge = '#f0bd86'): string {
  const [half, slant] = [width / 2, depth * 0.5];
  const surface = `M${-half + slant + 10} 0H${half - slant - 10}Q${half - slant} 0 ${half - slant + 4} 6L${half - 4} ${depth - 8}Q${half} ${depth} ${half - 9} ${depth}H${-half + 9}Q${-half} ${depth} ${-half + 4} ${depth - 8}L${-half + slant - 4} 6Q${-half + slant} 0 ${-half + slant + 10} 0Z`;
  return at(0, 7, shape(surface, edge)) + shape(surface, top);
}

/** A window 70 by 84 with a light sky, its middle on 0, 0. */
export function skyWindow(): string {
  return (
    box(-35, -42, 70, 84, colour.white, 6) +
    clipped(
      boxPath(-30, -37, 60, 74, 3),
      box(-30, -37, 60, 74, '#cbe1ff') +
        circle(14, -20, 8, '#fff1c4') +
        at(-8, -2, cloud(), { scale: 0.6 }) +
        ellipse(-14, 44, 34, 20, '#a9dcc0') +
        ellipse(22, 46, 30, 18, '#8fd0ac'),
    ) +
    stroke('M0-37V37M-30 2H30', colour.white, 4) +
    box(-39, 40, 78, 6, '#dfe9fb', 3)
  );
}

/** A framed picture of the service's helix, 40 by 48, for a wall. */
export function helixPicture(): string {
  return (
    box(-20, -24, 40, 48, colour.white, 4, { stroke: '#c9d9f7', 'stroke-width': 2 }) + at(0, 0, mark(), { scale: 0.3 })
  );
}

/** A written page that lies on a table, 44 wide and 18 deep, its middle on 0, 0. */
export function lyingPage(accent: string = colour.blue): string {
  return (
    shape('M-17-8H15L22 9H-22Z', '#10204d', { opacity: 0.1, transform: 'translate(1 2)' }) +
    shape('M-17-9H15L22 8H-22Z', colour.white) +
    stroke('M-12-5H-2', accent, 2) +
    stroke('M-13.5-1H10M-15 3H14', '#c4d4f2', 1.6)
  );
}

/** A round clock for a wall, 36 across. */
export function wallClock(): string {
  return (
    circle(0, 0, 18, colour.white, { stroke: colour.lightBlue, 'stroke-width': 3.4 }) +
    stroke('M0-9V0L6 4', colour.navy, 2.4) +
    stroke('M0-13V-12.5M13 0H12.5M0 13V12.5M-13 0H-12.5', '#a9bde6', 2)
  );
}

/** A pale panel on white that cuts what stands in it at its edge; `over` may stand out. */
export function panel(inside: string, over = ''): Drawing {
  return ({ width, height }) =>
    box(0, 0, width, height, colour.white) +
    clipped(boxPath(6, 8, width - 12, height - 16, 22), box(0, 0, width, height, '#e9f1ff') + inside) +
    over;
}

import { colour } from './colours';
import { circle, circlePath, clipped, stroke } from './svg';
import { magnifier } from './things';

/** A magnifying glass with what it shows: markup round 0, 0, within a radius of 23. */
export function lens(shown: string, ground: string = colour.white): string {
  return (
    magnifier() +
    circle(0, 0, 23, ground) +
    clipped(circlePath(0, 0, 23), shown) +
    stroke('M-16-7A18 18 0 0 1-5-16.6', colour.white, 2.8, { opacity: 0.6 })
  );
}

/*
 * Lays a padlock over a pale score curve.
 */
import { colour } from '../parts/colours';
import { scoreCurve } from '../parts/papers';
import { at, box, circle, type Family, stroke } from '../parts/svg';

/**
 * The origin is the middle of the bottom edge, so the lock stands on the point where it is placed.
 */
const lock =
  stroke('M-8.5-24V-31A8.5 8.5 0 0 1 8.5-31V-24', colour.navy, 4.4) +
  box(-15, -25, 30, 25, colour.blue, 6) +
  box(0, -25, 15, 25, '#10204d', 6, { opacity: 0.08 }) +
  circle(0, -14.5, 3.2, colour.white) +
  stroke('M0-13V-8', colour.white, 2.6);

export const drawings: Family = {
  'ic_lock_chart.png': () =>
    at(1, 54, scoreCurve(colour.lightBlue, colour.paleBlue), { scale: 0.7 }) + at(52, 64, lock, { scale: 0.86 }),
};

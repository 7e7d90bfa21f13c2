/*
 * Two endless loops, each painted frame by frame from a progress value.
 */
import { colour } from '../../parts/colours';
import { mark, markIn } from '../../parts/mark';
import { at, circle, type Family, stroke } from '../../parts/svg';

const ring = 18;

export const motions: Family = {
  'loading.gif': {
    seconds: 1.2,
    frames: 24,
    endless: true,
    draw: (progress, frame) => markIn(frame, mark({ turned: progress, rim: colour.white }), 0.74),
  },
  'loading_spinner.gif': {
    seconds: 0.9,
    frames: 24,
    endless: true,
    draw: (progress) => {
      // The long arc runs clockwise from the top to the left, three quarters of the ring.
      const run = stroke(`M0-${ring}A${ring} ${ring} 0 1 1-${ring} 0`, colour.blue, 4.5);
      // A whole turn per loop makes the end meet the start without a jump.
      return at(
        25,
        25,
        circle(0, 0, ring, 'none', { stroke: colour.white, 'stroke-width': 6 }) +
          circle(0, 0, ring, 'none', { stroke: colour.paleBlue, 'stroke-width': 4.5 }) +
          run,
        { turn: progress * 360 },
      );
    },
  },
};

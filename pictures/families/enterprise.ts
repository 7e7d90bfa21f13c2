/*
 * Icons that share one tile. Their pieces are laid out round 0, 0 and scaled down to fit, and
 * later pieces cover earlier ones.
 */
import { arrow, triangle } from '../parts/arrows';
import { colour } from '../parts/colours';
import { tube } from '../parts/kit';
import { sheet } from '../parts/papers';
import { at, box, circle, type Family, shape } from '../parts/svg';
import { questionTile, tile } from '../parts/tile';
import { words } from '../parts/words';

/**
 * The tip is at y -9; the round end, radius 7 about 0, 4, reaches down to 11.
 */
const drop = shape('M0-9C5-2.6 7 .4 7 4A7 7 0 0 1-7 4C-7 .4-5-2.6 0-9Z', '#5fb4ee');

/**
 * The screen in `ic_play_video.png` runs from y -9 to 6, so its middle is -1.5, which is where the
 * triangle sits.
 */
export const drawings: Family = {
  'ic_discount_up.png': tile(
    at(
      -3,
      2,
      circle(0, 0, 11.5, colour.orange) +
        words('%', 0, 5.2, { size: 14.5, colour: colour.white, weight: 800, from: 'middle' }),
    ) + at(12, -6, arrow(14, 'up', colour.green, 2.8)),
  ),
  'ic_sample_reports.png': tile(
    at(4, -2, sheet({ content: 'blank', fill: '#c9dcff' }), { scale: 0.3, turn: 12 }) +
      at(-2, 0, sheet({ content: 'report' }), { scale: 0.32, turn: -4 }),
  ),
  'ic_collect_saliva.png': tile(at(4, 15, tube({ open: true }), { scale: 0.31 }) + at(-10, -6, drop, { scale: 0.8 })),
  'ic_play_video.png': tile(
    box(-14, -11, 28, 19, colour.navy, 3.4) +
      box(-12, -9, 24, 15, colour.lightBlue, 2) +
      at(0.6, -1.5, triangle(8, 9, 'right', colour.white)) +
      box(-6, 10.5, 12, 2.6, colour.navy, 1.3),
  ),
  'ic_faq.png': questionTile,
};

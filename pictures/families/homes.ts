/*
 * Draws the tiles and the portrait of the home page, with small versions of the kit and the report
 * scaled down to fit.
 */
import { colour } from '../parts/colours';
import { tube } from '../parts/kit';
import { mark } from '../parts/mark';
import { sheet } from '../parts/papers';
import { portrait } from '../parts/portrait';
import { at, box, type Family, shape } from '../parts/svg';
import { questionTile, tile } from '../parts/tile';

/** The kit box without its lettering, which nobody could read at this size. */
const smallKit =
  shape('M-15.5-5L-12-10H7L4.5-5Z', '#c9daf8') +
  box(-15.5, -5, 20, 18, colour.white) +
  box(-15.5, 7, 20, 6, colour.blue) +
  at(-5.5, 1, mark(), { scale: 0.105 });

/**
 * The small box ends at x = 4.5, so the tube at 10.5 stands to its right, and it is painted last.
 */
export const drawings: Family = {
  'ic_user.png': portrait(colour.paleBlue, '#8db2f7'),
  'IC_FAQS.png': questionTile,
  'IC_SALIVA_KIT.png': tile(smallKit + at(10.5, 15, tube(), { scale: 0.31 })),
  'IC_SAMPLE_REPORT.png': tile(at(0, 0, sheet({ content: 'report' }), { scale: 0.33 })),
};

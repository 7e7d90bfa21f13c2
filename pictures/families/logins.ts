/*
 * Draws the start screen with its name and mark, and a small arrow head for the language choice.
 */
import { colour } from '../parts/colours';
import { headDrawing } from '../parts/controls';
import { mark, plainMark } from '../parts/mark';
import { at, box, type Family, gradient, shape } from '../parts/svg';
import { words } from '../parts/words';

/**
 * The two waves reach down to the bottom edge, so where they overlap the white adds up to 1 - 0.65
 * * 0.6 = 0.61.
 */
export const drawings: Family = {
  'flash_im_bg.png': ({ width, height }) =>
    box(0, 0, width, height, gradient(['#ffffff', '#ffffff', '#eef4ff', '#d9e8ff'])) +
    at(334, 612, plainMark(colour.white), { scale: 5.2, opacity: 0.2 }) +
    shape(`M0 700C90 660 190 740 ${width} 676V${height}H0Z`, colour.white, { opacity: 0.35 }) +
    shape(`M0 752C120 792 230 716 ${width} 758V${height}H0Z`, colour.white, { opacity: 0.4 }) +
    at(width / 2, 190, mark(), { scale: 0.98 }) +
    words('Tessaron', width / 2, 286, { size: 33, colour: colour.navy, weight: 800, from: 'middle' }),
  'ic_language_down.png': headDrawing('down', colour.ink),
};

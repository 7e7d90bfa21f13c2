/*
 * Two wavy backgrounds that stretch to the frame they are given; the home one fades into white
 * over its lower half.
 */
import { colour } from '../../parts/colours';
import { box, type Family, gradient } from '../../parts/svg';
import { waves } from '../../parts/things';

export const grounds: Family = {
  'home_page_bg.png': ({ width, height }) =>
    waves(width, height, ['#d9e6ff', '#d9e6ff']) +
    box(0, height * 0.5, width, height * 0.5, gradient(['#ffffff/0', '#ffffff/1'])),
  'shopfor_background.png': ({ width, height }) => waves(width, height, [colour.paleBlue, colour.mistBlue]),
};

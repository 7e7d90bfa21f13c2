import { colour } from '../parts/colours';
import { plusDrawing, tickBox } from '../parts/controls';
import { iconDrawing } from '../parts/lineIcon';
import type { Family } from '../parts/svg';
import { kits } from './profile/kits';
import { motions } from './profile/motions';

/**
 * With spreads a later entry wins over an earlier one of the same name, so names must stay
 * distinct across all three sources.
 */
export const drawings: Family = {
  ...kits,
  ...motions,
  'ic_add.png': plusDrawing(colour.white, 15, 2),
  'ic_check.png': tickBox(false),
  'ic_checked.png': tickBox(true),
  'ic_sand_watches.png': iconDrawing('hourglass', colour.skyBlue, 12),
};

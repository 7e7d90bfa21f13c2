/*
 * Gathers the tracking pictures: the scenes from homePictures, plus arrows and a cross. In
 * overPicture the arrow starts at -5 or -3, so its frame, 8 wide, sits one unit off centre towards
 * its tip.
 */
import { arrowHead, type Direction } from '../parts/arrows';
import { colour } from '../parts/colours';
import { crossDrawing, headDrawing } from '../parts/controls';
import { at, type Drawing, type Family } from '../parts/svg';
import { raisedDisc } from '../parts/things';
import { homePictures } from './tracking/atHome';

/** A round button that lies over pictures, its shadow within the frame. */
const overPicture =
  (direction: Direction): Drawing =>
  ({ width, height }) =>
    at(
      width / 2,
      height / 2 - 1,
      raisedDisc(12.5) +
        at(direction === 'left' ? -5 : -3, -5.5, arrowHead({ width: 8, height: 11 }, direction, colour.ink, 2)),
    );

/**
 * The spread comes first, so an entry below would replace a scene of the same name.
 */
export const drawings: Family = {
  ...homePictures,
  'ic_left_arrow.png': overPicture('left'),
  'ic_right_arrow.png': overPicture('right'),
  'ic_collapse_up.png': headDrawing('up', colour.ink),
  'ic_collapse_down.png': headDrawing('down', colour.ink),
  'ic_tracking_fail.png': crossDrawing(colour.white, 7, 1.6),
};

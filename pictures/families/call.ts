/*
 * Draws the three pictures of the call folder: a mark on a blue ground, a loudspeaker button and a
 * tick.
 */
import { colour } from '../parts/colours';
import { lineIcon } from '../parts/lineIcon';
import { markIn, plainMark } from '../parts/mark';
import { sign } from '../parts/signs';
import { at, box, type Family, gradient } from '../parts/svg';
import { raisedDisc } from '../parts/things';

/**
 * The loudspeaker shrinks from 24 to 20, so placing its corner at 12, 11 puts its middle on the
 * disc's centre, 22, 21.
 */
export const drawings: Family = {
  'gene_logo.png': (frame) =>
    box(0, 0, frame.width, frame.height, gradient(['#6a9bf7', colour.blue], [0, 0], [1, 1])) +
    markIn(frame, plainMark(colour.white), 0.62),
  'speaker_shadow.png': () =>
    at(22, 21, raisedDisc(18)) + at(12, 11, lineIcon('volume', { colour: colour.ink }), { scale: 20 / 24 }),
  'icon_select.png': () => at(18, 18, sign('tick', 13, colour.leafGreen)),
};

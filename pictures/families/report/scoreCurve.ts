import { colour } from '../../parts/colours';
import { pictogram } from '../../parts/pictogram';
import { at, box, type Drawing, type Family, shape, stroke } from '../../parts/svg';

/*
 * What the client lays over the score curve: the bubble with the score and the person in a coloured disc. A score is
 * written where the body of its bubble is; the tip of the tail points at the person.
 */

const bubble = (body: string, tail: string) =>
  body + shape(tail, colour.ink, { stroke: colour.ink, 'stroke-width': 2, 'stroke-linejoin': 'round' });

const above: Drawing = ({ width }) => {
  const middle = width / 2;
  return bubble(box(0, 0.5, width, 27, colour.ink, 8.5), `M${middle - 8} 26.5L${middle} 38.6L${middle + 8} 26.5Z`);
};

const below: Drawing = ({ width }) => {
  const middle = width / 2;
  return bubble(box(0, 6, width, 27, colour.ink, 8.5), `M${middle - 7} 8L${middle} 1.4L${middle + 7} 8Z`);
};

const beside = bubble(box(13, 3, 32, 27, colour.ink, 8.5), 'M15 9.5L1.4 16.5L15 23.5Z');

/** White on the disc of 30 that the client draws. */
const person =
  (who: Parameters<typeof pictogram>[0]): Drawing =>
  () =>
    at(15, 26.2, pictogram(who, colour.white), { scale: 1.1 });

const axisArrow: Drawing = ({ height }) =>
  stroke(`M1 ${height / 2}H13M9.8 1L13 ${height / 2}L9.8 ${height - 1}`, colour.ink, 1.6);

const mirrored =
  (drawing: Drawing): Drawing =>
  (frame) =>
    at(frame.width, 0, drawing(frame), { mirrored: true });

export const scoreCurve: Family = {
  'bubble_down.png': above,
  'bubble_up.png': below,
  'bubble_right.png': () => beside,
  'bubble_left.png': mirrored(() => beside),
  'ic_man.png': person('man'),
  'ic_girl.png': person('woman'),
  'ic_undefined.png': person('anyone'),
  'chart_right.png': axisArrow,
  'chart_left.png': mirrored(axisArrow),
};

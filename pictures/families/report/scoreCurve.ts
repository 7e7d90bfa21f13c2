import { colour } from '../../parts/colours';
import { at, box, circle, type Drawing, type Family, shape, stroke } from '../../parts/svg';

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

/** People in one pose, white on the disc of 30 that the client draws. */
const person =
  (body: string): Drawing =>
  () =>
    at(15, 15.4, at(-15, -15.4, circle(15, 7, 2.9, colour.white) + body), { scale: 1.1 });

const arms = stroke('M10.2 17.6V13.4A2.2 2.2 0 0 1 12.4 11.7H17.6A2.2 2.2 0 0 1 19.8 13.4V17.6', colour.white, 2);

const man =
  box(11.9, 10.9, 6.2, 8.4, colour.white, 1.4) + arms + stroke('M13.45 18V23.9M16.55 18V23.9', colour.white, 2.7);

const woman =
  shape('M13.4 11.6H16.6L18.6 19.4H11.4Z', colour.white, {
    stroke: colour.white,
    'stroke-width': 1.4,
    'stroke-linejoin': 'round',
  }) +
  stroke('M9.6 16.6L12.6 12H17.4L20.4 16.6', colour.white, 2) +
  stroke('M13.5 19V24.1M16.5 19V24.1', colour.white, 2.3);

const anyone = box(11.9, 10.9, 6.2, 14.4, colour.white, 2.6) + arms;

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
  'ic_man.png': person(man),
  'ic_girl.png': person(woman),
  'ic_undefined.png': person(anyone),
  'chart_right.png': axisArrow,
  'chart_left.png': mirrored(axisArrow),
};

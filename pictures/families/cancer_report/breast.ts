/*
 * Draws five warning signs of breast cancer on one shared outline. `half` fills and strokes one
 * side of the chest, `figure` joins a plain and a mirrored half over a pale disc, and the marks go
 * on top. `figure` builds the default halves when it is called, so everything but the final
 * joining happens once, at loading. Coordinates run from 0 to 100 and the halves meet at x 50.
 */
import { colour } from '../../parts/colours';
import { at, circle, clipped, type Drawing, ellipse, type Family, shape, stroke } from '../../parts/svg';

/*
 * Signs of breast cancer on one plain outline, as on a leaflet: pale, without skin or face, the sign itself in coral.
 */

const line = colour.blue;
const sign = '#f2603f';

/** The right half of the outline, with the arm down or raised, and the curve under the breast. */
const armDown =
  'M59-4V5C59 12 65 14.5 71.5 17.5C79 21 82 28 82.6 38L86 106H77L73 50C73 60 68.6 70 68 80C67.4 90 70 98 73 106';
/**
 * It must end with the same trunk line as `armDown`, from 68, 80 to 73, 106, so that halves with
 * different arms still match below.
 */
const armRaised =
  'M59-4V4C59 9 63 12.5 67 12.5C74 12 78 5 81-6H97C95 12 84 34 73 48C73 60 68.6 70 68 80C67.4 90 70 98 73 106';
const breastCurve = 'M53.5 50C52.5 60.5 57.5 65.5 63.5 65.5C69.5 65.5 73 61 73.2 53';
const largerCurve = 'M53.5 50C50.5 66 56 74.5 64.5 74.5C73 74.5 77.4 64 73.6 52';

/**
 * The fill is closed along x 50, while the stroke follows the open outline; otherwise a line would
 * run down the middle of the chest. Outlines start at y -4 and end at 106, so that the clip in
 * `figure` hides their ends.
 */
const half = (outline: string, curve: string) =>
  shape(`${outline}H50V-4Z`, '#f8fbff') + stroke(outline, line, 1.9) + stroke(curve, line, 1.9);

/**
 * Height 57 suits `breastCurve`; x 35 and 65 are mirror images around 50.
 */
const tip = (x: number) => circle(x, 57, 1.8, line, { opacity: 0.5 });

/**
 * Both halves are given as right halves, and the first is flipped to the picture's left: the
 * lowest point of `largerCurve`, near x 64.5, lands near 35.5. Marks are not flipped, so they take
 * picture coordinates.
 */
const figure =
  (
    marks: string,
    [left, right]: readonly [string, string] = [half(armDown, breastCurve), half(armDown, breastCurve)],
  ): Drawing =>
  () =>
    ellipse(50, 54, 44, 44, '#e2ecfd') +
    clipped('M0 0H100V100H0Z', right + at(100, 0, left, { mirrored: true }) + marks);

/** A round mark with a soft ring. */
const spot = (x: number, y: number, radius: number) =>
  circle(x, y, radius + 4.5, sign, { opacity: 0.2 }) + circle(x, y, radius, sign);

const lump = figure(tip(35) + tip(65) + spot(30, 47, 4));

/**
 * The dotted line is the usual `breastCurve`, mirrored onto the larger side so that the difference
 * can be seen. The tip there sits at y 62 instead of 57, which is why `tip` is not used for it.
 */
const otherShape = figure(
  circle(35, 62, 1.8, line, { opacity: 0.5 }) +
    tip(65) +
    at(100, 0, stroke(breastCurve, sign, 1.9, { 'stroke-dasharray': '0.1 4' }), { mirrored: true }),
  [half(armDown, largerCurve), half(armDown, breastCurve)],
);

/**
 * Each small arc has its control point 3 below its ends and therefore sags by 1.5. This tip is 2
 * units nearer the middle than in `lump`.
 */
const dents = figure(
  tip(37) +
    tip(65) +
    ellipse(33, 50, 10.5, 10, sign, { opacity: 0.16 }) +
    stroke(
      'M25.5 45Q28 48 30.5 45M32 42.5Q34.5 45.5 37 42.5M28 51.5Q30.5 54.5 33 51.5M35 48.5Q37.5 51.5 40 48.5',
      sign,
      1.9,
    ),
);

/**
 * The coral dot takes the place of the left tip. The drop starts at y 68, just under the curve,
 * which ends at 65.5.
 */
const fluid = figure(
  tip(65) +
    circle(35, 56, 8, sign, { opacity: 0.2 }) +
    circle(35, 56, 3, sign) +
    shape('M35 68C37.6 72 39.4 74 39.4 76.6A4.4 4.4 0 0 1 30.6 76.6C30.6 74 32.4 72 35 68Z', colour.skyBlue),
);

/**
 * The raised arm is the second half, so it is not mirrored, and the spot at 76.6, 41 falls on its
 * outline where arm and trunk meet.
 */
const armpit = figure(tip(35) + tip(65) + spot(76.6, 41, 4.6), [
  half(armDown, breastCurve),
  half(armRaised, breastCurve),
]);

export const breast: Family = {
  'TMammo_Symptoms_1.png': lump,
  'TMammo_Symptoms_2.png': otherShape,
  'TMammo_Symptoms_3.png': dents,
  'TMammo_Symptoms_4.png': fluid,
  'TMammo_Symptoms_5.png': armpit,
};

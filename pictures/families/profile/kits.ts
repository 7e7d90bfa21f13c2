/*
 * Draws the sample kits, the tube lying flat and the picture for a missing profile. Kits differ in
 * the box and the tool before it, and the other two are layered by hand from back to front.
 */
import { barcode } from '../../parts/barcode';
import { colour } from '../../parts/colours';
import { emptyList, pale } from '../../parts/emptyList';
import { type KitKind, kitBox, swab, tube } from '../../parts/kit';
import { plainMark } from '../../parts/mark';
import { groundShadow } from '../../parts/papers';
import { sign } from '../../parts/signs';
import { at, box, circle, clipped, type Drawing, ellipse, type Family, gradient, shape, stroke } from '../../parts/svg';
import { words } from '../../parts/words';

/** The box with what is taken for the sample before it. */
function kit(kind: KitKind): Drawing {
  // Just the child's kit shows a swab; the adult and the plain one share the tube. The swab's
  // shadow stands outside the scaling, while the tube's shrinks with it, from 13 to about 7.3.
  const tool =
    kind === 'kid'
      ? at(76, 83, groundShadow(9)) + at(76, 53, swab(), { scale: 0.6, turn: -90 })
      : at(76, 83, groundShadow(13) + tube(), { scale: 0.56 });
  // The tool's foot at 83 is lower than the box's at 76, and it is painted later, so it stands in
  // front.
  return () => at(36, 76, groundShadow(44) + kitBox(kind), { scale: 0.68 }) + tool;
}

const labelCode = 'TSR 4817 K930 265';
const stripes = [2, 1, 1, 3, 1, 2, 1, 1, 3, 2, 1, 1, 2, 3, 1, 1, 2, 1, 3, 1, 1, 2, 1, 2, 3, 1];

/** The tube lying flat; its label is as wide as the barcode that the scan animation covers. */
const lyingTube: Drawing = () => {
  // The same path fills the glass and clips the liquid, so the liquid follows the round end, whose
  // tip is at 287.
  const glass = 'M44 20H262A25 25 0 0 1 262 70H44Z';
  // The cap comes last and reaches to 50, hiding the glass's straight end at 44. Past the blue
  // strip the label runs from 88 to 220, hence the code's middle at 154.
  return (
    ellipse(156, 80, 132, 5, '#2d4f9e', { opacity: 0.14 }) +
    shape(glass, gradient(['#eef5ff', '#cfe0fb'])) +
    clipped(glass, box(200, 20, 100, 50, gradient(['#9bdcf7', '#5fb4ee'])) + ellipse(201, 45, 6, 25, '#c3ebfb')) +
    box(80, 20, 140, 50, colour.white) +
    stroke('M81 20.4H219M81 69.6H219', '#d5deee', 0.8) +
    box(80, 20, 8, 50, colour.blue) +
    at(101, 30, barcode(stripes, 2.3, 21)) +
    words(labelCode, 154, 63, { size: 9.6, colour: colour.ink, weight: 700, from: 'middle', spacing: 0.3 }) +
    stroke('M50 28H262', colour.white, 4, { opacity: 0.55 }) +
    box(8, 14, 42, 62, gradient(['#6a9bf7', colour.blue, '#3b6cd3']), 7) +
    stroke('M16 22V68M24 22V68M32 22V68M40 22V68', colour.white, 2, { opacity: 0.35 })
  );
};

/**
 * The card stands on y = 0. Its head band is clipped with the card's own corner radius of 12, or
 * square corners would stick out.
 */
const personCard =
  box(-52, -128, 104, 128, pale.paper, 12, { stroke: pale.edge, 'stroke-width': 1.2 }) +
  clipped('M-52-92V-116Q-52-128-40-128H40Q52-128 52-116V-92Z', box(-52, -128, 104, 36, pale.line)) +
  circle(0, -88, 24, pale.paper) +
  circle(0, -88, 20.5, pale.edge) +
  circle(0, -93, 7.4, pale.paper) +
  shape('M-14-75A14.4 12.4 0 0 1 14-75A20.5 20.5 0 0 1-14-75Z', pale.paper) +
  stroke('M-22-52H22M-34-38H34M-34-26H10', pale.line, 6) +
  at(39, -15, plainMark(pale.strong), { scale: 0.2 });

/**
 * The paper disc leaves a rim of 3 around the blue one, setting it off from the card.
 */
const plusDisc = circle(0, 0, 19, pale.paper) + circle(0, 0, 16, colour.lightBlue) + sign('plus', 15, colour.white);

/**
 * Scaled by 1.28 the card ends at about 66.6 and -163.8, so the plus at 64, -152 sits on its upper
 * right corner.
 */
export const kits: Family = {
  'saliva_adult_box.png': kit('adult'),
  'saliva_box.png': kit('plain'),
  'saliva_kid_box.png': kit('kid'),
  'ic_tube.png': lyingTube,
  'ic_no_profile.png': emptyList(at(0, 0, personCard, { scale: 1.28 }) + at(64, -152, plusDisc, { scale: 1.2 }), 70),
};

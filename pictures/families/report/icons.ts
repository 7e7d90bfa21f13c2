/*
 * Draws the small icons of the report and maps them to their picture names. Helpers such as
 * status, badge and advice take a sign or an icon name and return a Drawing, which turns a frame
 * into markup when it is called. Tab icons come from path data that tabIcon draws in an active and
 * a plain form, though advices is used in its plain form alone. Later markup lies over earlier
 * markup, so grounds come first and signs last.
 */
import { arrow, arrowHead, triangle } from '../../parts/arrows';
import { colour } from '../../parts/colours';
import { iconDrawing, inFrame, lined, lineIcon } from '../../parts/lineIcon';
import { disc, type Sign } from '../../parts/signs';
import { at, box, circle, clipped, type Drawing, type Family, shape, stroke } from '../../parts/svg';
import { type TabShape, tabIcon } from '../../parts/tabIcon';
import { softShadow } from '../../parts/things';

/** A disc with a white sign that fills its frame. */
const status =
  (sign: Sign, fill: string): Drawing =>
  ({ width, height }) =>
    at(width / 2, height / 2, disc(sign, width / 2 - 0.5, fill));

/** A small disc with a white edge, since it lies on the corner of a picture. */
const badge =
  (sign: Sign, fill: string): Drawing =>
  ({ width, height }) =>
    circle(width / 2, height / 2, width / 2, colour.white) + at(width / 2, height / 2, disc(sign, width / 2 - 1, fill));

/** Signs of the virus report: a line icon on a pale disc, crossed out where something is to be avoided. */
const advice =
  (icon: string, avoid = false): Drawing =>
  (frame) =>
    circle(frame.width / 2, frame.height / 2, frame.width / 2, colour.mistBlue) +
    inFrame(frame, lineIcon(icon, { colour: colour.deepBlue, weight: 1.6 }), 25) +
    (avoid
      ? stroke('M10.5 29.5L29.5 10.5', colour.mistBlue, 6) + stroke('M10.5 29.5L29.5 10.5', colour.softRed, 2.4)
      : '');

/**
 * A five-pointed star as one closed outline, its upper tip at 12, 3.2 on the middle axis.
 */
const highlights: TabShape = {
  body: 'M12.0 3.2L14.8 8.9L21.0 9.8L16.5 14.2L17.6 20.4L12.0 17.4L6.4 20.4L7.5 14.2L3.0 9.8L9.2 8.9Z',
};

/**
 * Two half arcs of radius 8 make a full circle round 10.8, 10.8, since one arc can't end where it
 * starts. The handle begins at 16.6, just outside the rim, which crosses the diagonal at 10.8 + 8
 * × 0.71, about 16.5.
 */
const discoveries: TabShape = {
  body: 'M2.8 10.8a8 8 0 1 0 16 0a8 8 0 1 0-16 0Z',
  inside: 'M7.8 6C7.8 9.6 13.8 12 13.8 15.6M13.8 6C13.8 9.6 7.8 12 7.8 15.6M8.6 6.9H13M8.6 14.7H13',
  beside: 'M16.6 16.6L21.2 21.2',
};

/**
 * The body holds two closed subpaths, a head of radius 3.6 and the shoulders below it; three lines
 * of unequal length stand to the right.
 */
const traits: TabShape = {
  body: 'M5 7.4a3.6 3.6 0 1 0 7.2 0a3.6 3.6 0 1 0-7.2 0ZM2.8 20.4V18.8A4.8 4.8 0 0 1 7.6 14H9.6A4.8 4.8 0 0 1 14.4 18.8V20.4Z',
  beside: 'M16.8 5.2H21.4M16.8 9.4H19.6M16.8 13.6H21.4',
};

/**
 * The arc's large flag sends it the long way round over the top; without it the bulb would shrink
 * to a shallow cap between 8.6 and 15.4.
 */
const advices: TabShape = {
  body: 'M8.6 16.4A6.6 6.6 0 1 1 15.4 16.4V17.8A1.2 1.2 0 0 1 14.2 19H9.8A1.2 1.2 0 0 1 8.6 17.8Z',
  beside: 'M10.4 21.8H13.6',
};

/**
 * Three paths on the icon grid: a box with open flaps, the outline of an eye above it, and a pupil
 * of radius 1.4 round 12, 7.5.
 */
const lookInside: Drawing = (frame) =>
  inFrame(
    frame,
    lined(
      '<path d="M3.5 13.5V19.5A1.5 1.5 0 0 0 5 21H19A1.5 1.5 0 0 0 20.5 19.5V13.5M3.5 13.5L1.8 17M20.5 13.5L22.2 17M3.5 13.5H7M17 13.5H20.5"/><path d="M4.5 7.5C6.3 4.9 8.8 3.5 12 3.5S17.7 4.9 19.5 7.5C17.7 10.1 15.2 11.5 12 11.5S6.3 10.1 4.5 7.5Z"/><path d="M10.6 7.5a1.4 1.4 0 1 0 2.8 0a1.4 1.4 0 1 0-2.8 0"/>',
      { colour: colour.ink },
    ),
  );

/** A round tab that grows out of the right edge of the screen. */
const contentsButton: Drawing = ({ width, height }) => {
  // Leaves 4 units free on the left and above and 6 below; the right side has no margin because
  // the tab meets the frame's edge there.
  const [left, top, bottom] = [4, 4, height - 6];
  // Half the tab's height makes its left end a true half circle. A frame 46 high gives top 4,
  // bottom 40 and radius 18.
  const radius = (bottom - top) / 2;
  // Runs from the right edge along the top, then down the arc; its sweep flag of 0 makes it bulge
  // to the left instead of biting into the tab.
  const outline = `M${width} ${top}H${left + radius}A${radius} ${radius} 0 0 0 ${left + radius} ${bottom}H${width}Z`;
  // The clip keeps the shadow from spilling past the frame. The icon, scaled from 24 to 22, is
  // raised by 11 to centre it, but moved left by just 8.5, so it sits 2.5 right of the arc's
  // centre.
  return (
    clipped(`M0 0H${width}V${height}H0Z`, softShadow(outline, 1.5, 1.6, 0.3)) +
    shape(outline, colour.blue) +
    at(left + radius - 8.5, top + radius - 11, lineIcon('list', { colour: colour.white, weight: 2.1 }), {
      scale: 22 / 24,
    })
  );
};

/** A man's chest in the calm blue of a finding that is neither good nor bad. */
const mansChest: Drawing = () => {
  // Four open lines: both sides from neck to arm, then the inner edges of both arms. Left and
  // right mirror each other round x = 17.5, so paired x values add up to 35, as 13.4 and 21.6 do.
  const outline =
    'M13.4 3.5V6.2C13.4 8.4 5.8 8 4.4 11.6C3.2 14.8 2.6 20 2.4 24.6M21.6 3.5V6.2C21.6 8.4 29.2 8 30.6 11.6C31.8 14.8 32.4 20 32.6 24.6M8.6 15.4C9.4 20 9.6 26 9 31.5M26.4 15.4C25.6 20 25.4 26 26 31.5';
  // Repeats the outline's curves as one closed path, the right side in reverse. It cuts from each
  // shoulder to the armpit, which leaves the arms unfilled. A change to the outline must be made
  // here too.
  const body =
    'M13.4 3.5V6.2C13.4 8.4 5.8 8 4.4 11.6L8.6 15.4C9.4 20 9.6 26 9 31.5H26C25.4 26 25.6 20 26.4 15.4L30.6 11.6C29.2 8 21.6 8.4 21.6 6.2V3.5Z';
  // The fill goes first so that the lines stay at full width over its edge.
  return (
    shape(body, colour.paleBlue) +
    stroke(outline, colour.blue, 1.8) +
    stroke('M11.2 18.4C12.8 20.6 16 20.4 17.5 18.2C19 20.4 22.2 20.6 23.8 18.4M17.5 22.4V27', colour.blue, 1.5)
  );
};

/**
 * Sizes mostly follow the frame: a badge 20 wide gets a white disc of radius 10 under a coloured
 * one of 9, which leaves a ring of 1. The slash of advice and the red dot of ic_ards have fixed
 * places instead and suit a frame of 40 by 40: the slash runs from 10.5 to 29.5, centred on 20.
 * Under both lies a wider mark in the disc's colour, which cuts a gap into the icon.
 */
export const icons: Family = {
  'ic_test_beneficial.png': status('plus', '#89bc2e'),
  'ic_test_harmful.png': status('warning', '#f97b16'),
  'ic_test_normal.png': status('bar', '#00a2ed'),
  'ic_test_risk.png': status('triangle', '#e7001d'),
  'ic_should_do.png': status('tick', colour.deepBlue),
  'ic_should_avoid.png': status('cross', '#e4583a'),
  'protective_icon.png': badge('tick', colour.freshGreen),
  'harmful_icon.png': badge('warning', colour.orange),
  'pathogenic_icon.png': badge('warning', colour.red),

  'ic_highlights_active_tab.png': tabIcon(highlights, true),
  'ic_highlight_tab.png': tabIcon(highlights, false),
  'ic_discoveries_active_tab.png': tabIcon(discoveries, true),
  'ic_discoveries_tab.png': tabIcon(discoveries, false),
  'ic_traits_active_tab.png': tabIcon(traits, true),
  'ic_traits_tab.png': tabIcon(traits, false),
  'ic_advices_tab.png': tabIcon(advices, false),

  'ic_drop_down.png': (frame) => arrowHead(frame, 'down', colour.ink),
  'ic_right_arrow.png': ({ width, height }) => at(width / 2, height / 2, arrow(width, 'right', colour.ink, 1.6)),
  'up_arrow.png': ({ width, height }) => at(width / 2, height / 2, triangle(width, height, 'up', '#434343')),
  'btnRight.png': contentsButton,
  'BreastMale.png': mansChest,

  'ic_average.png': ({ width, height }) =>
    box(2, height / 2 - 3, width - 4, 6, '#c6effa', 3) + box(2, height / 2 - 3, (width - 4) / 2, 6, '#19bbec', 3),
  'ic_dangerous.png': iconDrawing('alert-triangle', '#e62958'),
  'ic_see_what_inside.png': lookInside,
  'ic_population.png': iconDrawing('users-group', colour.ink),
  'noun_report_2120987.png': iconDrawing('file-text', colour.ink),
  'ic_covid.png': advice('virus'),
  'ic_protect.png': advice('shield-check'),
  'ic_mask.png': advice('face-mask'),
  'ic_animals.png': advice('paw', true),
  'ic_travel.png': advice('plane', true),
  'ic_ards.png': (frame) =>
    advice('lungs')(frame) + circle(25.5, 24.5, 3.6, colour.mistBlue) + circle(25.5, 24.5, 2.5, colour.softRed),
};

/*
 * Draws three illustrated panels about breast cancer risk and maps them to their picture names.
 * Small parts are first built as markup strings, then placed into panels by at, whose offsets are
 * those of the part's own 0, 0. The panels are put together while the module loads, so pills,
 * relatives and risingLine must stay above the panels that read them.
 */
import { colour } from '../../parts/colours';
import { figure } from '../../parts/figure';
import { apple, waterGlass } from '../../parts/food';
import { face, medallion } from '../../parts/medallion';
import { clipboard } from '../../parts/papers';
import { people } from '../../parts/people';
import { panel, skyWindow } from '../../parts/places';
import { halvedSilhouette, silhouette } from '../../parts/silhouettes';
import { solid } from '../../parts/solid';
import {
  at,
  box,
  boxPath,
  circle,
  curve,
  type Drawing,
  type Family,
  gradient,
  type Point,
  shape,
  stroke,
} from '../../parts/svg';
import { plant } from '../../parts/things';

/**
 * Two rows of three pills round 0, 0: the remainder gives the column, the whole quotient the row.
 * Index 4 gives x = 0 and y = 5, the middle of the lower row.
 */
const pills = [0, 1, 2, 3, 4, 5]
  .map((index) => circle(-10 + (index % 3) * 10, -5 + Math.floor(index / 3) * 10, 3.6, '#ff9db0'))
  .join('');

/**
 * The stroke ties both silhouettes together at y = -16, and its stem rises from there to -21,
 * towards nobody in particular.
 */
const relatives =
  at(-13, -6, silhouette('man', colour.lightBlue, colour.white), { scale: 0.5 }) +
  at(13, -6, halvedSilhouette('woman', colour.navy, colour.lightBlue, colour.white), { scale: 0.5 }) +
  stroke('M-13-12V-16H13V-12M0-16V-21', '#9dbbf2', 2);

/** What raises the risk: age, family, hormones and the way of life round one woman. */
const factors: Drawing = panel(
  circle(169, 120, 84, '#d9e7ff') +
    stroke('M84 66Q110 74 124 92M84 158Q106 156 122 146M254 66Q228 74 214 92M254 158Q232 156 216 146', '#9dbbf2', 2.6, {
      'stroke-dasharray': '0.1 6',
    }) +
    at(169, 268, figure(people.woman, { mood: 'calm', leftHand: [-4, -164] }), { scale: 0.9 }),
  at(58, 60, face(people.grandmother, 29, '#ffe7cf')) +
    at(58, 160, medallion(29, '#d6f2e3', relatives)) +
    at(
      280,
      60,
      medallion(
        29,
        '#ffe3e9',
        at(0, 0, solid(boxPath(-17, -12, 34, 24, 5), '#f4f7fe', { depth: 1.6 }) + pills, { turn: -12 }),
      ),
    ) +
    at(
      280,
      160,
      medallion(29, '#fff0c4', at(-8, 16, apple(), { scale: 0.86 }) + at(13, 16, waterGlass(), { scale: 0.82 })),
    ),
);

/**
 * Points run from left to right with y growing downwards, so -78 is the highest. The fourth point,
 * 84, -44, is repeated by hand as the ring in risingRisk; move both together.
 */
const risingLine: readonly Point[] = [
  [0, -6],
  [28, -12],
  [56, -22],
  [84, -44],
  [110, -78],
];

/**
 * The curve is used twice: closed by V0H0Z down to the baseline for the filled area, then open for
 * the line itself. The ring comes last so that its white middle covers the line.
 */
const risingRisk: Drawing = panel(
  at(
    94,
    262,
    figure(people.woman, { mood: 'calm', faces: 0.7, rightHand: [54, -172], hands: ['hanging', 'pointing'] }),
    { scale: 0.86 },
  ),
  at(
    178,
    170,
    box(-14, -122, 146, 140, colour.white, 14) +
      shape(`${curve(risingLine)}V0H0Z`, gradient(['#ffb38a/0.7', '#ffb38a/0.1'])) +
      stroke(curve(risingLine), colour.deepOrange, 4) +
      stroke('M0-100V0H118', '#b9cdf2', 3) +
      circle(84, -44, 6.5, colour.white, { stroke: colour.deepOrange, 'stroke-width': 3.4 }),
  ),
);

/**
 * The clipboard is handed over separately as the panel's second part; both people reach inwards,
 * with hands and faces mirrored towards it.
 */
const whatCanIDo: Drawing = panel(
  at(169, 66, skyWindow(), { scale: 0.8 }) +
    at(30, 206, plant(), { scale: 1 }) +
    at(90, 256, figure(people.woman, { faces: 0.6, rightHand: [36, -150] }), { scale: 0.82 }) +
    at(254, 256, figure(people.doctor, { faces: -0.6, leftHand: [-44, -158] }), { scale: 0.82 }),
  at(171, 136, clipboard('checks'), { scale: 0.98 }),
);

export const breastCancer: Family = {
  'Mammo_Illustration_M.png': factors,
  'Mammo_Illustration_Risk.png': risingRisk,
  'TMammo_Illustration_WCIDM.png': whatCanIDo,
};

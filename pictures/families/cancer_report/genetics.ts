/*
 * Draws four pictures about genes: a changed chromosome in its cell, a family tree, a comparison
 * of helices and a targeted medicine. Small parts are built as strings around their own origin,
 * then moved, turned and scaled with `at`. Later strings cover earlier ones, so the order of
 * joining is the order of depth. Deep orange marks the changed place in the three helix pictures;
 * the family tree uses navy halves instead.
 */
import { colour } from '../../parts/colours';
import { helix } from '../../parts/helix';
import { lens } from '../../parts/lens';
import { groundShadow } from '../../parts/papers';
import { halvedSilhouette, type Silhouette, silhouette } from '../../parts/silhouettes';
import { solid } from '../../parts/solid';
import {
  at,
  box,
  boxPath,
  circle,
  circlePath,
  clipped,
  type Drawing,
  ellipse,
  type Family,
  shape,
  stroke,
} from '../../parts/svg';

const ground = ({ width, height }: { width: number; height: number }) => box(0, 0, width, height, colour.white);

/** A chromosome as two bound rods, 60 high, its middle on 0, 0; one band differs. */
function chromosome(changed?: string): string {
  // One closed path, the same on both sides of both axes, so it can be turned around 0, 0 without
  // drifting from its place.
  const rod =
    'M-4-3C-10-14-20-20-19-27C-18-34-8-34-5-27C-3-21-2-14 0-5C2-14 3-21 5-27C8-34 18-34 19-27C20-20 10-14 4-3V3C10 14 20 20 19 27C18 34 8 34 5 27C3 21 2 14 0 5C-2 14-3 21-5 27C-8 34-18 34-19 27C-20 20-10 14-4 3Z';
  // Three arms carry two bands and the lower right arm only one, which leaves y 21 to 24.6 there
  // free for `mark`. The outer ends reach beyond the widest part of the rod.
  const bands = stroke(
    'M-22-19L-4-25M4-25L22-19M-22 22L-4 24M-18-11L-2-15M2-15L18-11M4 17L22 13M-20 13L-2 15',
    '#ffffff',
    3,
    { opacity: 0.45, 'stroke-linecap': 'butt' },
  );
  // Wider than a band, 5.4 against 3, and fully opaque. Without a colour it is an empty string,
  // and that arm simply keeps its single band.
  const mark = changed ? stroke('M4 24.6L23 21', changed, 5.4, { 'stroke-linecap': 'butt' }) : '';
  return solid(rod, '#8a7fe0', { on: bands + mark, depth: 3 });
}

/** From the cell to its chromosome and to the one changed rung of the helix. */
const geneticFactor: Drawing = (frame) => {
  // Centred on 0, 0. Each row of the list is x, y and radius; all rows have three numbers, so the
  // zero defaults do not take effect. The white disc under the translucent blue one keeps the
  // cell's own colour from showing through. Only the third chromosome is marked, at 10, 12.
  const cell =
    circle(0, 0, 62, '#d8e6ff') +
    circle(0, 0, 62, 'none', { stroke: '#a9c7fb', 'stroke-width': 3 }) +
    [
      [-38, -26, 8],
      [-44, 8, 5],
      [30, -42, 6],
      [-14, 48, 7],
      [38, 34, 5],
      [-28, 34, 4],
    ]
      .map(([x = 0, y = 0, r = 0]) => circle(x, y, r, '#b9d1fb'))
      .join('') +
    circle(4, 0, 31, '#ffffff') +
    circle(4, 0, 31, '#7ca7f4', { opacity: 0.34 }) +
    at(-8, -4, chromosome(), { scale: 0.32, turn: -18 }) +
    at(12, -10, chromosome(), { scale: 0.3, turn: 30 }) +
    at(10, 12, chromosome(colour.deepOrange), { scale: 0.34, turn: 8 }) +
    at(-8, 14, chromosome(), { scale: 0.26, turn: 60 });
  // The wedges tie the three stages together by position. The marked chromosome in the cell lies
  // at 82 + 10, 112 + 12, that is 92, 124, and the first wedge starts at 93, 124. The second
  // starts at x 196 between y 132 and 138, on the orange band of the enlarged chromosome. Moving a
  // stage means moving its wedge too. Only the background follows the frame size.
  return (
    ground(frame) +
    box(10, 14, frame.width - 20, frame.height - 28, '#f1f6ff', 24) +
    at(82, 112, cell) +
    shape('M93 124L172 63V157Z', '#ffffff', { opacity: 0.62 }) +
    circle(178, 110, 48, colour.white) +
    circle(178, 110, 48, 'none', { stroke: '#a9c7fb', 'stroke-width': 3 }) +
    at(176, 110, chromosome(colour.deepOrange), { scale: 1.16 }) +
    shape('M196 132L262 52V178L196 138Z', '#dfeaff', { opacity: 0.9 }) +
    circle(272, 111, 31, '#ffe4cf') +
    at(272, 111, helix(164, { width: 48, turn: 82, weight: 6.4, marked: { rung: 0, colour: colour.deepOrange } }))
  );
};

/**
 * `x` is the centre of the person's circle; the height belongs to the whole generation.
 */
type Relative = { readonly who: Silhouette; readonly x: number; readonly carries: boolean };

/** Three generations; those who carry the variant are half dark, as the client's legend shows them. */
const familialRisk: Drawing = (frame) => {
  // Neighbours stand 80 apart, so circles of this radius leave a gap of 18.
  const radius = 31;
  // Each entry pairs a row's y with its people. These positions are repeated in `lines`, so both
  // must change together.
  const generations: readonly (readonly [number, readonly Relative[]])[] = [
    [
      40,
      [
        { who: 'man', x: 129, carries: true },
        { who: 'woman', x: 209, carries: false },
      ],
    ],
    [
      130,
      [
        { who: 'man', x: 89, carries: false },
        { who: 'woman', x: 169, carries: true },
        { who: 'man', x: 249, carries: false },
      ],
    ],
    [
      220,
      [
        { who: 'woman', x: 49, carries: false },
        { who: 'man', x: 129, carries: true },
        { who: 'woman', x: 209, carries: true },
        { who: 'man', x: 289, carries: false },
      ],
    ],
  ];
  // Runs from centre to centre. A line down to children starts midway between the parents: 129 and
  // 209 give 169, then 169 and 249 give 209.
  const lines =
    'M129 40H209M169 40V130M89 130V93A8 8 0 0 1 97 85H169M169 130H249M209 130V220M129 220V175M49 220V183A8 8 0 0 1 57 175H281A8 8 0 0 1 289 183V220';
  const person = ({ who, x, carries }: Relative, y: number) => {
    // Carriers get the same two colours as the others, plus navy for the dark half.
    const body = carries
      ? halvedSilhouette(who, colour.navy, colour.lightBlue, colour.white)
      : silhouette(who, colour.lightBlue, colour.white);
    // The same radius serves for the disc and the clip, so the enlarged body is cut exactly at the
    // disc's edge.
    return at(
      x,
      y,
      circle(0, 0, radius, '#e3edff') + clipped(circlePath(0, 0, radius), at(0, -23, body, { scale: 1.14 })),
    );
  };
  // The lines come first, so the discs hide their ends. Both joins are needed to get one string
  // without commas.
  return (
    ground(frame) +
    stroke(lines, '#b9cdf2', 3) +
    generations.map(([y, relatives]) => relatives.map((relative) => person(relative, y)).join('')).join('')
  );
};

/** Helices side by side; the glass finds the one that differs. */
const knowMutations: Drawing = (frame) => {
  // Shared by all three helices, so that none differs until the glass is over the middle one.
  const plain = { width: 30, turn: 66, weight: 4.6 } as const;
  // Drawn inside the lens only, and the only helix here with a marked rung. The whole lens is then
  // scaled by 1.5.
  const enlarged = helix(64, { width: 30, turn: 64, weight: 4.8, marked: { rung: 0, colour: colour.deepOrange } });
  return (
    ground(frame) +
    circle(100, 100, 92, '#e9f1ff') +
    at(46, 100, helix(132, plain)) +
    at(100, 100, helix(132, plain)) +
    at(154, 100, helix(132, plain)) +
    at(100, 96, lens(enlarged), { scale: 1.5 })
  );
};

/** A capsule, 40 long, its middle on 0, 0. */
function capsule(fill: string): string {
  // The corner radius is half the height, which makes round ends. The coloured box starts at x 0,
  // so the left half stays white, and it overhangs the other edges.
  return (
    solid(boxPath(-20, -8.5, 40, 17, 8.5), colour.white, { on: box(0, -9, 22, 18, fill), depth: 3 }) +
    stroke('M-12-4H13', '#ffffff', 2.4, { opacity: 0.6 })
  );
}

/** An infusion bag 40 wide; its tube begins on 0, 30. */
const infusion =
  stroke('M0-34V-44', '#8fa6d3', 3) +
  solid('M-20-28Q-20-34-14-34H14Q20-34 20-28V12C20 22 10 24 4 30H-4C-10 24-20 22-20 12Z', '#f4f8ff', {
    on: box(-24, -10, 48, 44, '#8fd3f5') + ellipse(0, -10, 20, 2.6, '#bfe6fa'),
    depth: 3,
  }) +
  box(-10, -24, 20, 9, colour.white, 2) +
  stroke('M0-23.6V-15.4M-4.1-19.5H4.1', colour.softRed, 2.4);

/**
 * Has no fill, so the helix stays visible inside. The two rings share the helix's position, 142,
 * 100, the outer one fainter.
 */
const ring = (radius: number, opacity: number) =>
  circle(0, 0, radius, 'none', { stroke: colour.deepOrange, 'stroke-width': 3, opacity });

/** Medicine that aims at one marked place of the helix; the helix stands free. */
const targetedTreatment: Drawing = (frame) =>
  ground(frame) +
  circle(100, 100, 92, '#e9f1ff') +
  at(36, 166, groundShadow(18)) +
  stroke('M36 165V34Q36 26 44 26H62', '#8fa6d3', 4) +
  stroke('M24 166H48', '#8fa6d3', 4.6) +
  at(62, 70, infusion) +
  stroke('M62 101C62 116 76 112 92 106', '#8fc9ee', 3.4) +
  at(72, 152, capsule(colour.softRed), { turn: -30, scale: 0.95 }) +
  at(92, 170, capsule(colour.blue), { turn: 12, scale: 0.72 }) +
  stroke('M93 140L108 127', colour.softRed, 3, { 'stroke-dasharray': '0.1 6.4' }) +
  at(142, 100, helix(148, { width: 40, turn: 74, weight: 6, marked: { rung: 0, colour: colour.deepOrange } })) +
  at(142, 100, ring(29, 1) + ring(39, 0.35));

export const genetics: Family = {
  'Genetic_Factor.png': geneticFactor,
  'Familial_Risk.png': familialRisk,
  'WCID_KnowMutations.png': knowMutations,
  'Specific_Treatment.png': targetedTreatment,
};

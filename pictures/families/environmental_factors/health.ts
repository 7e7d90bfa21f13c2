/*
 * Markup for illnesses, habits and harmful substances. The two livers are drawn round their own
 * origin and are placed by the caller; the other exported pictures already use the coordinates of
 * the caller's disc, with its middle on 80, 80 and a radius of 74. Two of them clip to that same
 * circle, so a change to the disc must be made here too. Pieces are painted from back to front,
 * and small parts such as germs, pills and drops are drawn round 0, 0 before they are placed.
 */
import { colour } from '../../parts/colours';
import { skin } from '../../parts/head';
import { lens } from '../../parts/lens';
import { calendarPage } from '../../parts/papers';
import { silhouette } from '../../parts/silhouettes';
import { solid } from '../../parts/solid';
import {
  at,
  box,
  boxPath,
  circle,
  circlePath,
  clipped,
  curve,
  ellipse,
  type Point,
  shape,
  stroke,
} from '../../parts/svg';
import { words } from '../../parts/words';
import { liver, stomach } from './organs';

export function fattyLiver(): string {
  // Each row holds x, y and radius. The gleam scales with the drop: the one at -24, 6 with radius
  // 8.5 has its gleam at -26.55, 3.28 with radius 2.55.
  const drops = [
    [-40, -6, 6],
    [-27, -18, 7.5],
    [-24, 6, 8.5],
    [-38, 14, 5],
    [-8, -6, 6.5],
    [-10, 17, 5.5],
    [1, -24, 5],
    [5, 5, 4.4],
    [23, -19, 6],
    [27, -6, 4],
    [41, -18, 4.6],
    [-12, -28, 3.6],
  ]
    .map(
      ([x = 0, y = 0, r = 0]) =>
        circle(x, y, r, '#ffd564') + circle(x - r * 0.3, y - r * 0.32, r * 0.3, '#ffffff', { opacity: 0.8 }),
    )
    .join('');
  return liver(drops, '#e29a72');
}

/** Scars draw the surface into knots and make the edge uneven. */
export function scarredLiver(): string {
  // The points go round the outline from the left, over the top to the right and back below.
  // `curve` joins them in this order and closes the line, so a new point belongs between its
  // neighbours. The small steps in and out make the uneven edge.
  const edge: readonly Point[] = [
    [-54, -4],
    [-50, -15],
    [-51, -22],
    [-41, -28],
    [-33, -35],
    [-24, -33],
    [-13, -38],
    [-3, -33.5],
    [8, -36],
    [17, -31],
    [28, -33],
    [36, -28],
    [47, -28.5],
    [54, -22],
    [55, -13],
    [47, -7],
    [39, -5],
    [32, 1],
    [23, 1],
    [17, 8],
    [8, 9],
    [4, 17],
    [-5, 19],
    [-10, 28],
    [-20, 28],
    [-29, 34],
    [-38, 28],
    [-46, 26],
    [-48, 16],
    [-55, 9],
  ];
  // Each row holds x, y and radius. A dark ellipse goes first, slightly larger and moved down to
  // the right, so that only its edge shows as a shadow round the knot; the faint gleam comes last.
  const knots = [
    [-42, -13, 9.5],
    [-41, 8, 9],
    [-29, 23, 8],
    [-27, -25, 8],
    [-22, -5, 10.5],
    [-14, 15, 8],
    [-6, -25, 9],
    [0, -5, 8.5],
    [13, -23, 8],
    [17, -7, 6.5],
    [30, -21, 7.5],
    [33, -7, 5],
    [46, -18, 6],
  ]
    .map(
      ([x = 0, y = 0, r = 0]) =>
        ellipse(x + 0.8, y + 1.6, r * 1.08, r, '#8c4a4c', { opacity: 0.2 }) +
        ellipse(x, y, r * 1.04, r * 0.94, '#d98678') +
        ellipse(x - r * 0.25, y - r * 0.35, r * 0.45, r * 0.28, '#ffffff', { opacity: 0.13 }),
    )
    .join('');
  // The scars are one path on purpose: a single stroke is painted once, so places where lines meet
  // do not grow denser at an opacity of 0.75.
  const scars = stroke(
    'M-55 1C-42-4-36-2-33 8C-31 15-24 17-20 28M-33 8C-26 3-14 9-9 5C-3 1 3 3 8 10M-16-38C-17-30-12-24-13-15C-14-8-10-1-9 5M-13-15C-2-17 8-13 21-14C31-15 40-11 54-13M21-14C24-8 22-2 25 2M21-33C19-26 23-20 21-14M-13-15C-22-17-34-14-51-20',
    '#f3d3bf',
    1.5,
    { opacity: 0.75 },
  );
  // The green shape is painted first, and the liver covers its upper part.
  return (
    at(-8, 27, shape('M-6-8C6-10 12 2 8 9C4 15-6 14-9 6C-11 0-10-7-6-8Z', '#8fc08a')) +
    solid(curve(edge, true), '#d07a6c', { on: knots + scars, depth: 4 })
  );
}

/** A rod with tails, 26 long, its middle on 0, 0. */
function bacterium(): string {
  // The tails start at about -11, inside the rod that begins at -13, so the body painted over them
  // hides their roots.
  return (
    stroke('M-11-1C-17-6-18 1-24-4M-11 2C-17-1-18 7-25 4M-10 4C-14 6-16 12-22 11', '#3f9c8c', 1.5) +
    solid(boxPath(-13, -5.5, 26, 11, 5.5), '#5fc3b0', { depth: 2.4 }) +
    circle(-5, 0, 1.2, '#2f8475') +
    circle(1, 1, 1.2, '#2f8475') +
    circle(7, -1, 1.2, '#2f8475')
  );
}

export function germsInStomach(): string {
  // The two germs are laid out round the middle of the lens, which is then placed as a whole over
  // the stomach.
  const germs = at(2, -10, bacterium(), { turn: -18, scale: 0.8 }) + at(5, 8, bacterium(), { turn: 12, scale: 0.8 });
  return at(77, 76, stomach(), { scale: 1.02 }) + at(101, 98, lens(germs, '#fdeae6'));
}

/** A hand from the right with its index finger stretched out; the finger's tip lies on 0, 0. */
const pricked = (() => {
  const { plain, shade } = skin.warm;
  const curled = [
    [20, 46],
    [31, 49],
    [42, 55],
  ].map(([y, x]) => stroke(`M${x} ${y}H80`, shade, 15) + stroke(`M${x} ${y}H80`, plain, 13.4));
  // The stretched finger starts at x 8 with a width of 16, so its round end reaches back 8 to the
  // tip at about x 0.
  return (
    shape('M52-8H110V52H58Z', plain) +
    curled.join('') +
    stroke('M8 3Q34 4 70 6', plain, 16) +
    stroke('M1.6 7.4A8 8 0 0 0 8 11Q30 12 48 13', shade, 1.6) +
    shape('M2-2.4C5-5.4 12-5.2 17-4.4V1.4C11 2 4.6 2 2-2.4Z', '#fde9dd')
  );
})();

/** A meter with a strip, and a finger that gives a drop of blood. */
export function sugarMeter(): string {
  // The bars share a bottom at y 12, so each begins at 12 less its height: 8 high gives 4 to 12.
  // The fourth, also the tallest, is the orange one.
  const bars = [8, 13, 10, 16, 12]
    .map((tall, index) => box(-19 + index * 8.4, 12 - tall, 5, tall, index === 3 ? colour.orange : '#9cc0ff', 1.4))
    .join('');
  // The strip ends at y 40 and the meter begins at 38, so the meter, painted later, covers the
  // strip's lower end. The hand reaches far past the disc and is clipped to it. The drop of blood
  // comes last and spans x 65.5 to 78.5, between the strip's edge at 68 and the finger.
  return (
    at(
      62,
      78,
      box(-6, -64, 12, 26, '#ffffff', 2, { stroke: '#c4d4f2', 'stroke-width': 1 }) + box(-6, -64, 12, 7, '#f5b4bd', 2),
    ) +
    at(
      62,
      84,
      solid(boxPath(-32, -46, 64, 92, 17), colour.blue, { depth: 5 }) +
        box(-25, -37, 50, 46, colour.white, 7) +
        words('6.8', -1, -13.6, { size: 19, colour: colour.navy, weight: 800, from: 'middle' }) +
        at(0, -6, bars, { scale: 0.82 }) +
        circle(-12, 27, 7.5, '#ffffff', { opacity: 0.9 }) +
        circle(12, 27, 7.5, '#ffffff', { opacity: 0.45 }),
    ) +
    clipped(circlePath(80, 80, 74), at(86, 33, pricked, { turn: 8 })) +
    at(
      72,
      31,
      shape('M0-9C4-3 6.5 0 6.5 3.6A6.5 6.5 0 0 1-6.5 3.6C-6.5 0-4-3 0-9Z', '#e5485d') +
        circle(-2, 3.4, 1.5, '#fff', { opacity: 0.7 }),
    )
  );
}

/**
 * Scaled about 0, 0, which lies inside the drop, so it keeps its place at another size.
 */
const drop = (size: number) =>
  at(0, 0, shape('M0-6C2.6-2 4.4 0 4.4 2.4A4.4 4.4 0 0 1-4.4 2.4C-4.4 0-2.6-2 0-6Z', '#ee5f78'), { scale: size });

export function cycleCalendar(): string {
  // The four drops stand at -24, -8, 8 and 24, evenly about the middle of the pink band.
  const days = [0, 1, 2, 3].map((day) => at(-24 + day * 16, -4.4, drop(1.12))).join('');
  return at(80, 80, calendarPage() + box(-34.5, -12, 69, 15.6, '#fde0e5', 7) + days, { scale: 1.36 });
}

export function hormones(): string {
  // Three rows of five. Index 7 is the middle pill: column 2 and row 1 give x 0 and y 0, so the
  // pack can turn about its centre.
  const pills = Array.from({ length: 15 }, (_, index) => {
    const [x, y] = [-21 + (index % 5) * 10.5, -12 + Math.floor(index / 5) * 12];
    // The first four pills turn grey and get a weaker gleam.
    const taken = index < 4;
    return (
      circle(x, y, 4, taken ? '#c6d3ec' : '#ff9db0') +
      circle(x - 1, y - 1.2, 1.3, '#ffffff', { opacity: taken ? 0.3 : 0.8 })
    );
  }).join('');
  const patch = boxPath(-17, -17, 34, 34, 9);
  // At a scale of 2.75 the silhouette would spill over the disc, hence the clip. The pack and the
  // patch are painted over it unclipped, so they have to fit within the disc themselves.
  return (
    clipped(circlePath(80, 80, 74), at(80, 22, silhouette('woman', '#a6c3f8', '#f4f8ff'), { scale: 2.75 })) +
    at(58, 112, solid(boxPath(-29, -21, 58, 42, 7), '#eef3fc', { depth: 2.4, light: 0.9 }) + pills, { turn: -8 }) +
    at(
      112,
      104,
      solid(patch, '#f3c6a4', { depth: 2.4 }) +
        shape(boxPath(-10, -10, 20, 20, 5), '#fbe3d0') +
        [-4, 0, 4].map((x) => [-4, 0, 4].map((y) => circle(x, y, 0.9, '#e0a47c')).join('')).join(''),
      { turn: 12 },
    )
  );
}

export function cigarette(): string {
  // Each entry holds a path, a line width and an opacity. The first path begins at 112, 70, just
  // above the glowing tip, so it must move along with the cigarette.
  const smoke: readonly (readonly [string, number, number])[] = [
    ['M112 70C104 60 122 52 113 40C106 30 118 24 112 14', 6, 0.75],
    ['M122 68C116 58 130 50 124 40', 4, 0.6],
  ];
  const embers: Point[] = [
    [0, 0],
    [2.4, 2.6],
  ];
  // The cigarette is drawn with its tip near 0, 0 and turned about that point. A turn of -24
  // lowers the other end: x -74 lands at about 44, 106, in the tray. It is painted last so that it
  // lies over the rim.
  return (
    smoke.map(([path, weight, opacity]) => stroke(path, '#b6c3dc', weight, { opacity })).join('') +
    at(
      80,
      112,
      shape('M-52-14H52C50 10 34 18 0 18S-50 10-52-14Z', '#a9c3f3') +
        shape('M6 18C34 17 50 8 52-14H40C38 6 26 15 6 18Z', '#22305f', { opacity: 0.1 }),
    ) +
    ellipse(80, 98, 52, 14, '#d3e2fc') +
    ellipse(80, 99, 42, 9.6, '#8ba9e2') +
    ellipse(76, 101, 22, 4.6, '#c9d0dc') +
    at(
      112,
      76,
      box(-74, -6.5, 24, 13, '#f0a85c', 2) +
        box(-52, -6.5, 46, 13, '#ffffff') +
        box(-52, -6.5, 2.4, 13, '#e6b04e') +
        box(-74, 1, 68, 5.5, '#22305f', 2, { opacity: 0.09 }) +
        shape('M-6-6.5H-1Q2-4 1 0T-1 6.5H-6Z', '#8d96a8') +
        shape('M-6-6.5H-3.4Q-1.4-3-2.4 0T-3.4 6.5H-6Z', '#f2734a') +
        embers.map(([x, y]) => circle(x - 3, y - 1, 1, '#ffd564')).join(''),
      { turn: -24 },
    )
  );
}

export function toxins(): string {
  const drum = 'M-30-74V0C-30 6-16 10 0 10S30 6 30 0V-74Z';
  // The yellow square is centred on 0, 0 before its own rotation, so it becomes a diamond without
  // leaving its place; its corners then reach about 15.6 from the middle.
  const bands =
    box(-32, -52, 64, 5, '#ffffff', 0, { opacity: 0.3 }) +
    box(-32, -18, 64, 5, '#ffffff', 0, { opacity: 0.3 }) +
    at(
      0,
      -32,
      box(-11, -11, 22, 22, '#ffd24f', 3, { transform: 'rotate(45)' }) +
        stroke('M0-7V2', colour.ink, 3) +
        circle(0, 7, 1.8, colour.ink),
    );
  const mask = 'M0-24C14-24 26-12 28 2C29 14 16 24 0 24S-29 14-28 2C-26-12-14-24 0-24Z';
  // `side` is -1 or 1 and only mirrors the position, to x -25 or 25; the filter itself looks the
  // same on both sides.
  const filter = (side: number) =>
    at(
      side * 25,
      9,
      circle(0, 0, 12.5, '#5d6c98') + circle(0, 0, 9, '#8796c2') + stroke('M-5-3H5M-6 0.6H6M-5 4H5', '#5d6c98', 1.5),
    );
  // The ellipses at -74 cover the drum's flat upper edge and turn it into a round lid. On the mask
  // the straps go first, so that their inner ends vanish behind it, and the filters go last, over
  // its edges.
  return (
    at(
      58,
      116,
      solid(drum, '#4f86d9', { on: bands, depth: 6 }) +
        ellipse(0, -74, 30, 9, '#86b0f0') +
        ellipse(0, -74, 24, 6.4, '#6a9be6') +
        ellipse(11, -74, 4.6, 1.9, '#3c68b3'),
    ) +
    at(
      108,
      106,
      stroke('M-24-10C-38-18-38-30-26-34M24-10C38-18 38-30 26-34', '#ffb35c', 3.4) +
        solid(mask, '#dfe7f6', { depth: 4 }) +
        stroke('M0-20C-4-12-6-6-6 0M0-20C4-12 6-6 6 0', '#b9c6e0', 1.6) +
        circle(0, 9, 7, '#aab9d8') +
        circle(0, 9, 4, '#8192b8') +
        filter(-1) +
        filter(1),
    )
  );
}

/*
 * Food and drink as strings of SVG markup, ready to be placed by the caller. As y grows downwards,
 * things that stand on 0, 0 are drawn with negative y, while flat ones such as ham, bacon, the
 * board and the pan have their middle there. Pieces are painted from back to front, so the order
 * of the joined strings decides what hides what. Outlines that serve both as a shape and as a clip
 * are kept in one constant, so that the two cannot drift apart.
 */
import { solid } from '../../parts/solid';
import { at, box, boxPath, circle, clipped, ellipse, gradient, shape, stroke } from '../../parts/svg';

/** Each piece stands on 0, 0 unless told otherwise. */

export function wineBottle(): string {
  const glass = 'M-17-3V-52C-17-65-7-67-7-79V-98H7V-79C7-67 17-65 17-52V-3Q17 0 14 0H-14Q-17 0-17-3Z';
  const on =
    box(-18, -47, 36, 28, '#fff4de') + box(-18, -43, 36, 3, '#d8a35a') + at(0, -31, circle(0, 0, 5, '#c0475a'));
  // The cap is painted last. At 17 wide it is broader than the neck, which is 14, and it reaches
  // from -106 to -84, so it hides the bottle's flat top at -98.
  return (
    solid(glass, '#3f7a62', { on, depth: 5, light: 0 }) +
    stroke('M-12-54V-8M-12-54C-12-60-9-62-7-66', '#ffffff', 2.4, { opacity: 0.3 }) +
    box(-8.5, -106, 17, 22, '#c0475a', 2.5) +
    box(-8.5, -90, 17, 2.4, '#ffffff', 0, { opacity: 0.3 })
  );
}

export function wineGlass(): string {
  const bowl = 'M-19-78H19C21-54 14-40 0-40S-21-54-19-78Z';
  // The bowl's path is used twice, as pale glass and as the clip for the wine. The wine is a plain
  // box 48 wide, broader than the bowl, and gets its curved sides from the clip alone.
  return (
    stroke('M0-40V-3', '#b9cdf2', 3.4) +
    ellipse(0, -2, 15, 3.4, '#c9d9f7') +
    shape(bowl, '#f3f8ff', { opacity: 0.9 }) +
    clipped(bowl, box(-24, -66, 48, 30, gradient(['#d2546a', '#a93350'])) + ellipse(0, -66, 21, 3.6, '#e27f90')) +
    stroke('M-14-72C-14-58-11-50-6-46', '#ffffff', 2.4, { opacity: 0.65 }) +
    ellipse(0, -78, 19, 3.4, 'none', { stroke: '#c9d9f7', 'stroke-width': 1.6 })
  );
}

export function burger(): string {
  const bun = 'M-32-31C-32-50-18-57 0-57S32-50 32-31Q32-28 29-28H-29Q-32-28-32-31Z';
  // Each row holds x, y and a turn. The seed is drawn on 0, 0 and then moved, so it turns about
  // its own middle and not about the bun's.
  const sesame = [
    [-15, -46, -24],
    [-3, -51, 0],
    [10, -47, 20],
    [-8, -41, -10],
    [19, -40, 34],
    [4, -41, 8],
  ]
    .map(([x = 0, y = 0, turn]) => at(x, y, ellipse(0, 0, 2.4, 1.4, '#fff0cf'), { turn }))
    .join('');
  // Built from the bottom up, with overlaps that leave no gaps: the meat ends at -10, below the
  // lower bun's top at -12, and the upper bun comes last to cover the upper half of the tomato
  // line at -28.
  return (
    solid('M-30-12H30V-6Q30 0 22 0H-22Q-30 0-30-6Z', '#efae62') +
    solid(boxPath(-32, -21, 64, 11, 5.5), '#8a5038', { depth: 2 }) +
    shape('M-31-21H31L22-13L13-20L3-12L-8-20L-17-14Z', '#ffd24f') +
    stroke('M-32-23.6Q-27-19.6-21-23.6T-10-23.6T1-23.6T12-23.6T23-23.6T32-24', '#7cc46a', 5) +
    stroke('M-27-28H27', '#ea6a5c', 3.6) +
    solid(bun, '#f3b66b', { depth: 5, on: sesame })
  );
}

export function chips(): string {
  // Each row holds x, height and turn. The stick turns about a point 20 above the ground, deep in
  // the carton, so that the sticks fan out at the top. With a height of 60 the box runs from -40
  // to 8 round that point, which is -60 to -12 before turning.
  const sticks = [
    [-17, 60, -9],
    [-10, 68, -4],
    [-3, 62, 2],
    [4, 70, -2],
    [11, 64, 5],
    [18, 60, 10],
    [0, 54, -7],
    [8, 56, 8],
  ]
    .map(([x = 0, tall = 0, turn]) =>
      at(x, -20, box(-3, 20 - tall, 6, tall - 12, '#ffd45c', 1.4) + box(1, 20 - tall, 2, tall - 12, '#e9ab2f', 1), {
        turn,
      }),
    )
    .join('');
  const carton = 'M-24-42Q0-32 24-42L19-2Q18.6 0 16.6 0H-16.6Q-18.6 0-19-2Z';
  // The carton has to follow the sticks, as it hides their lower ends.
  return sticks + solid(carton, '#ec5c5c', { on: stroke('M-9-38L-7 0M9-38L7 0', '#ffffff', 3.6, { opacity: 0.55 }) });
}

export function sweetDrink(): string {
  // The straw starts at -66, behind the place of the lid, which is painted later and covers its
  // lower end.
  return (
    stroke('M3-66L8-94L19-98', '#ff9db0', 3.6) +
    solid('M-17-64H17L12.6-3Q12.4 0 9.4 0H-9.4Q-12.4 0-12.6-3Z', '#7fb0f7', {
      on: shape('M-16-46H16L15-24H-15Z', '#ffffff', { opacity: 0.85 }) + circle(0, -35, 6, '#ec5c5c'),
    }) +
    box(-20, -70, 40, 8, '#e4eeff', 4) +
    box(-20, -66, 40, 4, '#22305f', 2, { opacity: 0.08 })
  );
}

const meat = '#e2706c';

export function sausage(length: number): string {
  // `length` is the body without its two tips. Each tip sticks out 6 more, so a sausage of 50 is
  // 62 long from end to end.
  const body = boxPath(-length / 2, -9, length, 18, 9);
  // The cuts are placed as shares of the length, at -13, 0 and 13 for a length of 50, so they
  // spread with the body while their own size stays the same.
  const cuts = [-0.26, 0, 0.26]
    .map((place) => stroke(`M${place * length - 3} 4L${place * length + 3}-4`, '#a8493c', 2, { opacity: 0.55 }))
    .join('');
  // The tips begin 1 inside the body and are painted first, so the body covers the joints.
  return (
    shape(`M${-length / 2 + 1} 0L${-length / 2 - 6}-4V4Z`, '#b85a48') +
    shape(`M${length / 2 - 1} 0L${length / 2 + 6}-4V4Z`, '#b85a48') +
    solid(body, '#cf6a55', { on: cuts, depth: 3.4 })
  );
}

/** A cut ham, its middle on 0, 0. */
export function ham(): string {
  const whole = 'M-34 6C-38-16-18-32 6-30C30-28 40-10 34 10C28 28 6 32-12 27C-25 23-33 17-34 6Z';
  const cut = 'M-27 5C-30-12-14-25 5-23C24-22 33-8 28 8C23 21 6 25-9 21C-19 18-26 13-27 5Z';
  // The cut face is painted twice, first in the colour of fat and then at 0.86 of its size in the
  // colour of meat; the difference is the rim of fat.
  return (
    solid(whole, '#b9624f') +
    shape(cut, '#ffe3da') +
    at(0.5, -0.5, shape(cut, meat), { scale: 0.86 }) +
    stroke('M-14-4C-8-12 4-14 12-9M-6 10C2 14 14 10 18 4', '#ffe3da', 2.6, { opacity: 0.75 }) +
    circle(2, 0, 6, '#ffe9dc') +
    circle(2, 0, 3, '#e9bfa8')
  );
}

/** A strip of bacon, its middle on 0, 0. */
export function bacon(length = 74): string {
  // One line of the strip at a given height. The `q` makes the first bow and each `t` mirrors the
  // one before, so the bows go up and down in turn. A length of 74 gives steps of 18.5, from -37
  // to 37.
  const wave = (y: number) => {
    const step = length / 4;
    return `M${-length / 2} ${y}q${step / 2}-7 ${step} 0t${step} 0t${step} 0t${step} 0`;
  };
  // The streaks use the same wave, only shifted, and so run parallel to the strip. The lowest
  // reaches 7 + 1.3 = 8.3, just within the half width of 8.5. Flat ends keep the length exact;
  // round ones would add 8.5 on either side.
  return (
    stroke(wave(0), '#c75a52', 17, { 'stroke-linecap': 'butt' }) +
    stroke(wave(-4), '#ffe0d2', 3.6, { 'stroke-linecap': 'butt' }) +
    stroke(wave(3), '#ffe0d2', 2.6, { 'stroke-linecap': 'butt' }) +
    stroke(wave(7), '#e58a78', 2.6, { 'stroke-linecap': 'butt' })
  );
}

export function board(width: number, height: number): string {
  const path = boxPath(-width / 2, -height / 2, width, height, 12);
  // The same outline in a darker colour, 4 lower, shows as the thickness of the board. The grain
  // lines follow the size: on a board of 126 by 84 the upper one runs from -49 to 25.2.
  return (
    at(0, 4, shape(path, '#c78d55')) +
    shape(path, '#e9b983') +
    stroke(
      `M${-width / 2 + 14} ${-height * 0.2}H${width * 0.2}M${-width * 0.2} ${height * 0.16}H${width / 2 - 14}`,
      '#d7a169',
      2,
    )
  );
}

function gherkin(length: number): string {
  // x is fixed because the width is, while the second number is a share of the length: -0.3 puts a
  // bump at -15 when the length is 50.
  const bumps = [
    [-3, -0.3],
    [2.6, -0.12],
    [-2.4, 0.08],
    [3, 0.26],
  ]
    .map(([x = 0, place = 0]) => circle(x, place * length, 1.2, '#3f7030', { opacity: 0.6 }))
    .join('');
  return solid(boxPath(-8, -length / 2, 16, length, 8), '#6fa544', { on: bumps, depth: 3.4 });
}

/** Half a head of cabbage, 56 wide, its cut face to the viewer. */
export function cabbage(): string {
  // Three open arches, one within another. Each begins with its own `M`, so they can be joined
  // into a single path.
  const leaves = [
    'M-20-8C-18-27-6-38 0-40C6-38 18-27 20-8',
    'M-14-8C-13-21-5-30 0-32C5-30 13-21 14-8',
    'M-8-9C-7-17-3-22 0-24C3-22 7-17 8-9',
  ];
  // The pale cut face lies inside the green outline and leaves a narrow rim of outer leaf. The
  // arches and the white heart go on top.
  return (
    solid('M0-50C16-50 28-39 28-24C28-8 16 0 0 0S-28-8-28-24C-28-39-16-50 0-50Z', '#7fbf55', { depth: 3 }) +
    shape('M0-45C13-45 23-36 23-23.5C23-11 13-4 0-4S-23-11-23-23.5C-23-36-13-45 0-45Z', '#eaf5c4') +
    stroke(leaves.join(''), '#9fd06f', 2.6) +
    shape('M0-17C2.6-13 6-8 8.6-4.6Q0-3-8.6-4.6C-6-8-2.6-13 0-17Z', '#ffffff')
  );
}

/** A jar of gherkins in brine, 78 wide and 84 high. */
export function pickleJar(): string {
  const glass = 'M-30-70C-38-66-39-60-39-54V-8Q-39 0-31 0H31Q39 0 39-8V-54C39-60 38-66 30-70Z';
  // The contents may run past the glass, as the brine at 80 wide does, because they are clipped
  // later. The pale ellipse has to stay at the box's upper edge, -62, to look like the surface of
  // the brine.
  const inside =
    box(-40, -62, 80, 62, '#f0f4c6') +
    at(-25, -28, gherkin(50), { turn: -5 }) +
    at(25, -28, gherkin(50), { turn: 6 }) +
    at(0, -26, gherkin(54), { turn: 1 }) +
    // Dill and chilli.
    stroke('M-13-4V-40M-13-32L-18-38M-13-32L-8-38M-13-22L-17-27M-13-22L-9-27', '#3f7030', 1.8) +
    at(13, -12, circle(0, 0, 4.4, '#e5485d') + circle(0, 0, 2, '#ffe3da')) +
    at(12, -48, circle(0, 0, 3.8, '#e5485d') + circle(0, 0, 1.7, '#ffe3da')) +
    ellipse(0, -62, 39, 3.6, '#f8fae0');
  // The glass is painted behind the contents and again in front without a fill, so that the
  // shading falls over the gherkins. The lid, from -84 to -68, covers the jar's upper edge at -70.
  return (
    shape(glass, '#eef5ff') +
    clipped(glass, inside) +
    solid(glass, 'none', { depth: 5, shade: 0.1, light: 0.4 }) +
    stroke('M-32-54V-14', '#ffffff', 4, { opacity: 0.7 }) +
    solid(boxPath(-33, -84, 66, 16, 4), '#f0b35c', { depth: 3 }) +
    stroke('M-22-80V-72M-11-80V-72M0-80V-72M11-80V-72M22-80V-72', '#ffffff', 1.6, { opacity: 0.45 })
  );
}

const crust = '#cf7a30';

function drumstick(): string {
  // The bone goes first, so that the crust hides where it begins. It points to the right, and the
  // caller's turn sets its final direction.
  return (
    stroke('M8 0H27', '#fff4e2', 5.4) +
    circle(28, -3, 3.8, '#fff4e2') +
    circle(28, 3, 3.8, '#fff4e2') +
    solid('M-22 0C-22-11-12-15-2-12C7-9 12-5 16-3V3C12 5 7 9-2 12C-12 15-22 11-22 0Z', crust, { depth: 4 }) +
    [
      [-12, -3],
      [-4, 4],
      [3, -3],
      [-14, 5],
    ]
      .map(([x = 0, y = 0]) => circle(x, y, 1.5, '#9a5219', { opacity: 0.5 }))
      .join('')
  );
}

/** A pan of hot oil seen from above the edge, its middle on 0, 0. */
export function fryingPan(): string {
  // Each row holds x, y and radius.
  const bubbles = [
    [-40, 2, 2.6],
    [-31, 12, 1.8],
    [37, 4, 2.4],
    [-2, 17, 2.2],
    [12, -16, 2],
    [-18, -15, 1.6],
    [28, 12, 1.7],
    [3, -2, 1.6],
  ]
    .map(([x = 0, y = 0, r = 0]) => circle(x, y, r, '#fff3c4', { opacity: 0.85 }))
    .join('');
  // The handle comes first so that the pan covers its near end. The ellipses then shrink from the
  // rim to the bright oil, and the bubbles are painted before the drumsticks, which may hide some
  // of them.
  return (
    at(48, -10, box(0, -5.5, 38, 11, '#3d4a6e', 5.5) + box(27, -1.8, 7, 3.6, '#8794b8', 1.8), { turn: -24 }) +
    shape('M-56 0C-56 24-40 38 0 38S56 24 56 0Z', '#4a5880') +
    shape('M-56 0C-56 24-40 38 0 38C12 38 22 37 30 34C-10 34-42 22-46 0Z', '#ffffff', { opacity: 0.1 }) +
    ellipse(0, 0, 56, 24, '#5d6c98') +
    ellipse(0, 2, 50, 20, '#f2bb45') +
    ellipse(0, 4, 46, 17, '#fbd67c') +
    bubbles +
    at(-20, -5, drumstick(), { turn: 196, scale: 0.78 }) +
    at(17, -4, drumstick(), { turn: -20, scale: 0.8 }) +
    at(-3, 8, drumstick(), { turn: 6, scale: 0.84 })
  );
}

/** A peanut in its shell, some of it mouldy; its middle on 0, 0. */
export function peanut(mouldy = false): string {
  const shell = 'M-27 0C-27-12-15-15-6-10C-2-8 2-8 6-10C16-15 28-12 28 0S16 15 6 10C2 8-2 8-6 10C-15 15-27 12-27 0Z';
  // Each mould spot gets a lighter one, moved up and to the left by a fifth of its radius: radius
  // 5 gives a shift of 1 and a radius of 2.75. The empty string for a clean shell keeps the word
  // "false" out of the markup.
  const net =
    stroke('M-24-4Q0 0 25-4M-24 5Q0 1 25 5M-16-12V12M-8-9V9M8-9V9M17-12V12', '#c08b4e', 1.2, { opacity: 0.6 }) +
    (mouldy
      ? [
          [13, -4, 7],
          [19, 3, 6],
          [10, 4, 5],
          [-19, 5, 4.4],
        ]
          .map(
            ([x = 0, y = 0, r = 0]) =>
              circle(x, y, r, '#8fae9a') + circle(x - r * 0.2, y - r * 0.2, r * 0.55, '#b9cfc0'),
          )
          .join('')
      : '');
  return solid(shell, '#e3b878', { on: net, depth: 3 });
}

/** A cob of maize lying from left to right, with mould on some grains; its middle on 0, 0. */
export function maize(): string {
  const cob = 'M-40 0C-38-13-20-16 4-15C26-14 44-8 46 0C44 8 26 14 4 15C-20 16-38 13-40 0Z';
  // Twelve columns of five grains, counted down each column. Index 37 is column 7, row 2, which
  // puts the grain at x 13, y 0.
  const grains = Array.from({ length: 60 }, (_, index) => {
    const [column, row] = [Math.floor(index / 5), index % 5];
    const [x, y] = [-36 + column * 7, -12 + row * 6];
    // A patch of three columns by three rows, 7 to 9 and 0 to 2, and one single grain further
    // left.
    const mouldy = (column > 6 && column < 10 && row < 3) || (column === 4 && row === 4);
    return box(x, y, 6.2, 5.2, mouldy ? '#93b09c' : '#ffcf4d', 2.2);
  }).join('');
  // The two husk leaves come after the cob and wrap its left end.
  return (
    solid(cob, '#e6a92e', { on: grains, depth: 4 }) +
    solid('M-46 2C-44-10-30-17-6-14C-20-8-24 0-22 8C-30 14-44 12-46 2Z', '#8cc56f', { depth: 3 }) +
    solid('M-46 0C-44 12-28 20 0 15C-16 12-26 6-28-4C-34-8-44-8-46 0Z', '#6fae58', { depth: 3 })
  );
}

import { colour } from './colours';
import { plainMark } from './mark';
import { at, blurred, box, circle, curve, ellipse, gradient, type Point, shape, stroke } from './svg';
import { words } from './words';

/** A magnifying glass, its lens of 26 round 0, 0; what it shows can lie under it. */
export function magnifier(rim: string = colour.navy, grip = '#ffb35c'): string {
  return (
    stroke('M20 20L40 40', rim, 10) +
    stroke('M28 28L40 40', grip, 10) +
    circle(0, 0, 26, '#ffffff', { 'fill-opacity': 0.4, stroke: rim, 'stroke-width': 6 }) +
    stroke('M-15-7A17 17 0 0 1-4-16', '#fff', 3.4, { opacity: 0.9 })
  );
}

type BubbleTail = 'left' | 'right' | 'none';

/** A speech bubble whose tail hangs from its lower edge; its middle on 0, 0. */
export function speechBubble(width: number, height: number, fill: string, tail: BubbleTail = 'left'): string {
  const [x, y, corner] = [width / 2, height / 2, Math.min(width, height) * 0.32];
  const drop = Math.min(height * 0.34, 16);
  const mirrored = tail === 'right';
  const point = `M${-x + corner * 0.8} ${y - 3}V${y + drop}L${-x + corner * 0.8 + drop * 1.3} ${y - 3}Z`;
  const style = { stroke: fill, 'stroke-width': 2, 'stroke-linejoin': 'round' };
  return (
    box(-x, -y, width, height, fill, corner) +
    (tail === 'none' ? '' : at(0, 0, shape(point, fill, style), { mirrored }))
  );
}

type GiftLook = { readonly paper?: string; readonly ribbon?: string };

const giftBody = (paper: string, ribbon: string) =>
  box(-38, -52, 76, 52, paper, 4) +
  box(10, -52, 28, 52, '#10204d', 4, { opacity: 0.09 }) +
  box(-8, -52, 16, 52, ribbon);

const giftLid = (paper: string, ribbon: string) =>
  box(-44, -70, 88, 18, paper, 4) +
  box(-44, -70, 88, 18, '#ffffff', 4, { opacity: 0.18 }) +
  box(-8, -70, 16, 18, ribbon) +
  shape('M0-70C-8-90-30-92-29-78C-28-69-12-68 0-70ZM0-70C8-90 30-92 29-78C28-69 12-68 0-70Z', ribbon) +
  shape('M-2-71C-8-83-22-86-22-78C-21-72-10-70-2-71ZM2-71C8-83 22-86 22-78C21-72 10-70 2-71Z', '#10204d', {
    opacity: 0.16,
  }) +
  box(-6, -76, 12, 10, ribbon, 4);

/** A gift box 80 wide and 84 high that stands on 0, 0. */
export function giftBox({ paper = colour.blue, ribbon = colour.yellow }: GiftLook = {}): string {
  return giftBody(paper, ribbon) + box(-38, -52, 76, 5, '#10204d', 0, { opacity: 0.14 }) + giftLid(paper, ribbon);
}

/** The same box without its lid, which leans at its right side; `inside` rises from it. */
export function openGiftBox(inside: string, { paper = colour.blue, ribbon = colour.yellow }: GiftLook = {}): string {
  return (
    at(48, -38, at(0, 52, giftLid(paper, ribbon)), { turn: 72, scale: 0.84 }) +
    box(-38, -56, 76, 10, '#1f3f8a', 2) +
    inside +
    giftBody(paper, ribbon)
  );
}

/** A coin with a sign or letters; its middle on 0, 0. */
export function coin(radius: number, label = '', fill: string = colour.amber, edge = '#dd9220'): string {
  return (
    circle(0, 0, radius, edge) +
    circle(0, -radius * 0.06, radius * 0.93, fill) +
    circle(0, -radius * 0.03, radius * 0.7, '#ffffff', { opacity: 0.24 }) +
    (label
      ? words(label, 0, radius * 0.36, { size: radius * 1.02, colour: colour.white, weight: 800, from: 'middle' })
      : at(0, 0, plainMark(colour.white), { scale: radius / 78 }))
  );
}

/** The outline of a ticket with a round notch in each side, its upper left corner on x, y. */
export function ticketPath(
  x: number,
  y: number,
  width: number,
  height: number,
  notch = 8,
  notchAt = 0.5,
  corner = 8,
): string {
  const [right, bottom, middle] = [x + width, y + height, y + height * notchAt];
  return `M${x + corner} ${y}H${right - corner}Q${right} ${y} ${right} ${y + corner}V${middle - notch}A${notch} ${notch} 0 0 0 ${right} ${middle + notch}V${bottom - corner}Q${right} ${bottom} ${right - corner} ${bottom}H${x + corner}Q${x} ${bottom} ${x} ${bottom - corner}V${middle + notch}A${notch} ${notch} 0 0 0 ${x} ${middle - notch}V${y + corner}Q${x} ${y} ${x + corner} ${y}Z`;
}

const confettiColours = [colour.yellow, colour.blue, '#ff8fa8', '#4fc08d', colour.orange, '#b68ae0'];

/** Confetti in a field; the same field has always the same pieces. */
export function confetti(
  width: number,
  height: number,
  pieces: number,
  colours: readonly string[] = confettiColours,
): string {
  return Array.from({ length: pieces }, (_, index) => {
    // These steps spread the pieces evenly without a pattern.
    const [x, y] = [((index * 0.7548777 + 0.31) % 1) * width, ((index * 0.5698403 + 0.17) % 1) * height];
    const fill = colours[index % colours.length] ?? colour.blue;
    const piece = [box(-2, -4, 4, 8, fill, 1), circle(0, 0, 2.4, fill), stroke('M-5 0Q-2.5-4 0 0T5 0', fill, 1.8)][
      index % 3
    ];
    return at(x, y, piece ?? '', { turn: (index * 47) % 180 });
  }).join('');
}

/** A white disc with a soft blue shadow, for round buttons over pictures. */
export function raisedDisc(radius: number, fill: string = colour.white): string {
  return (
    blurred(radius * 0.12, circle(0, radius * 0.12, radius * 0.98, '#1d3a80', { opacity: 0.28 })) +
    circle(0, 0, radius, fill)
  );
}

/** A soft shadow under any closed path. */
export function softShadow(path: string, drop = 3, spread = 4, strength = 0.2): string {
  return blurred(spread, at(0, drop, shape(path, '#1d3a80', { opacity: strength })));
}

/** A pot plant 90 high that stands on 0, 0. */
export function plant(leaf = '#6cc79b', pot = '#ffc48a'): string {
  const leaves: readonly [number, number, string][] = [
    [-38, 0.9, leaf],
    [36, 0.95, leaf],
    [-14, 1.12, '#57b488'],
    [14, 1.06, '#7fd3a9'],
  ];
  return (
    leaves
      .map(([turn, scale, fill]) =>
        at(
          0,
          -26,
          shape('M0 0C-13-16-12-42 0-58C12-42 13-16 0 0Z', fill) + stroke('M0-4V-42', '#fff', 1.2, { opacity: 0.35 }),
          { turn, scale },
        ),
      )
      .join('') +
    shape('M-17-28H17L13-2Q12.6 0 10.6 0H-10.6Q-12.6 0-13-2Z', pot) +
    box(-19, -31, 38, 8, pot, 3) +
    box(-19, -25, 38, 3, '#8a4b1f', 1, { opacity: 0.14 })
  );
}

/** A table whose top edge runs through 0, 0. */
export function table(width: number, height = 66, top = '#ffd9ae', legs = '#e9b983'): string {
  return (
    stroke(
      `M${-width / 2 + 14} 6L${-width / 2 + 8} ${height}M${width / 2 - 14} 6L${width / 2 - 8} ${height}`,
      legs,
      6,
    ) + box(-width / 2, 0, width, 9, top, 4.5)
  );
}

/** An armchair for a person who sits with the hips on 0, -68 and looks right. */
export function chair(fill = '#8fb1f4', legs = '#5b74ae'): string {
  return (
    stroke('M-22-40L-28 0M32-40L38 0', legs, 5) +
    shape('M-40-134Q-26-140-22-126L-14-62H36Q46-62 46-52T36-42H-20Q-30-42-32-54Z', fill) +
    shape('M-20-60H36Q46-60 46-51T36-42H-20Q-28-42-31-50Z', '#10204d', { opacity: 0.1 })
  );
}

/** Places on the edge of the soft shape, as shares of its half width and half height. */
const softEdge: readonly Point[] = [
  [-1, 0.2],
  [-0.8, -0.5],
  [-0.28, -0.86],
  [0.3, -0.98],
  [0.82, -0.62],
  [1, 0.04],
  [0.84, 0.68],
  [0.3, 0.96],
  [-0.36, 1],
  [-0.84, 0.8],
];

/** The calm ground of an illustration: a soft pale shape round x, y. */
export function backdrop(x: number, y: number, width: number, height: number, fill = '#e3edff'): string {
  const edge = softEdge.map(([across, up]): Point => [x + (across * width) / 2, y + (up * height) / 2]);
  return shape(curve(edge, true), fill);
}

/** Small four-pointed lights. */
export function sparkles(places: readonly Point[], fill: string = colour.white, size = 6): string {
  return places
    .map(([x, y], index) =>
      at(x, y, shape('M0-6Q.8-.8 6 0Q.8.8 0 6Q-.8.8-6 0Q-.8-.8 0-6Z', fill), {
        scale: (size / 6) * (index % 2 ? 0.7 : 1),
      }),
    )
    .join('');
}

/** A cloud 60 wide, its middle on 0, 0. */
export function cloud(fill: string = colour.white): string {
  return shape('M-22 10A10 10 0 0 1-21-9A15 15 0 0 1 6-14A12 12 0 0 1 22-6A8.6 8.6 0 0 1 22 10Z', fill);
}

/** A field of soft waves over a ground, for banners and page heads. */
export function waves(width: number, height: number, colours: readonly [string, string], light = '#ffffff'): string {
  const wave = (from: number, swing: number, opacity: number) =>
    shape(
      `M0 ${height * from}C${width * 0.25} ${height * (from - swing)} ${width * 0.45} ${height * (from + swing)} ${width * 0.7} ${height * (from - swing * 0.2)}S${width * 0.9} ${height * (from - swing * 0.9)} ${width} ${height * (from - swing * 0.8)}V${height}H0Z`,
      light,
      { opacity },
    );
  return (
    box(0, 0, width, height, gradient(colours)) + wave(0.42, 0.22, 0.16) + wave(0.6, -0.2, 0.16) + wave(0.78, 0.16, 0.2)
  );
}

export function plate(across: number): string {
  return ellipse(0, 0, across, across * 0.24, '#dfe8f8') + ellipse(0, -1.4, across * 0.94, across * 0.2, '#ffffff');
}

/** A pencil 90 long that points down, its middle on 0, 0. */
export function pencil(fill: string = colour.yellow): string {
  return (
    shape('M-7 26L0 45L7 26Z', '#ffe0b8') +
    shape('M-2.6 38L0 45L2.6 38Z', colour.navy) +
    box(-7, -32, 14, 59, fill) +
    box(2, -32, 5, 59, '#10204d', 0, { opacity: 0.12 }) +
    box(-7, -45, 14, 10, '#ff8fa8', 3) +
    box(-7, -37, 14, 6, '#c4d1e8')
  );
}

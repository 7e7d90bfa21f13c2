/*
 * Builds the single motifs as strings of SVG markup, which the caller moves, turns and scales.
 * Markup is painted in the order in which it is joined, so parts that lie behind come first and
 * the later ones hide their loose ends. Repeated parts are made once and placed several times, as
 * with the blood cells and the capsules. Nothing is kept between calls: a drawing depends only on
 * its arguments and the fixed colours.
 */
import { colour } from '../parts/colours';
import { solid } from '../parts/solid';
import { at, box, boxPath, circle, circlePath, clipped, curve, ellipse, type Point, shape, stroke } from '../parts/svg';
import { words } from '../parts/words';

/** What tests look into, and what belongs to them; each has its middle on 0, 0. */

const blood = '#e5626a';

export function heartOrgan(): string {
  const body = 'M-30-22C-48-10-50 22-26 42C-14 53 4 60 16 55C40 44 52 14 42-10C34-28 14-30 2-22C-8-32-22-30-30-22Z';
  const vessels = stroke('M6-20C10 0 2 22 10 46M8 4C18 8 26 18 26 30M5 16C-6 18-14 24-18 34', '#ffd0c9', 3, {
    opacity: 0.8,
  });
  // The large vessels come before the body, which covers their lower ends: the first starts at y
  // -18, inside the outline.
  return (
    stroke('M-26-18V-50', colour.lightBlue, 14) +
    stroke('M-6-20C-8-44 8-46 30-44', colour.lightBlue, 13) +
    stroke('M4-18C0-54 32-64 34-22', '#d9505a', 15) +
    stroke('M10-50V-64M22-52L25-66', '#d9505a', 7) +
    solid(body, blood, { on: vessels, depth: 6 })
  );
}

export function kidneys(): string {
  const bean = 'M-4-40C-30-44-42-18-38 6C-35 30-18 46-2 40C10 35 8 22 2 14C-4 6-4-4 3-12C10-20 10-36-4-40Z';
  // One kidney serves for both sides. The right one is mirrored, so that the hollows face each
  // other.
  const one = solid(bean, '#d9776c', { depth: 6 }) + ellipse(-10, 0, 9, 18, '#f4b9a8', { opacity: 0.6 });
  return (
    stroke('M-24 4C-10 8-10 24-9 58M24 4C10 8 10 24 9 58', '#ffc98a', 6) +
    at(-32, -8, one, { scale: 0.95 }) +
    at(32, -8, one, { scale: 0.95, mirrored: true })
  );
}

export function bone(): string {
  const path =
    'M-52-6C-66-10-66-28-52-28C-44-40-26-32-30-16C-20-10 20-10 30-16C26-32 44-40 52-28C66-28 66-10 52-6C66-2 66 16 52 16C44 28 26 20 30 4C20-2-20-2-30 4C-26 20-44 28-52 16C-66 16-66-2-52-6Z';
  // The outer points of the knobs lie at y -28 and 16, with their middle at -6. Moving the bone
  // down by 5 brings it close to 0, so it stays in place when a caller turns it.
  return at(0, 5, solid(path, '#fff7e8', { depth: 5 }) + stroke('M-22-7H8', colour.white, 4));
}

/** Two bones that meet, with a warm spot between them. */
export function joint(): string {
  // The same bone end is used twice, the second time upside down. Placed at -3 and 9, the two
  // leave about 4 units between their knuckles and lie evenly round y 3, the middle of the warm
  // spot. Where its two circles overlap, their opacities add up to 1 - 0.84 * 0.76, about 36%.
  const end = 'M-18-70H18V-22C30-20 32 0 16 4C8 6 4 0 0 0S-8 6-16 4C-32 0-30-20-18-22Z';
  return (
    circle(0, 3, 46, '#ff8a5c', { opacity: 0.16 }) +
    circle(0, 3, 32, '#ff8a5c', { opacity: 0.24 }) +
    at(0, -3, solid(end, '#fff3df', { depth: 5 })) +
    at(0, 9, solid(end, '#fff3df', { depth: 5 }), { turn: 180 })
  );
}

export function eye(): string {
  // The lids reach 31.5 above and below the middle, three quarters of the 42 of their control
  // points. The iris with its ring reaches 33, so it must be clipped.
  const lids = 'M-68 0C-44-42 44-42 68 0C44 42-44 42-68 0Z';
  const iris =
    circle(0, 0, 31, colour.blue) +
    circle(0, 0, 31, 'none', { stroke: colour.deepBlue, 'stroke-width': 4 }) +
    circle(0, 0, 14, colour.navy) +
    circle(-9, -10, 6, colour.white);
  // The line of the lids comes after the iris, to cover the cut edge.
  return (
    shape(lids, colour.white) +
    clipped(lids, iris) +
    stroke(lids, colour.navy, 5) +
    stroke('M-50-38L-42-28M-18-50L-15-38M18-50L15-38M50-38L42-28', colour.navy, 5)
  );
}

export function ear(): string {
  const outer = 'M-22 26C-40-6-34-56 6-58C44-58 52-20 34 6C24 20 20 26 16 42C10 62-14 62-20 44C-22 38-20 32-22 26Z';
  return (
    solid(outer, '#f6c6a2', { depth: 5 }) +
    stroke('M-14-8C-20-40 24-52 28-22C30-6 12-2 8 14C6 24 0 28-4 24M-6-10C-6-22 8-26 10-14', '#d99a73', 5) +
    stroke('M56-30C64-14 64 6 56 22M70-42C82-18 82 12 70 34', colour.lightBlue, 5)
  );
}

export function virus(fill = '#5fc3b0', ink = '#3f9c8c'): string {
  // Ten spikes 36 degrees apart close the full turn; another number needs another angle. They
  // start at radius 20, just inside the body of 21, which is painted later and hides the joints.
  const spikes = Array.from({ length: 10 }, (_, index) =>
    at(0, 0, stroke('M0-20V-29', ink, 4) + circle(0, -30, 4, ink), { turn: index * 36 }),
  );
  return (
    spikes.join('') +
    solid(circlePath(0, 0, 21), fill, { depth: 4 }) +
    circle(-6, -5, 4, ink, { opacity: 0.5 }) +
    circle(8, 4, 5, ink, { opacity: 0.5 }) +
    circle(-4, 10, 3, ink, { opacity: 0.5 })
  );
}

/** A red cell, as flat as in life. */
const cell = (fill = blood) =>
  solid('M-27 0C-27-17 27-17 27 0S-27 17-27 0Z', fill, { depth: 4 }) +
  ellipse(0, -2, 13, 5.4, '#b93d4b', { opacity: 0.5 });

/**
 * Only the last cell, slightly larger, takes `odd`; without an argument the four have the same
 * colour.
 */
export function bloodCells(odd = blood): string {
  return (
    at(-24, -32, cell(), { turn: -16 }) +
    at(32, -16, cell(), { turn: 22 }) +
    at(-30, 20, cell(), { turn: 14 }) +
    at(24, 34, cell(odd), { turn: -12, scale: 1.15 })
  );
}

/** Cells in a piece of vessel; some stick together. */
export function vessel(): string {
  // The lighter box inside is 10 units lower at the top and ends 10 sooner at the bottom, which
  // leaves two bands as the wall. It is as long as the wall, so the ends look open.
  const wall = boxPath(-80, -36, 160, 72, 8);
  // Each entry is x, y and turn. A cell is 54 * 0.72, about 39 units wide, so the last three, 16
  // apart, overlap and seem to stick together.
  const cells: readonly (readonly [number, number, number])[] = [
    [-54, -8, 20],
    [-22, 14, -14],
    [12, -12, 8],
    [28, 10, -30],
    [44, -8, 34],
  ];
  return (
    shape(wall, '#f7b7b2') +
    box(-80, -26, 160, 52, '#fbe0dc') +
    cells.map(([x, y, turn]) => at(x, y, cell(), { turn, scale: 0.72 })).join('')
  );
}

export function drop(fill = blood): string {
  // The round part is an arc of radius 38 about 0, 14, so the drop runs from -58 down to 52.
  return solid('M0-58C20-30 38-10 38 14A38 38 0 0 1-38 14C-38-10-20-30 0-58Z', fill, { depth: 6 });
}

function capsule(first: string = colour.blue, second: string = colour.white): string {
  const outline = boxPath(-38, -16, 76, 32, 16);
  // The first colour covers the left half, up to x 0. Its box begins at -40, 2 units beyond the
  // outline, and would show there unless `solid` cuts it to shape.
  return solid(outline, second, { on: box(-40, -18, 40, 36, first), depth: 4 });
}

export function pills(): string {
  const round = (fill: string) => solid(circlePath(0, 0, 17), fill, { depth: 3 }) + stroke('M-9 0H9', colour.white, 3);
  return (
    at(-10, -24, capsule(colour.orange), { turn: -24, scale: 1.15 }) +
    at(22, 20, capsule(), { turn: 20, scale: 1.15 }) +
    at(-36, 28, round('#b68ae0')) +
    at(44, -36, round('#7fd0b0'), { turn: 40 })
  );
}

export function carrot(): string {
  // The leaves go first, so that the top of the root covers their lower ends.
  return (
    shape(
      'M-4-34C-22-48-20-62-14-66C-6-62-4-54-3-46C-4-60 2-70 8-70C14-62 8-50 5-44C12-54 22-56 26-50C22-40 12-34 4-32Z',
      '#6fbf62',
    ) +
    solid('M-18-30C-12-38 14-38 20-30C22-10 10 30 1 50C-8 30-20-10-18-30Z', '#fa9939', { depth: 5 }) +
    stroke('M-16-16H-4M8-4H16M-11 8H0', '#e07f22', 3)
  );
}

export function orange(): string {
  // Eight pieces 45 degrees apart. Each is 18 wide at a distance of 24, about 41 degrees, which
  // leaves a narrow pale line between neighbours.
  const parts = Array.from({ length: 8 }, (_, index) =>
    at(0, 0, shape('M0-4L-9-24Q0-31 9-24Z', '#ffb545'), { turn: index * 45 }),
  );
  return solid(circlePath(0, 0, 36), '#fa9939', { depth: 4 }) + circle(0, 0, 31, '#fff0d4') + parts.join('');
}

/** The loop that stands for those who live with a cancer. */
export function ribbon(fill: string): string {
  const loop = 'M-13 26C-6 10 10-10 9-20C8-29-8-29-9-20C-10-10 6 10 13 26';
  // The wider white line below leaves a border of (10 - 6.6) / 2 = 1.7 on each side, which sets
  // the ribbon off from what lies behind it.
  return stroke(loop, colour.white, 10) + stroke(loop, fill, 6.6);
}

export function moonlight(): string {
  const stars: readonly Point[] = [
    [34, -44],
    [52, -8],
    [-8, -62],
    [14, -20],
  ];
  // The night sky has the radius of the product circle and covers its pale ground. The hills run
  // out to 110, so they are clipped to the same circle; their first and last points are equal to
  // close the outline.
  return (
    circle(0, 0, 92, '#2f4f9a') +
    stars.map(([x, y]) => circle(x, y, 3.4, '#ffe9ae')).join('') +
    solid('M-2-50C-44-44-54 8-22 34C0 50 32 44 44 20C14 26-16-4-2-50Z', '#ffd876', { depth: 5 }) +
    clipped(
      circlePath(0, 0, 92),
      shape(
        curve([
          [-100, 60],
          [-62, 46],
          [-30, 62],
          [10, 52],
          [48, 64],
          [100, 50],
          [110, 110],
          [-110, 110],
          [-100, 60],
        ]),
        '#e3edff',
      ),
    )
  );
}

/** Measures the blood pressure: a device with its cuff. */
export function pressureMeter(): string {
  // The hose is painted first: one end disappears under the cuff, the other under the device.
  return (
    stroke('M8 0C40 4 20 44 46 36', colour.navy, 5) +
    at(42, 14, solid(boxPath(-26, -38, 52, 76, 12), '#7ca7f4', { depth: 5 }) + box(-26, -12, 52, 24, '#5086f2'), {
      turn: 8,
    }) +
    at(
      -26,
      -2,
      solid(boxPath(-44, -48, 88, 96, 16), colour.white, { depth: 5 }) +
        box(-34, -38, 68, 56, '#dff0e6', 8) +
        words('118', 0, -12, { size: 24, colour: colour.navy, weight: 800, from: 'middle' }) +
        words('76', 0, 12, { size: 24, colour: colour.navy, weight: 800, from: 'middle' }) +
        circle(0, 33, 8.4, colour.blue),
    )
  );
}

/** Building blocks of a child. */
export function blocks(): string {
  // `inside` follows the block and so lies on its face; it is drawn round the block's own middle
  // and turns with it.
  const block = (fill: string, inside: string) => solid(boxPath(-22, -22, 44, 44, 7), fill, { depth: 4 }) + inside;
  return (
    at(-25, 30, block('#7ca7f4', circle(0, 0, 10, colour.white))) +
    at(25, 30, block('#ffb35c', shape('M0-12L12 10H-12Z', colour.white))) +
    at(0, -18, block('#6cc79b', box(-9, -9, 18, 18, colour.white, 3)), { turn: -6 })
  );
}

/** A baby in its blanket, seen from the front. */
export function baby(): string {
  const cheek = (x: number) => ellipse(x, -6, 6, 4, '#f2857a', { opacity: 0.35 });
  // The head comes after the blanket and the ears. It hides the inner halves of the ears, whose
  // middles lie on its edge at x 43.
  return (
    solid('M-50 96C-56 50-36 26 0 26S56 50 50 96Z', '#ffd98a', { depth: 6 }) +
    stroke('M-26 34C-10 52 12 66 44 66', '#f0b95c', 4) +
    circle(-43, -14, 8, '#f2c3a2') +
    circle(43, -14, 8, '#f2c3a2') +
    solid('M-43-18C-43-48-24-64 0-64S43-48 43-18C43 12 24 32 0 32S-43 12-43-18Z', '#fbd9bf', { depth: 5 }) +
    stroke('M2-62C-10-66-12-80 0-80C8-80 8-70 1-71', '#3a3a4c', 4) +
    circle(-17, -16, 4.6, '#33364d') +
    circle(17, -16, 4.6, '#33364d') +
    cheek(-27) +
    cheek(27) +
    stroke('M-9 6Q0 14 9 6', '#b5534f', 3.4)
  );
}

export function fish(): string {
  const scales = stroke('M-12-16Q-2 0-12 16M6-18Q16 0 6 18M24-14Q32 0 24 14', '#e58a5c', 3, { opacity: 0.7 });
  // The body reaches x 50 and covers the root of the tail, which starts at 40; the back fin is
  // tucked under it in the same way.
  return (
    shape('M40 0C56-16 66-26 74-24C70-8 70 8 74 24C66 26 56 16 40 0Z', '#e8875a') +
    shape('M-8-26C2-44 22-42 30-30L24-18Z', '#e8875a') +
    solid('M-68 0C-48-34 18-38 50 0C18 38-48 34-68 0Z', '#ffa877', { on: scales, depth: 6 }) +
    stroke('M-34-18Q-24 0-34 18', '#e58a5c', 4) +
    circle(-48, -7, 5, '#33364d') +
    circle(-49.6, -8.6, 1.6, colour.white)
  );
}

export function milkCarton(): string {
  return (
    shape('M-34-30L-20-62H30L42-30Z', '#e6eefc') +
    box(-22, -72, 54, 12, '#7ca7f4', 3) +
    solid(boxPath(-34, -30, 76, 96, 4), colour.white, { depth: 6 }) +
    box(-34, 6, 76, 34, colour.blue) +
    stroke('M-20 24Q-8 14 4 24T28 24', colour.white, 5)
  );
}

/** A baby's bottle, half full. */
export function babyBottle(): string {
  // The milk is 80 wide and the bottle 68, so it is meant to be cut by the outline. Its surface at
  // y 12 sets how full the bottle looks.
  const milk = box(-40, 12, 80, 70, colour.white) + stroke('M-30 12H30', '#d3e2fb', 4);
  return (
    solid('M-14-46C-14-58-8-60-8-70C-8-82 8-82 8-70C8-60 14-58 14-46Z', '#ffc58a', { depth: 4 }) +
    solid(boxPath(-28, -48, 56, 18, 6), colour.blue, { depth: 5 }) +
    solid('M-24-30H24C34-22 34-12 34-2V60C34 70 28 76 18 76H-18C-28 76-34 70-34 60V-2C-34-12-34-22-24-30Z', '#cfe0fd', {
      on: milk,
      depth: 6,
    }) +
    stroke('M14-8H28M18 10H28M14 28H28M18 46H28', colour.blue, 4)
  );
}

export function coffeeCup(): string {
  // The handle starts and ends inside the cup, which is painted over it. The coffee is a smaller
  // ellipse on the pale one, so that a rim stays visible.
  return (
    stroke('M-16-40C-24-52-8-58-16-72M8-40C0-52 16-58 8-72', '#9dbbf2', 5) +
    stroke('M40-14C66-18 66 26 34 24', colour.blue, 10) +
    solid('M-46-26H46C46 24 30 46 0 46S-46 24-46-26Z', colour.lightBlue, { depth: 6 }) +
    ellipse(0, -26, 46, 10, '#d9e8ff') +
    ellipse(0, -25, 38, 7, '#8a5a3a') +
    ellipse(0, 56, 60, 7, '#a9c7fb')
  );
}

export function bolt(): string {
  return solid('M12-70L-40 10H-4L-14 70L42-14H6Z', '#ffcb3d', { depth: 6 });
}

export function candy(): string {
  // The twisted ends of the wrapper start at x 34, under the ball of radius 40.
  return (
    shape('M-34 0L-72-26Q-62 0-72 26ZM34 0L72-26Q62 0 72 26Z', '#ff9db0') +
    solid(circlePath(0, 0, 40), '#f26d8a', {
      on: stroke('M-30-24Q-4 0-20 36M4-40Q20 0 2 42', colour.white, 8),
      depth: 6,
    })
  );
}

export function sun(): string {
  // Eight rays 45 degrees apart, from 52 to 70, leave 12 units free round the disc of 40.
  const rays = Array.from({ length: 8 }, (_, index) =>
    at(0, 0, stroke('M0-52V-70', '#ffb93d', 9), { turn: index * 45 }),
  );
  return rays.join('') + solid(circlePath(0, 0, 40), '#ffd24f', { depth: 6 });
}

import { colour } from './colours';
import { mark } from './mark';
import { disc, type Sign } from './signs';
import { at, box, circle, curve, ellipse, type Point, shape, stroke } from './svg';

type SheetLook = {
  readonly width?: number;
  readonly height?: number;
  readonly fill?: string;
  /** What is written on it. */
  readonly content?: 'report' | 'lines' | 'checks' | 'blank';
  readonly ink?: string;
  readonly accent?: string;
};

/** A sheet of paper with a folded corner, its middle on 0, 0. */
export function sheet(look: SheetLook = {}): string {
  const {
    width = 70,
    height = 92,
    fill = colour.white,
    content = 'lines',
    ink = '#c4d4f2',
    accent = colour.blue,
  } = look;
  const [x, y, fold] = [width / 2, height / 2, Math.min(width, height) * 0.2];
  const outline = `M${-x + 4} ${-y}H${x - fold}L${x} ${-y + fold}V${y - 4}Q${x} ${y} ${x - 4} ${y}H${-x + 4}Q${-x} ${y}-${x} ${y - 4}V${-y + 4}Q${-x} ${-y} ${-x + 4} ${-y}Z`;
  return (
    shape(outline, fill, { stroke: ink, 'stroke-width': 1 }) +
    shape(`M${x - fold} ${-y}V${-y + fold - 3}Q${x - fold} ${-y + fold} ${x - fold + 3} ${-y + fold}H${x}Z`, ink) +
    at(0, 0, written(content, ink, accent), { scale: Math.min(width / 70, height / 92) })
  );
}

/** Writing for a sheet of 70 by 92. */
function written(content: SheetLook['content'], ink: string, accent: string): string {
  const line = (y: number, from = -25, to = 25) => stroke(`M${from} ${y}H${to}`, ink, 3.4);
  switch (content) {
    case 'lines':
      return line(-26, -25, 6) + [-14, -4, 6, 16].map((y) => line(y)).join('') + line(26, -25, 4);
    case 'checks':
      return [-22, -2, 18]
        .map((y) => at(-20, y, disc('tick', 6, accent)) + line(y - 3, -8, 24) + line(y + 4, -8, 12))
        .join('');
    case 'report':
      return (
        at(-18, -28, mark(), { scale: 0.22 }) +
        line(-31, -4, 12) +
        line(-23, -4, 20) +
        stroke('M-25 18H25', ink, 1.4) +
        [
          [-20, 12, ink],
          [-10, 20, accent],
          [0, 15, ink],
          [10, 27, colour.leafGreen],
          [20, 10, ink],
        ]
          .map(([place, tall, fill]) =>
            box(Number(place) - 3.4, 17 - Number(tall), 6.8, Number(tall), String(fill), 1.6),
          )
          .join('') +
        line(28, -25, 25) +
        line(36, -25, 4)
      );
    default:
      return '';
  }
}

/** A clipboard 92 by 116 with a sheet on it, its middle on 0, 0. */
export function clipboard(content: SheetLook['content'] = 'checks', board: string = colour.blue): string {
  return (
    box(-44, -52, 88, 110, board, 9) +
    shape('M-44 40H44V49Q44 58 35 58H-35Q-44 58-44 49Z', '#10204d', { opacity: 0.12 }) +
    box(-36, -42, 72, 92, colour.white, 4) +
    at(0, 6, written(content, '#c9d8f4', colour.leafGreen), { scale: 0.96 }) +
    shape('M-18-56Q-18-60-14-60H-7A7 7 0 0 1 7-60H14Q18-60 18-56V-44H-18Z', colour.navy) +
    circle(0, -59, 2.6, '#9cb4e6')
  );
}

/** An envelope 90 by 60, open at the top when it takes something in; its middle on 0, 0. */
export function envelope(open = false, fill = '#a9c7fb'): { behind: string; before: string } {
  const flap = open ? shape('M-45-28L-4-60Q0-63 4-60L45-28Z', '#7fa8f2') : '';
  return {
    behind: flap + box(-45, -30, 90, 60, '#8fb4f6', 6),
    before:
      shape('M-45-26L0 8L45-26V24Q45 30 39 30H-39Q-45 30-45 24Z', fill) +
      shape('M-43 29L-8 2L0 8L8 2L43 29Q41 30 39 30H-39Q-41 30-43 29Z', '#c3d8fd') +
      (open ? '' : shape('M-45-25Q-45-30-39-30H39Q45-30 45-25L4 8Q0 11-4 8Z', '#dbe8ff')),
  };
}

/** A calendar page 80 by 78, its middle on 0, 0, with a sign on the marked day. */
export function calendarPage(marked?: { sign: Sign; fill: string }): string {
  const days = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11]
    .map((day) => box(-29 + (day % 4) * 16, -8 + Math.floor(day / 4) * 13, 10, 8, colour.paleBlue, 2))
    .join('');
  return (
    box(-40, -35, 80, 76, colour.white, 8, { stroke: '#c4d4f2', 'stroke-width': 1 }) +
    shape('M-40-16V-27Q-40-35-32-35H32Q40-35 40-27V-16Z', colour.blue) +
    stroke('M-20-41V-29M20-41V-29', colour.navy, 4.4) +
    days +
    (marked ? at(15, 22, circle(0, 0, 17, colour.white) + disc(marked.sign, 14.5, marked.fill)) : '')
  );
}

/** A smooth risk or score curve over an axis, 100 wide and 40 high, its lower left corner on 0, 0. */
export function scoreCurve(line: string, ground: string): string {
  const points: Point[] = [
    [0, -2],
    [22, -7],
    [50, -36],
    [78, -7],
    [100, -2],
  ];
  return (
    shape(`${curve(points)}V0H0Z`, ground) +
    stroke(curve(points), line, 2.4) +
    stroke('M0 0H100', line, 1.2, { opacity: 0.4 })
  );
}

/** A soft blue shadow on the ground under what stands on 0, 0. */
export function groundShadow(across: number, strength = 0.14): string {
  return ellipse(0, 0, across, Math.max(across * 0.09, 2.4), '#2d4f9e', { opacity: strength });
}

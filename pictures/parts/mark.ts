import { colour } from './colours';
import { at, curve, type Frame, type Point, stroke } from './svg';

type MarkLook = {
  /** The two strands and the rungs between them. */
  readonly strands?: readonly [string, string];
  readonly rungs?: string;
  /** How far the helix has turned round its own axis, from 0 to 1. */
  readonly turned?: number;
  /** Line width for a mark 100 high. */
  readonly weight?: number;
  /** A rim round all lines, so that the mark reads on light and dark grounds. */
  readonly rim?: string;
};

const height = 100;
const reach = 24;
/** The one angle at which the mark leans. */
const lean = 32;
const steps = 72;
const rungPlaces = [0.14, 0.25, 0.36, 0.64, 0.75, 0.86];
/** At rest both loops are closed, which reads best when the mark is small. */
const atRest = 0.25;

const blueStrands = [colour.blue, colour.deepBlue] as const;

type Strand = { readonly points: readonly Point[]; readonly depth: readonly number[] };

function strand(phase: number): Strand {
  const angles = Array.from({ length: steps + 1 }, (_, step) => (step / steps + phase + atRest) * 2 * Math.PI);
  return {
    points: angles.map((angle, step): Point => [Math.cos(angle) * reach, (step / steps - 0.5) * height]),
    depth: angles.map((angle) => Math.sin(angle)),
  };
}

/** The strand as lines, cut open where it passes behind the other one. */
function visibleLines({ points, depth }: Strand, gap: number): string {
  const lines: Point[][] = [[]];
  points.forEach((point, step) => {
    const hidden = (depth[step] ?? 0) < 0 && Math.abs(point[0]) < gap;
    if (hidden) lines.push([]);
    else lines.at(-1)?.push(point);
  });
  return lines
    .filter((line) => line.length > 1)
    .map((line) => curve(line.filter((_, index) => index % 3 === 0 || index === line.length - 1)))
    .join('');
}

/** The service's mark: one double helix, 100 high before it leans, its middle on 0, 0. */
export function mark(look: MarkLook = {}): string {
  const { strands = blueStrands, rungs = colour.lightBlue, turned = 0, weight = 10, rim } = look;
  const ends = rungPlaces.map((place) => {
    const half = Math.abs(Math.cos((place + turned + atRest) * 2 * Math.PI)) * reach - weight * 1.05;
    return half < weight * 0.3 ? '' : `M${-half} ${(place - 0.5) * height}H${half}`;
  });
  const gap = weight * 0.95;
  const [one, other] = [visibleLines(strand(turned), gap), visibleLines(strand(turned + 0.5), gap)];
  return at(
    0,
    0,
    (rim ? stroke(ends.join('') + one + other, rim, weight * 1.7) : '') +
      stroke(ends.join(''), rungs, weight * 0.62) +
      stroke(one, strands[0], weight) +
      stroke(other, strands[1], weight),
    { turn: lean },
  );
}

/** The mark in one colour, for icons and for dark grounds. */
export function plainMark(fill: string, look: Omit<MarkLook, 'strands' | 'rungs'> = {}): string {
  return mark({ ...look, strands: [fill, fill], rungs: fill });
}

/** Places the mark in the middle of the frame, so tall as the share of the frame's shorter side. */
export function markIn(frame: Frame, markup: string, share = 0.7): string {
  const size = Math.min(frame.width, frame.height) * share;
  return at(frame.width / 2, frame.height / 2, markup, { scale: size / height });
}

import { type Point, round } from './svg';

/*
 * Arms and legs: two bones with tapered flesh, bent so that they end where the picture needs them.
 */

export const armBones = [42, 40] as const;
export const legBones = [54, 52.5] as const;

type Bones = readonly [number, number];

/** A place as a path names it. */
export function text(point: Point): string {
  return point.map(round).join(' ');
}

function distance(from: Point, to: Point): number {
  return Math.hypot(to[0] - from[0], to[1] - from[1]);
}

function between(from: Point, to: Point, share: number): Point {
  return [from[0] + (to[0] - from[0]) * share, from[1] + (to[1] - from[1]) * share];
}

/** The joint between two bones whose ends are told. Of its two places it takes the one further along `towards`. */
export function joint(from: Point, to: Point, [first, second]: Bones, towards: Point): Point {
  const span = distance(from, to) || 1;
  const reach = Math.min(span, (first + second) * 0.998);
  const along = (first * first - second * second + reach * reach) / (2 * reach);
  // An almost stretched limb is straight: a slight bend would look like bow legs.
  const bent = Math.min((first + second - reach) / ((first + second) * 0.05), 1);
  const aside = Math.sqrt(Math.max(first * first - along * along, 0)) * bent;
  const [x, y] = [(to[0] - from[0]) / span, (to[1] - from[1]) / span];
  const side = -y * towards[0] + x * towards[1] < 0 ? -aside : aside;
  return [from[0] + x * along - y * side, from[1] + y * along + x * side];
}

/** The end that a limb really reaches when it was asked to stretch too far. */
export function reached(from: Point, to: Point, [first, second]: Bones): Point {
  const [wish, length] = [distance(from, to), first + second];
  return wish <= length ? to : between(from, to, length / wish);
}

/**
 * The elbow of an arm whose hand is near the body: the upper arm hangs, and the forearm, which comes towards the
 * viewer, looks shorter. Undefined when the hand is too far away for that.
 */
export function hangingElbow(shoulder: Point, wrist: Point, side: number, lean: number): Point | undefined {
  const [upperArm, lowerArm] = armBones;
  const places = [10, 18, 26].map((degrees): Point => {
    const angle = lean - (side * degrees * Math.PI) / 180;
    return [shoulder[0] - Math.sin(angle) * upperArm, shoulder[1] + Math.cos(angle) * upperArm];
  });
  const forearm = (place: Point) => distance(place, wrist);
  const reachable = places.filter((place) => forearm(place) < lowerArm);
  return (
    reachable.find((place) => forearm(place) > lowerArm / 2) ??
    reachable.sort((one, other) => forearm(other) - forearm(one))[0]
  );
}

export type Limb = {
  readonly joints: readonly [Point, Point, Point];
  readonly widths: readonly [number, number, number];
};

/** The outline of a limb between two places on it (0 at the trunk, 1 at its end), tapered and round at the joint. */
export function limb({ joints, widths }: Limb, from = 0, to = 1, wider = 0): string {
  const [start, middle, end] = joints;
  const steps = 32;
  const centre = (share: number): Point => {
    // A short bend replaces the hard corner at the joint.
    const soft = 0.16;
    const on = (place: number) =>
      place < 0.5 ? between(start, middle, place * 2) : between(middle, end, place * 2 - 1);
    if (Math.abs(share - 0.5) >= soft) return on(share);
    const local = (share - 0.5 + soft) / (2 * soft);
    const [before, after] = [on(0.5 - soft), on(0.5 + soft)];
    return between(between(before, middle, local), between(middle, after, local), local);
  };
  const sides: [Point[], Point[]] = [[], []];
  for (let step = 0; step <= steps; step++) {
    const share = from + ((to - from) * step) / steps;
    const [here, next, last] = [centre(share), centre(Math.min(share + 0.01, 1)), centre(Math.max(share - 0.01, 0))];
    const length = distance(last, next) || 1;
    const [x, y] = [(next[0] - last[0]) / length, (next[1] - last[1]) / length];
    const width =
      share < 0.5
        ? widths[0] + (widths[1] - widths[0]) * share * 2
        : widths[1] + (widths[2] - widths[1]) * (share * 2 - 1);
    const half = width / 2 + wider;
    sides[0].push([here[0] - y * half, here[1] + x * half]);
    sides[1].unshift([here[0] + y * half, here[1] - x * half]);
  }
  const radius = round(widths[2] / 2);
  const path = (points: Point[]) => points.map(text).join('L');
  return `M${path(sides[0])}A${radius} ${radius} 0 0 0 ${path(sides[1])}A${round(widths[0] / 2)} ${round(widths[0] / 2)} 0 0 0 ${text(sides[0][0] ?? [0, 0])}Z`;
}

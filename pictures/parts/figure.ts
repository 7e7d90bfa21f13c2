import { type HeadLook, type HeadPose, head, skin } from './head';
import { at, clipped, ellipse, gradient, type Point, round, shape, stroke } from './svg';

/*
 * People are built from joints. A figure stands with its feet on y = 0 and is 250 high (a grown person); hands and
 * feet are put where the picture needs them, elbows and knees follow.
 */

export type Clothes = {
  readonly top: string;
  readonly sleeves?: 'long' | 'short';
  readonly collar?: 'round' | 'shirt' | 'coat' | 'hood';
  /** What shows under an open coat. */
  readonly under?: string;
  readonly bottom: string;
  readonly skirt?: boolean;
  readonly shoes?: string;
  readonly stethoscope?: boolean;
};

export type Build = {
  /** 1 for a grown person; a child of six is about 0.6. */
  readonly size?: number;
  readonly shoulders?: number;
  readonly hips?: number;
  readonly belly?: number;
  /** How thick arms and legs are; 1 is usual. */
  readonly limbs?: number;
};

export type Person = { readonly head: HeadLook; readonly clothes: Clothes; readonly build?: Build };

export type Pose = HeadPose & {
  /** The middle of the hips; standing is [0, -120], sitting on a chair about [0, -68]. */
  readonly hips?: Point;
  /** Degrees by which the upper body leans to the right. */
  readonly leans?: number;
  /** Where the wrists are. Left and right are those of the viewer. */
  readonly leftHand?: Point;
  readonly rightHand?: Point;
  readonly leftFoot?: Point;
  readonly rightFoot?: Point;
  /** Upper arms hang unless an elbow is told to stand out from the body or to lie before it. */
  readonly elbows?: readonly ['out' | 'in' | undefined, 'out' | 'in' | undefined];
  readonly hands?: readonly [Hand, Hand];
  /** Both knees bend to this side, as in sitting; 0 lets each bend outwards. */
  readonly knees?: -1 | 0 | 1;
  /** Markup on the body, behind both arms, in the figure's own units. */
  readonly on?: string;
  /** Markup before the arms, behind the hands. */
  readonly holds?: string;
  /** Draws nothing below the hips: for people behind a table or cut by the edge. */
  readonly upperOnly?: boolean;
};

const upperArm = 42;
const lowerArm = 40;
const upperLeg = 54;
const lowerLeg = 52.5;
const torso = 76;

/** A place as a path names it. */
function text(point: Point): string {
  return point.map(round).join(' ');
}

function distance(from: Point, to: Point): number {
  return Math.hypot(to[0] - from[0], to[1] - from[1]);
}

function between(from: Point, to: Point, share: number): Point {
  return [from[0] + (to[0] - from[0]) * share, from[1] + (to[1] - from[1]) * share];
}

/** The joint between two bones whose ends are told. Of its two places it takes the one further along `towards`. */
function joint(from: Point, to: Point, first: number, second: number, towards: Point): Point {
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
function reached(from: Point, to: Point, length: number): Point {
  const wish = distance(from, to);
  return wish <= length ? to : between(from, to, length / wish);
}

/**
 * The elbow of an arm whose hand is near the body: the upper arm hangs, and the forearm, which comes towards the
 * viewer, looks shorter. Undefined when the hand is too far away for that.
 */
function hangingElbow(shoulder: Point, wrist: Point, side: number, lean: number): Point | undefined {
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

type Limb = { readonly joints: readonly [Point, Point, Point]; readonly widths: readonly [number, number, number] };

/** The outline of a limb between two places on it (0 at the trunk, 1 at its end), tapered and round at the joint. */
function limb({ joints, widths }: Limb, from = 0, to = 1, wider = 0): string {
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

/** Four fingers from the palm to their tips, the lines between them, and the thumb, which lies at the right. */
const hands = {
  /** Seen from its side. */
  hanging: {
    fingers: 'M2.2 5Q3.4 10 2.4 14M0 6Q1 11 .2 15.4M-2 5Q-1 10-1.8 13.6',
    gaps: 'M1.1 9.4Q1.8 12 1.2 14.6',
    thumb: 'M2 3Q4.4 5.6 3.8 10',
  },
  resting: {
    fingers: 'M3.7 6Q4.9 11 4.4 15M1.3 6Q2.2 12 1.9 17.2M-1.1 6Q-.4 12-.6 17M-3.4 6Q-3 11-3 14.8',
    gaps: 'M3.1 9.6Q3.6 12 3.2 15.6M.4 9.6Q.9 13 .7 16.6M-2.2 9.6Q-1.7 12-1.8 15.4',
    thumb: 'M3 3Q7 5 7.2 10',
  },
  open: {
    fingers: 'M3.4 6L7.4 15.4M1.2 7L2.4 17.6M-1.1 7L-2.7 17.2M-3.4 6L-7.2 14',
    gaps: '',
    thumb: 'M2.6 3Q8 4 11 7.6',
  },
  holding: {
    fingers: 'M3.7 5Q4.6 8 3.8 10.4M1.3 5V11.4M-1.1 5V11.2M-3.4 5V10',
    gaps: 'M2.7 7.6V11.2M.1 7.6V11.8M-2.3 7.6V11.2',
    thumb: 'M3 2.4Q6.6 4 6.2 7.6',
  },
  pointing: {
    fingers: 'M3.4 6L4 18M1.3 5V11M-1.1 5V10.8M-3.4 5V9.8',
    gaps: 'M.1 7.6V11.4M-2.3 7.6V11',
    thumb: 'M3 2.4Q6.6 4.4 4 8.6',
  },
} as const;

export type Hand = keyof typeof hands;

/** A hand that goes on from the forearm, its thumb upwards or towards the body. */
function hand(shown: Hand, elbow: Point, wrist: Point, tone: { plain: string; shade: string }, side: number): string {
  const angle = Math.atan2(wrist[1] - elbow[1], wrist[0] - elbow[0]) - Math.PI / 2;
  const mirrored = -side * 0.6 * Math.cos(angle) - Math.sin(angle) < 0;
  const { fingers, gaps, thumb } = hands[shown];
  return at(
    wrist[0],
    wrist[1],
    shape('M-4.2-3C-5.2 2-5.4 5-4.8 8H5C5.6 5 5.2 2 4.2-3Z', tone.plain) +
      stroke(fingers, tone.plain, 3) +
      (gaps && stroke(gaps, tone.shade, 0.6)) +
      stroke(thumb, tone.plain, 3.4),
    { turn: (angle * 180) / Math.PI, mirrored },
  );
}

/** A shoe whose sole lies 9 under the ankle. */
function shoe(ankle: Point, knee: Point, fill: string, side: number): string {
  const forward = Math.abs(knee[0] - ankle[0]) > 14 ? Math.sign(knee[0] - ankle[0]) : side;
  const upper = 'M-6.4-2.4Q0 .4 6-2.4C6.4-.6 7.4 .8 9.2 1.6C12.4 3 15.6 4.6 15 8H-7.4C-8 5-7.6 1-6.4-2.4Z';
  return at(ankle[0], ankle[1], shape(upper, fill) + shape('M-7.6 6.6H15.2V9H-7.6Z', '#c9d3ea'), {
    mirrored: forward < 0,
  });
}

/** The shade of the far arm, which begins softly below the shoulder. */
function shadeFrom(shoulder: Point, elbow: Point, wrist: Point): string {
  const share = (place: Point, axis: 0 | 1) => {
    const [low, high] = [
      Math.min(shoulder[axis], elbow[axis], wrist[axis]),
      Math.max(shoulder[axis], elbow[axis], wrist[axis]),
    ];
    return high - low < 1 ? 0.5 : (place[axis] - low) / (high - low);
  };
  return gradient(
    ['#1b2a55/0', '#1b2a55/0.1', '#1b2a55/0.1'],
    [share(shoulder, 0), share(shoulder, 1)],
    [share(elbow, 0), share(elbow, 1)],
  );
}

/** The whole person; `behind` hair lies under the body. */
export function figure(person: Person, pose: Pose = {}): string {
  const { clothes, build = {} } = person;
  const { size = 1, shoulders = 21, hips: hipWidth = 17, belly = 0, limbs = 1 } = build;
  const tone = skin[person.head.skin];
  const child = person.head.child ?? false;
  const hips = pose.hips ?? ([0, -120] as const);
  const lean = ((pose.leans ?? 0) * Math.PI) / 180;
  const up = (along: number, aside: number): Point => [
    hips[0] + Math.sin(lean) * along + Math.cos(lean) * aside,
    hips[1] - Math.cos(lean) * along + Math.sin(lean) * aside,
  ];
  const face = up(torso + 30.5, (pose.faces ?? 0) * 2);
  const headScale = child ? 1.28 : 1;

  const arm = (side: -1 | 1) => {
    const index = side < 0 ? 0 : 1;
    const shoulder = up(torso - 10.5, side * (shoulders - 6.2));
    const told = side < 0 ? pose.leftHand : pose.rightHand;
    const wrist = reached(
      shoulder,
      told ?? up(-12, side * Math.max(shoulders + 8, hipWidth + belly + 6)),
      upperArm + lowerArm,
    );
    const bend = pose.elbows?.[index];
    const hanging = bend ? undefined : hangingElbow(shoulder, wrist, side, lean);
    const elbow = hanging ?? joint(shoulder, wrist, upperArm, lowerArm, bend === 'in' ? [-side, 0.4] : [side * 0.6, 1]);
    const bones: Limb = { joints: [shoulder, elbow, wrist], widths: [14.5 * limbs, 12 * limbs, 8.5 * limbs] };
    const long = clothes.sleeves !== 'short';
    const shadow = at(-side * 1.6, 1.4, shape(limb(bones, 0.12), '#1b2a55', { opacity: 0.13 }));
    const sleeve = long ? limb(bones, 0, 0.96, 0.9) : limb(bones, 0, 0.36, 1.6);
    return {
      sleeve:
        clipped(trunkPath, shadow) +
        (long ? '' : shape(limb(bones), tone.plain)) +
        shape(sleeve, clothes.top) +
        (side > 0 ? shape(sleeve, shadeFrom(shoulder, elbow, wrist)) : ''),
      hand: hand(pose.hands?.[index] ?? (told ? 'resting' : 'hanging'), elbow, wrist, tone, side),
    };
  };

  const leg = (side: -1 | 1) => {
    const top: Point = [hips[0] + side * (hipWidth - 8.6 * limbs), hips[1] + 5];
    const foot = reached(top, (side < 0 ? pose.leftFoot : pose.rightFoot) ?? [side * 10, -9], upperLeg + lowerLeg);
    const knee = joint(top, foot, upperLeg, lowerLeg, pose.knees ? [pose.knees, -1] : [side, 0]);
    const bones: Limb = { joints: [top, knee, foot], widths: [19 * limbs, 15 * limbs, 10.5 * limbs] };
    const bare = clothes.skirt;
    return (
      shape(limb(bones), bare ? tone.plain : clothes.bottom) +
      (side > 0 && !bare ? shape(limb(bones, 0.04), '#101c40', { opacity: 0.12 }) : '') +
      shoe(foot, knee, clothes.shoes ?? '#3a4468', side)
    );
  };

  const trunkOutline = (): string => {
    const side = (along: number, width: number) => [text(up(along, -width)), text(up(along, width))] as const;
    const [neckLeft, neckRight] = side(torso + 1, 7.5);
    const [slopeLeft, slopeRight] = side(torso - 1, shoulders - 4);
    const [outerLeft, outerRight] = side(torso - 6, shoulders);
    const [armpitLeft, armpitRight] = side(torso - 12, shoulders + 1);
    const [chestLeft, chestRight] = side(torso * 0.6, shoulders - 2);
    const [waistLeft, waistRight] = side(torso * 0.3, Math.min(shoulders, hipWidth) - 1.5);
    const [lowLeft, lowRight] = side(-7, hipWidth + 1.5);
    return `M${neckLeft}Q${slopeLeft} ${outerLeft}Q${armpitLeft} ${chestLeft}Q${waistLeft} ${lowLeft}Q${text(up(-10, 0))} ${lowRight}Q${waistRight} ${chestRight}Q${armpitRight} ${outerRight}Q${slopeRight} ${neckRight}Q${text(up(torso - 3, 0))} ${neckLeft}Z`;
  };

  const bellyOutline = (): string => {
    if (!belly) return '';
    const wide = hipWidth + belly;
    const on = (along: number, aside: number) => text(up(along, aside * wide));
    return `M${on(48, -0.74)}C${on(36, -1)} ${on(26, -1.04)} ${on(15, -1)}C${on(-1, -0.94)} ${on(-9, -0.5)} ${on(-11, 0)}C${on(-9, 0.5)} ${on(-1, 0.94)} ${on(15, 1)}C${on(26, 1.04)} ${on(36, 1)} ${on(48, 0.74)}Z`;
  };
  const trunkPath = trunkOutline() + bellyOutline();

  const neckPath = `M${[up(torso + 20, -6.4), up(torso - 3, -7.4), up(torso - 5, 0), up(torso - 3, 7.4), up(torso + 20, 6.4)].map(text).join('L')}Z`;

  const trunk = (): string => {
    const turned = { turn: pose.leans ?? 0 };
    const details = at(hips[0], hips[1], clothing(clothes, tone.plain), turned);
    const shade = at(
      hips[0],
      hips[1],
      shape(`M8 10C12-20 10-50 16-${torso}H40V10Z`, '#1b2a55', { opacity: 0.08 }),
      turned,
    );
    // The neckline also covers the edge between neck and trunk.
    return shape(trunkPath, clothes.top) + clipped(trunkPath + neckPath, details) + clipped(trunkPath, shade);
  };

  const skirt = (): string => {
    if (!clothes.skirt || pose.upperOnly) return '';
    const [left, right] = [up(4, -hipWidth - 1), up(4, hipWidth + 1)];
    const hem = hips[1] + 46;
    return shape(
      `M${round(left[0])} ${round(left[1])}Q${round(hips[0] - hipWidth - 10)} ${round(hips[1] + 22)} ${round(hips[0] - hipWidth - 9)} ${round(hem)}Q${round(hips[0])} ${round(hem + 6)} ${round(hips[0] + hipWidth + 9)} ${round(hem)}Q${round(hips[0] + hipWidth + 10)} ${round(hips[1] + 22)} ${round(right[0])} ${round(right[1])}Z`,
      clothes.bottom,
    );
  };

  /** A white coat reaches to the knees of those who stand. */
  const coatTails = (): string => {
    if (clothes.collar !== 'coat' || pose.upperOnly || pose.knees) return '';
    const [x, y] = hips;
    const tail = (side: -1 | 1) =>
      shape(
        `M${x - side} ${y - 10}H${x + side * (hipWidth + 1.5)}Q${x + side * (hipWidth + 4)} ${y + 20} ${x + side * (hipWidth + 5)} ${y + 42}Q${x + side * 14} ${y + 46} ${x + side * 5} ${y + 45}Z`,
        clothes.top,
      );
    return (
      tail(-1) +
      tail(1) +
      at(
        x,
        y,
        shape(`M8-8H${hipWidth + 1.5}Q${hipWidth + 4} 20 ${hipWidth + 5} 42Q14 46 11 45.4Z`, '#1b2a55', {
          opacity: 0.08,
        }),
      )
    );
  };

  const { behind, before, over } = head(person.head, pose);
  const placed = (markup: string) => at(face[0], face[1], markup, { scale: headScale, turn: pose.leans ?? 0 });
  const arms = [arm(-1), arm(1)];
  return at(
    0,
    0,
    placed(behind) +
      (pose.upperOnly ? '' : leg(1) + leg(-1)) +
      skirt() +
      coatTails() +
      shape(neckPath, tone.plain) +
      clipped(neckPath, ellipse(face[0], face[1] + 17, 16, 11, tone.shade, { opacity: 0.75 })) +
      trunk() +
      placed(before) +
      (pose.on ?? '') +
      arms.map(({ sleeve }) => sleeve).join('') +
      (pose.holds ?? '') +
      arms.map(({ hand }) => hand).join('') +
      placed(over),
    { scale: size },
  );
}

/** Neckline, lapels and the like, drawn up from the hips. */
function clothing({ collar = 'round', top, under = '#dbe7ff', stethoscope }: Clothes, tone: string): string {
  const neckline = shape(`M-8.4-${torso + 4}Q0-${torso - 11} 8.4-${torso + 4}Z`, tone);
  const listening = stethoscope
    ? stroke(`M-9-${torso + 1}C-11-56-8-48-4-46M9-${torso + 1}C11-60 11-50 8-44`, '#5d6b8f', 1.8) +
      shape('M5-43a3.4 3.4 0 1 0 6.8 0a3.4 3.4 0 1 0-6.8 0', '#8fa0c4')
    : '';
  switch (collar) {
    case 'round':
      return (
        neckline + stroke(`M-8.6-${torso + 1}Q0-${torso - 13} 8.6-${torso + 1}`, '#1b2a55', 1.4, { opacity: 0.16 })
      );
    case 'shirt':
      return (
        shape(`M-7-${torso + 4}L0-${torso - 13}L7-${torso + 4}Z`, tone) +
        shape(
          `M-8-${torso + 3}L-10-${torso - 6}L-4.6-${torso - 12}L0-${torso - 12}ZM8-${torso + 3}L10-${torso - 6}L4.6-${torso - 12}L0-${torso - 12}Z`,
          '#fff',
          { opacity: 0.55 },
        ) +
        stroke(`M0-${torso - 14}V8`, '#1b2a55', 1, { opacity: 0.18 })
      );
    case 'hood':
      return (
        neckline +
        stroke(`M-10-${torso}Q0-${torso - 18} 10-${torso}`, top, 6) +
        stroke(`M-10-${torso}Q0-${torso - 18} 10-${torso}`, '#1b2a55', 6, { opacity: 0.12 }) +
        stroke('M-3.6-59v11M3.6-59v9', '#fff', 1.2, { opacity: 0.8 })
      );
    case 'coat':
      return (
        shape(`M-9-${torso + 4}L-1.5-20L0 10H2L1.5-20L9-${torso + 4}Z`, under) +
        shape(`M-6-${torso + 4}L0-${torso - 12}L6-${torso + 4}Z`, tone) +
        shape(
          `M-8-${torso + 4}L-13-${torso - 16}L-8.6-${torso - 20}L-1.5-26ZM8-${torso + 4}L13-${torso - 16}L8.6-${torso - 20}L1.5-26Z`,
          '#e3ebf8',
        ) +
        stroke('M.6-24V10M8-36h7', '#b9c8e4', 1.1) +
        listening
      );
  }
}

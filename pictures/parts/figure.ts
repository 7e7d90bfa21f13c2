import { belowHips, type Clothes, neckline, torso } from './clothes';
import { type Hand, hand } from './hand';
import { type HeadLook, type HeadPose, head, skin } from './head';
import { armBones, hangingElbow, joint, type Limb, legBones, limb, reached, text } from './limb';
import { at, clipped, ellipse, gradient, type Point, shape } from './svg';

/*
 * People are built from joints. A figure stands with its feet on y = 0 and is 250 high (a grown person); hands and
 * feet are put where the picture needs them, elbows and knees follow.
 */

type Build = {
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
  /** Both knees bend to the right, as in sitting and running; otherwise each bends outwards. */
  readonly kneesRight?: boolean;
  /** Markup on the body, behind both arms, in the figure's own units. */
  readonly on?: string;
  /** Markup before the arms, behind the hands. */
  readonly holds?: string;
  /** Draws nothing below the hips: for people behind a table or cut by the edge. */
  readonly upperOnly?: boolean;
};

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
    const wrist = reached(shoulder, told ?? up(-12, side * Math.max(shoulders + 8, hipWidth + belly + 6)), armBones);
    const bend = pose.elbows?.[index];
    const hanging = bend ? undefined : hangingElbow(shoulder, wrist, side, lean);
    const elbow = hanging ?? joint(shoulder, wrist, armBones, bend === 'in' ? [-side, 0.4] : [side * 0.6, 1]);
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
    const foot = reached(top, (side < 0 ? pose.leftFoot : pose.rightFoot) ?? [side * 10, -9], legBones);
    const knee = joint(top, foot, legBones, pose.kneesRight ? [1, -1] : [side, 0]);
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
    const details = at(hips[0], hips[1], neckline(clothes, tone.plain), turned);
    const shade = at(
      hips[0],
      hips[1],
      shape(`M8 10C12-20 10-50 16-${torso}H40V10Z`, '#1b2a55', { opacity: 0.08 }),
      turned,
    );
    // The neckline also covers the edge between neck and trunk.
    return shape(trunkPath, clothes.top) + clipped(trunkPath + neckPath, details) + clipped(trunkPath, shade);
  };

  const { behind, before, over } = head(person.head, pose);
  const placed = (markup: string) => at(face[0], face[1], markup, { scale: headScale, turn: pose.leans ?? 0 });
  const arms = [arm(-1), arm(1)];
  return at(
    0,
    0,
    placed(behind) +
      (pose.upperOnly ? '' : leg(1) + leg(-1)) +
      (pose.upperOnly || pose.kneesRight ? '' : at(hips[0], hips[1], belowHips(clothes, hipWidth))) +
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

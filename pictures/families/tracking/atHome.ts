import { colour } from '../../parts/colours';
import { figure, type Person, type Pose } from '../../parts/figure';
import { kitBox, tube } from '../../parts/kit';
import { mark } from '../../parts/mark';
import { groundShadow } from '../../parts/papers';
import { people } from '../../parts/people';
import { skyWindow, tableTop } from '../../parts/places';
import { disc } from '../../parts/signs';
import { at, box, boxPath, circle, type Drawing, type Family, faded, shape, stroke } from '../../parts/svg';
import { plant, softShadow } from '../../parts/things';

type Scene = {
  /** Nobody else: the man of most pictures. */
  readonly who?: Person;
  readonly pose: Pose;
  /** Stands on the table; 0, 0 is the middle of its back edge. */
  readonly onTable?: string;
  /** A card beside the man, its middle on 0, 0. */
  readonly card: string;
  /** The card shows what stands on the phone in the hand. */
  readonly fromPhone?: boolean;
};

/** Somebody at always the same table, drawn for 375 by 211 on white. */
function atHome({ who = people.man, pose, onTable = '', card, fromPhone = false }: Scene): Drawing {
  const beam = shape('M30-16L52-72V-4Z', colour.white, { opacity: 0.75 });
  const table = at(0, 54, tableTop(346, 36) + at(138, 17, groundShadow(18) + plant(), { scale: 0.66 }) + onTable);
  // The table stands before the sleeves and under the hands.
  const person = at(
    -22,
    172,
    figure(who, { upperOnly: true, ...pose, holds: at(22, -172, table) + (pose.holds ?? '') }),
  );
  return ({ width, height }) =>
    box(0, 0, width, height, colour.white) +
    at(
      width / 2,
      height / 2,
      box(-174, -94, 348, 164, '#e4edff', 34) +
        at(-118, -36, skyWindow(), { scale: 0.94 }) +
        (fromPhone ? beam : '') +
        person +
        at(106, -38, card),
      { scale: width / 375 },
    );
}

const openKit =
  kitBox() +
  shape('M-50-62L-34-82H66L50-62Z', '#86a6e2') +
  shape('M-34-82H66L74-102H-26Z', '#f7faff') +
  shape('M-50-62L-34-82L-54-94L-70-74Z', '#cddcf8');

/** A phone from behind, 62 by 124: he reads, not we. */
const phoneBack =
  box(-31, -62, 62, 124, colour.navy, 10) +
  box(-24, -55, 22, 30, '#2c519c', 8) +
  circle(-13, -46, 5.5, '#0f2450') +
  circle(-13, -33, 5.5, '#0f2450');

function card(width: number, height: number, content: string): string {
  const outline = boxPath(-width / 2, -height / 2, width, height, 10);
  return softShadow(outline, 4, 5, 0.22) + shape(outline, colour.white) + content;
}

const codeCard = card(
  112,
  76,
  stroke('M-41-24V-5M-30-24V-5M-19-24V-5M-14-24V-5M-3-24V-5M9-24V-5M20-24V-5M31-24V-5M41-24V-5', colour.navy, 2) +
    stroke('M-35.5-24V-5M-8.5-24V-5M3-24V-5M14.5-24V-5M36-24V-5', colour.navy, 4) +
    box(-46, 6, 92, 21, colour.mistBlue, 5, { stroke: colour.blue, 'stroke-width': 1.4 }) +
    // Nine of the fourteen signs of the code are typed.
    Array.from({ length: 14 }, (_, place) =>
      box(-41 + place * 6, 14, 4, 5.6, place < 9 ? colour.blue : '#bfd2f7', 1),
    ).join('') +
    stroke('M13 11.5V22', colour.blue, 1),
);

const reportCard = card(
  112,
  84,
  at(-38, -23, mark(), { scale: 0.25 }) +
    stroke('M-20-28H32M-20-18H8', '#c4d4f2', 4) +
    [
      [2, 34, colour.leafGreen],
      [16, 12, colour.blue],
      [30, 24, colour.orange],
    ]
      .map(
        ([y, to, fill]) =>
          circle(-40, Number(y), 4.6, String(fill)) +
          stroke(`M-26 ${y}H42`, colour.mistBlue, 6) +
          stroke(`M-26 ${y}H${to}`, String(fill), 6),
      )
      .join(''),
);

/** The way of the sample: its first step is done. */
const stepsCard = card(
  112,
  84,
  stroke('M-36-22V24', '#c4d4f2', 2.4, { 'stroke-dasharray': '0.1 5' }) +
    at(-36, -24, disc('tick', 8.4, colour.green)) +
    circle(-36, 1, 6, colour.white, { stroke: colour.blue, 'stroke-width': 2.6 }) +
    circle(-36, 25, 5, '#c4d4f2') +
    stroke('M-18-28H30M-18-20H8', colour.leafGreen, 4) +
    stroke('M-18 1H38M-18 25H24', '#c4d4f2', 4),
);

interface SampleStep {
  /** Whoever is tested: 1 a man, 2 a woman. */
  readonly role: number;
  /** From 0 on, and how many there are. */
  readonly step: number;
  readonly steps: number;
  /** The path of a line icon on a grid of 24. */
  readonly icon: string;
  /** The sample hasn't come there yet. */
  readonly isAhead?: boolean;
}

/** How far a sample is on its way; the service sends these pictures with each step. */
export function sampleStep({ role, step, steps, icon, isAhead = false }: SampleStep): Drawing {
  const width = 84;
  const tint = isAhead ? '#9fb4dd' : colour.blue;
  const shown =
    circle(0, -8, 21, colour.mistBlue) +
    at(-14, -22, stroke(icon, tint, 1.5), { scale: 28 / 24 }) +
    box(-width / 2, 24, width, 6, colour.mistBlue, 3) +
    box(-width / 2, 24, (width * (step + 1)) / steps, 6, isAhead ? tint : colour.leafGreen, 3);
  const isWithKit = step < 2;
  return atHome({
    who: role === 2 ? people.woman : people.man,
    pose: isWithKit
      ? { leftHand: [-50, -156], rightHand: [50, -172], faces: 0.3 }
      : {
          leftHand: [-34, -114],
          rightHand: [50, -164],
          mood: step === steps - 1 ? 'laugh' : undefined,
          faces: 0.4,
          holds: at(54, -176, phoneBack, { scale: 0.42, turn: 8 }),
        },
    onTable: isWithKit
      ? at(-92, 28, kitBox(), { scale: 0.84 })
      : step < 7
        ? at(-112, 4, tube(), { scale: 0.62, turn: 90 })
        : '',
    card: card(112, 84, isAhead ? faded(0.85, shown) : shown),
    fromPhone: !isWithKit,
  });
}

export const homePictures: Family = {
  'E2EPano-Male-01.png': atHome({
    pose: { leftHand: [-50, -156], rightHand: [50, -172], faces: 0.3 },
    onTable: at(-92, 28, kitBox(), { scale: 0.84 }),
    card: stepsCard,
  }),
  'create_profile_1.png': atHome({
    pose: {
      leftHand: [-48, -184],
      rightHand: [50, -164],
      faces: 0.3,
      holds: at(-52, -156, tube(), { scale: 0.6, turn: -8 }) + at(54, -176, phoneBack, { scale: 0.42, turn: 8 }),
    },
    onTable: at(-112, 30, openKit, { scale: 0.66 }),
    card: codeCard,
    fromPhone: true,
  }),
  'create_profile_2.png': atHome({
    pose: {
      leftHand: [-34, -114],
      rightHand: [50, -164],
      mood: 'laugh',
      faces: 0.4,
      holds: at(54, -176, phoneBack, { scale: 0.42, turn: 8 }),
    },
    onTable: at(-112, 30, kitBox(), { scale: 0.66 }),
    card: reportCard,
    fromPhone: true,
  }),
};

/*
 * Draws the advice scenes of the cancer report on a ground of 200 by 200. A scene takes two
 * strings: the first is clipped to the disc's lower edge but may rise freely above its middle, the
 * second is laid over it uncut. Most people are placed with their origin below the disc, so that
 * the clip turns them into half figures. Within each string the later part covers the earlier.
 */
import { colour } from '../../parts/colours';
import { figure, type Person } from '../../parts/figure';
import { apple, saladBowl, waterGlass } from '../../parts/food';
import { helix } from '../../parts/helix';
import { calendarPage, groundShadow, sheet } from '../../parts/papers';
import { people } from '../../parts/people';
import { skyWindow } from '../../parts/places';
import { runner } from '../../parts/runner';
import { bathroomScales } from '../../parts/scales';
import { shield, sign } from '../../parts/signs';
import { solid } from '../../parts/solid';
import { at, box, circle, clipped, type Drawing, ellipse, type Family, shape, stroke } from '../../parts/svg';
import { plant, speechBubble } from '../../parts/things';

/** A scene on a pale disc over white; half figures are cut by the disc's lower edge. */
const scene =
  (inside: string, over = ''): Drawing =>
  ({ width, height }) =>
    box(0, 0, width, height, colour.white) +
    circle(100, 100, 92, '#e9f1ff') +
    clipped('M8 0H192V100A92 92 0 0 1 8 100Z', inside) +
    over;

/**
 * Copies the person and, separately, the clothes, so the shared entry in people stays as it is.
 * The overrides must follow the spread, and under has to be named as undefined to remove a value
 * that the spread brought in.
 */
const scrubs = (person: Person): Person => ({
  ...person,
  clothes: {
    ...person.clothes,
    top: '#5bbfa6',
    bottom: '#4aa790',
    collar: 'shirt',
    under: undefined,
    stethoscope: false,
    sleeves: 'short',
  },
});

/**
 * The figure's origin is at 262 and the disc ends at 192, so the clip cuts it about 71 of its own
 * units up: 70 / 0.98.
 */
const breathingCalmly = scene(
  at(164, 176, plant(), { scale: 0.8 }) +
    stroke('M40 62C50 56 56 66 66 60M34 76C46 70 52 80 64 74M42 90C50 86 56 94 64 89', '#9dbbf2', 3.4) +
    at(98, 262, figure(people.woman, { mood: 'resting', leftHand: [-4, -168], rightHand: [6, -134] }), {
      scale: 0.98,
    }),
);

/**
 * The page is 52 wide and the hands sit at -25 and 25, just within its edges, so a new width needs
 * new hands. The helix belongs to the second string and may cross the disc's edge.
 */
const readingOwnReport = scene(
  at(
    84,
    258,
    figure(people.man, {
      mood: 'smile',
      tilt: 4,
      holds: at(0, -142, sheet({ width: 52, height: 66, content: 'report' })),
      leftHand: [-25, -134],
      rightHand: [25, -134],
    }),
    { scale: 0.94 },
  ),
  at(158, 98, helix(128, { width: 32, turn: 64, weight: 5, marked: { rung: 0, colour: colour.deepOrange } })),
);

/**
 * The pointing hand lands on the screen: 66 + 52 × 0.95 is about 115 and 264 - 176 × 0.95 about
 * 97, while the screen spans 110 to 178 and 40 to 128. Moving either one means checking this
 * again.
 */
const earlyDetection = scene(
  at(
    144,
    84,
    box(-34, -44, 68, 88, colour.navy, 7) +
      box(-28, -38, 56, 76, '#2b4a8f', 4) +
      stroke(
        'M0-30V30M0-20C-10-22-18-16-20-6M0-20C10-22 18-16 20-6M0-8C-10-10-17-4-18 6M0-8C10-10 17-4 18 6M0 4C-8 2-14 8-15 16M0 4C8 2 14 8 15 16',
        '#b9d2ff',
        3,
      ) +
      circle(13, 16, 6.5, 'none', { stroke: '#ffd24f', 'stroke-width': 2.4 }),
  ) +
    at(66, 264, figure(people.doctor, { faces: 0.5, rightHand: [52, -176], hands: ['hanging', 'pointing'] }), {
      scale: 0.95,
    }),
  at(150, 156, calendarPage({ sign: 'tick', fill: colour.green }), { scale: 0.62 }),
);

/**
 * At x 50 the disc already ends near y 177, so the food, placed at 184 and below, goes into the
 * uncut string.
 */
const healthyLife = scene(
  at(112, 148, groundShadow(40)) + at(108, 148, runner(), { scale: 0.54 }),
  at(50, 184, saladBowl(), { scale: 0.86 }) +
    at(104, 187, apple(), { scale: 0.84 }) +
    at(146, 185, waterGlass(), { scale: 0.96 }),
);

/**
 * The light cone comes before the two figures and so shines behind them, while the table comes
 * last and hides their lower halves. Their outer hands end near y 150, since 250 - 128 × 0.78 is
 * about 150, just above the table's edge at 152.
 */
const surgery = scene(
  stroke('M100 8V34', '#8fa6d3', 5) +
    shape('M72 52C72 38 84 32 100 32S128 38 128 52Z', '#a9c3f3') +
    ellipse(100, 52, 28, 5, '#fff4c9') +
    shape('M74 54H126L150 150H50Z', '#fff4c9', { opacity: 0.4 }) +
    at(
      56,
      250,
      figure(scrubs(people.doctor), {
        mask: true,
        mood: 'calm',
        faces: 0.6,
        rightHand: [34, -128],
        leftHand: [10, -126],
      }),
      { scale: 0.78 },
    ) +
    at(
      146,
      250,
      figure(scrubs(people.adviser), {
        mask: true,
        mood: 'calm',
        faces: -0.6,
        leftHand: [-34, -128],
        rightHand: [-10, -126],
      }),
      { scale: 0.78 },
    ) +
    box(4, 152, 192, 60, '#3f9d88', 8) +
    box(4, 152, 192, 8, '#5bbfa6', 4),
);

/** A measuring tape round the waist, its end in the right hand. */
const waistTape =
  stroke('M-19-136Q0-130 19-136', '#ffcf4d', 7, { 'stroke-linecap': 'butt' }) +
  stroke('M-13-137V-133M-7-135.4V-131.4M0-134.6V-130.6M7-135.4V-131.4M13-137V-133', colour.ink, 1) +
  stroke('M17-136C28-136 36-134 42-128', '#ffcf4d', 6, { 'stroke-linecap': 'butt' });

/**
 * The first string is empty because the whole figure is shown and nothing may be cut. The tape is
 * handed to the figure and drawn in its units, so it shrinks with it by 0.62; its loose end lies
 * near the right hand at 36, -138.
 */
const loseWeight = scene(
  '',
  at(96, 184, groundShadow(52)) +
    at(96, 168, bathroomScales()) +
    at(
      96,
      170,
      figure(people.friend, {
        mood: 'laugh',
        faces: -0.3,
        on: waistTape,
        leftHand: [-44, -224],
        rightHand: [36, -138],
        hands: ['holding', 'holding'],
      }),
      { scale: 0.62 },
    ) +
    stroke('M152 62V92M143 83.5L152 92.5L161 83.5', colour.green, 5),
);

/**
 * The listeners look left and the woman looks right towards them; she comes last and stands in
 * front. The helix is 40 long and would not fit upright in a bubble 32 high, hence the quarter
 * turn.
 */
const tellFamily = scene(
  at(150, 62, skyWindow(), { scale: 0.62 }) +
    at(24, 196, plant(), { scale: 0.9 }) +
    at(158, 232, figure(people.man, { faces: -0.7, mood: 'calm' }), { scale: 0.76 }) +
    at(112, 232, figure(people.grandmother, { faces: -0.6, mood: 'smile' }), { scale: 0.76 }) +
    at(54, 234, figure(people.woman, { faces: 0.7, rightHand: [44, -146] }), { scale: 0.78 }),
  at(104, 26, speechBubble(54, 32, colour.white, 'left')) +
    at(104, 26, helix(40, { width: 14, turn: 20, weight: 2.2 }), { turn: 90 }),
);

/** A baby in a blanket, 60 long; it rests in an arm with its middle on 0, 0. */
function baby(): string {
  // Blanket, head, face, hair and fold are painted in this order, so the head lies on the blanket
  // and the hair on the head. Their coordinates are independent: whoever moves the head must move
  // the face and the hair too.
  return (
    solid('M-30 2C-30-12-18-16-4-14L24-8C34-5 34 12 24 15L-4 18C-20 20-30 14-30 2Z', '#ffe08a', { depth: 4 }) +
    circle(-16, 0, 13, '#fddcc8') +
    stroke('M-20 1.5q2 1.6 4 0M-12 1.5q2 1.6 4 0M-16.5 7q2 1.6 4 0', '#6a4a44', 1.3) +
    shape('M-28-2C-29-16-4-17-3.5-2C-7-7-12-9-17-8.5C-21-8.5-25-6-28-2Z', '#5a3d33') +
    stroke('M2-12C8-4 8 6 3 15', '#e8bd52', 1.6)
  );
}

/**
 * The tilts of -8 and 8 lean the two heads towards each other. The baby is part of the woman's
 * group and takes on her scale: 60 × 1.2 × 0.94 gives a length of about 68. It follows her figure
 * and so lies in front of her.
 */
const familyPlanning = scene(
  at(126, 264, figure(people.man, { faces: -0.5, tilt: -8, leftHand: [-30, -150] }), { scale: 0.94 }) +
    at(
      74,
      264,
      figure(people.woman, { faces: 0.3, tilt: 8, mood: 'smile', leftHand: [16, -128], rightHand: [-14, -126] }) +
        at(2, -146, baby(), { scale: 1.2 }),
      { scale: 0.94 },
    ),
  at(172, 36, circle(0, 0, 22, colour.white) + at(0, 0, helix(32, { width: 13, turn: 16, weight: 2.2 }), { turn: 24 })),
);

/**
 * Shield and plus sign are in the uncut string, which puts them over both people, centred on the
 * same x.
 */
const preventiveSurgery = scene(
  at(62, 258, figure(scrubs(people.doctor), { mask: true, faces: 0.5, mood: 'calm', rightHand: [44, -160] }), {
    scale: 0.92,
  }) + at(140, 256, figure(people.woman, { faces: -0.4 }), { scale: 0.86 }),
  at(102, 150, shield(colour.blue, colour.lightBlue), { scale: 0.74 }) + at(102, 148, sign('plus', 23, colour.white)),
);

/**
 * The report's family spreads symptoms, breast and doctorsQuestions after these, so a name
 * repeated there would replace the drawing given here.
 */
export const advice: Family = {
  'WCID_DontPanic.png': breathingCalmly,
  'WCID_KnowYourMutation.png': readingOwnReport,
  'WCID_EarlyDetection.png': earlyDetection,
  'WCID_LifeStyle.png': healthyLife,
  'WCID_Surgery.png': surgery,
  'TGyno_LoseWeight.png': loseWeight,
  'Symptoms_TellFamily.png': tellFamily,
  'Family_Planning.png': familyPlanning,
  'Preventative_Surgery.png': preventiveSurgery,
};

/*
 * Composes the round pictures of the shop as SVG markup, with 0, 0 as the middle of a circle of
 * radius RADIUS. The small helpers build motifs that come back with other people or colours, and
 * the table of drawings is filled once, when the module loads. Products and banners take a drawing
 * by its id, lay it on the pale circle and scale it to the height of their frame. The motifs
 * borrow some of the same drawings, so they must be defined after the table, and removing a
 * borrowed id leaves its motif empty.
 */
import { peanut, wineBottle, wineGlass } from '../families/environmental_factors/food';
import { germsInStomach, sugarMeter } from '../families/environmental_factors/health';
import { liver } from '../families/environmental_factors/organs';
import { ages, family } from '../families/environmental_factors/people';
import { colour } from '../parts/colours';
import { figure, type Person, type Pose } from '../parts/figure';
import { apple, saladBowl, waterGlass } from '../parts/food';
import { helix } from '../parts/helix';
import { kitBox, tube } from '../parts/kit';
import { plainMark } from '../parts/mark';
import { clipboard, groundShadow, sheet } from '../parts/papers';
import { people } from '../parts/people';
import { runner } from '../parts/runner';
import { bathroomScales } from '../parts/scales';
import { heart, shield, sign, star } from '../parts/signs';
import { at, box, circle, circlePath, clipped, type Drawing } from '../parts/svg';
import { giftBox, magnifier, pencil, plant, speechBubble } from '../parts/things';
import {
  baby,
  babyBottle,
  blocks,
  bloodCells,
  bolt,
  bone,
  candy,
  carrot,
  coffeeCup,
  drop,
  ear,
  eye,
  fish,
  heartOrgan,
  joint,
  kidneys,
  milkCarton,
  moonlight,
  orange,
  pills,
  pressureMeter,
  ribbon,
  sun,
  vessel,
  virus,
} from './things';

/**
 * `square` has this number written out: 160 * 1.15 = 184, twice the radius, so a square drawing
 * just spans the circle. The ground of `moonlight` uses 92 too. A new radius has to be carried to
 * both places.
 */
export const RADIUS = 92;

/** What was drawn for a square of 160. */
const square = (markup: string) => at(-92, -92, markup, { scale: 1.15 });

/** Head and shoulders of somebody, cut by the circle; children are as large as grown people. */
function half(person: Person, pose: Pose = {}, size = 1.3): string {
  // A person without a build, or without a size in it, counts as size 1.
  const { size: own = 1 } = person.build ?? {};
  // Dividing by the person's own size cancels it, so small and tall people fill the circle alike:
  // size 0.8 gives 1.3 / 0.8 = 1.625, and 0.8 * 1.625 is 1.3 again. Children are divided by 1.15
  // more. The shift down uses the same product, so the point 222 * own above the figure's origin
  // lands at y -28 whatever the scale; here it is 222 * 1.3 - 28 = 260.6.
  const scale = size / (person.head.child ? own * 1.15 : own);
  return clipped(circlePath(0, 0, RADIUS), at(0, 222 * own * scale - 28, figure(person, pose), { scale }));
}

/**
 * The ribbon is handed to the figure as part of the pose, so it is scaled and cut together with
 * the person. Its place and size therefore count in the figure's units, not in those of the
 * circle.
 */
const withRibbon = (person: Person, fill: string) => half(person, { on: at(0, -160, ribbon(fill), { scale: 0.8 }) });

/**
 * The blanket ends at 96 + 8 = 104, below the circle's edge at 92, so it has to be cut. What a
 * drawing adds afterwards, such as the star of 223, lies outside this clip and stays whole.
 */
const newborn = clipped(circlePath(0, 0, RADIUS), at(0, 8, baby()));

/**
 * The white mark comes after the shield because later markup is painted on top.
 */
const guard = (fill: string, light: string) =>
  at(0, 0, shield(fill, light), { scale: 1.25 }) + at(0, 0, plainMark(colour.white), { scale: 0.62 });

/**
 * Painted from back to front: the shadow, the box on it, then the tube and the star. `fill`
 * colours just the cap of the tube, while `kind` chooses the box.
 */
const wholeSet = (kind: 'adult' | 'kid', fill: string) =>
  at(-6, 56, groundShadow(120)) +
  at(-16, 56, kitBox(kind), { scale: 1.1 }) +
  at(54, 58, tube({ cap: fill }), { scale: 0.9 }) +
  at(-46, -44, star(34, colour.yellow));

/** By the ids under which the service sells them. */
const drawings: Readonly<Record<number, string>> = {
  // Packages and health tests
  1: heartOrgan() + at(40, 34, magnifier(), { scale: 0.9 }),
  2:
    at(-14, 0, sheet({ width: 92, height: 120, content: 'report' })) +
    at(38, 30, helix(88, { width: 34 }), { turn: 18 }),
  201: square(germsInStomach()),
  202: withRibbon(people.woman, colour.pink),
  203: at(0, 4, heartOrgan(), { scale: 1.12 }),
  204: square(sugarMeter()),
  205:
    at(0, 0, shield(colour.blue, colour.lightBlue), { scale: 1.15 }) +
    at(0, 0, sign('plus', 40, colour.white)) +
    at(-60, -32, virus(), { scale: 0.7 }) +
    at(62, 28, virus(), { scale: 0.8 }),
  206: at(-108, -108, family(), { scale: 1.35 }),
  // Nutrition and fitness
  211: at(0, 56, saladBowl(), { scale: 1.9 }) + at(58, 58, apple(), { scale: 1.1 }),
  212: at(4, 80, runner(), { scale: 0.68 }),
  213: moonlight(),
  214: square(ages()),
  215: at(-34, 6, carrot(), { turn: 14 }) + at(30, -20, orange()) + at(34, 62, apple(), { scale: 1.4 }),
  216: at(0, 70, bathroomScales(), { scale: 1.2 }) + at(0, 64, figure(people.friend), { scale: 0.6 }),
  217:
    at(-60, 74, plant(), { scale: 1.1 }) +
    half(people.woman, { mood: 'resting', leftHand: [-4, -166], rightHand: [8, -160] }),
  218: half(people.youngMan, { mood: 'laugh', rightHand: [42, -206], holds: at(46, -222, star(30, colour.yellow)) }),
  // Children
  221: newborn,
  222: half(people.girl, { rightHand: [34, -176], holds: at(34, -186, carrot(), { scale: 0.5 }) }),
  223: newborn + at(56, -52, star(36, colour.yellow)),
  224: half(people.boy, { mood: 'laugh', rightHand: [40, -206], holds: at(44, -220, star(26, colour.orange)) }),
  225: half(people.boy, {
    mood: 'calm',
    rightHand: [30, -170],
    holds: at(34, -190, pencil(), { scale: 0.5, turn: 20 }),
  }),
  226: blocks(),
  227: at(-18, -20, peanut(), { scale: 1.5, turn: -18 }) + at(24, 66, waterGlass(), { scale: 1.9 }),
  228: guard(colour.freshGreen, '#6fd3a3'),
  229: wholeSet('kid', '#ff9d5c'),
  // Consultations
  231:
    half(people.adviser, { leftHand: [-20, -140], rightHand: [20, -140] }) +
    at(54, -52, speechBubble(54, 44, colour.blue) + at(0, 0, plainMark(colour.white), { scale: 0.3 })),
  232: half(people.doctor) + at(54, -52, speechBubble(50, 40, colour.white) + sign('question', 18, colour.blue)),
  // More health tests
  240: guard(colour.blue, colour.lightBlue),
  241: wholeSet('adult', colour.deepBlue),
  242: at(-14, -30, peanut(), { scale: 1.6, turn: -18 }) + at(16, 28, peanut(), { scale: 1.6, turn: 14 }),
  243: pills(),
  244: bloodCells('#f2a0a0'),
  245: joint(),
  246: vessel(),
  247: eye(),
  248: withRibbon(people.man, colour.skyBlue),
  249: withRibbon(people.friend, colour.violet),
  250: withRibbon(people.grandmother, '#2bb3a3'),
  251: drop() + at(30, 26, magnifier(), { scale: 0.9 }),
  252: kidneys(),
  253: ear(),
  254: at(0, 0, liver(), { scale: 1.25 }),
  255: at(0, 0, bone(), { turn: -28, scale: 1.1 }),
  256: at(-28, 72, wineBottle(), { scale: 1.2 }) + at(34, 72, wineGlass(), { scale: 1.2 }),
  257:
    clipped(
      circlePath(0, 0, RADIUS),
      at(-32, 140, figure(people.woman, { faces: 0.5 }), { scale: 0.76 }) +
        at(34, 144, figure(people.man, { faces: -0.5 }), { scale: 0.76 }),
    ) + at(0, -62, heart(34, colour.softRed)),
  // Products of partners
  261: half(people.doctor, { holds: at(22, -158, clipboard(), { scale: 0.42 }), rightHand: [28, -144] }),
  262: half(people.friend, {
    leftHand: [-26, -150],
    rightHand: [26, -150],
    holds: at(0, -138, saladBowl(), { scale: 0.9 }),
  }),
  263: pressureMeter(),
};

/** The pale ground of the shop. */
const GROUND = '#f1f6fe';

/**
 * An id without a drawing leaves the pale circle empty. In a row it still keeps its place; a
 * single product is checked before it gets here.
 */
const inCircle = (id: number) => circle(0, 0, RADIUS, colour.paleBlue) + (drawings[id] ?? '');

/** What a test or product is about, by its id; also good as a square. */
export function productDrawing(id: number): Drawing | undefined {
  // The caller learns of an unknown id at once, before anything is drawn. The scale follows the
  // height alone: the circle takes 184 / 211, about 87%, of it, and a frame of 211 by 211 leaves
  // 13.5 on each side. A wider frame just shows more ground, but one narrower than the circle
  // would cut its sides.
  if (!drawings[id]) return undefined;
  return ({ width, height }) =>
    box(0, 0, width, height, GROUND) + at(width / 2, height / 2, inCircle(id), { scale: height / 211 });
}

/** Several of them in a row, for a banner. */
export const productRow =
  (ids: readonly number[]): Drawing =>
  ({ width, height }) =>
    box(0, 0, width, height, '#e3edff') +
    ids
      .map((id, index) =>
        at(width / 2 + (index - (ids.length - 1) / 2) * height * 0.96, height / 2, inCircle(id), {
          scale: height / 230,
        }),
      )
      .join('');

/** What banners, articles and vouchers are about, by their motifs, for a circle as large as that of a product. */
export const motifDrawings: Readonly<Record<string, string>> = {
  heartbeat: drawings[203] ?? '',
  dna: drawings[2] ?? '',
  talk: drawings[231] ?? '',
  empathy: drawings[257] ?? '',
  gift: at(0, 56, giftBox(), { scale: 1.3 }),
  baby: newborn,
  moon: moonlight(),
  droplet: at(-26, 66, kitBox(), { scale: 0.9 }) + at(44, 66, tube(), { scale: 1.2 }),
  fish: fish(),
  milk: milkCarton(),
  bottle: babyBottle(),
  coffee: coffeeCup(),
  hearts: drawings[257] ?? '',
  shield: drawings[240] ?? '',
  leaf: at(0, 66, plant(), { scale: 1.5 }),
  bolt: bolt(),
  candy: candy(),
  sun: sun(),
};

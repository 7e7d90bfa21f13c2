import { colour } from '../../parts/colours';
import { figure, type Person, type Pose } from '../../parts/figure';
import { people } from '../../parts/people';
import { bathroomScales } from '../../parts/scales';
import { solid } from '../../parts/solid';
import { at, box, circle, clipped, type Drawing, ellipse, type Family, glow, shape, stroke } from '../../parts/svg';
import { chair, plate } from '../../parts/things';

/*
 * Signs of an illness, beside a line of text: calm people, half a figure each, and a soft glow where it is felt. The
 * client may stretch them in height.
 */

const frame = 'M0 0H100V100H0Z';
const ground = ellipse(50, 54, 44, 44, '#e2ecfd');

/** A place on the body that is felt. */
const felt = (x: number, y: number, radius: number) =>
  circle(x, y, radius, glow(['#ffd98a/0.95', '#ff6f4a/0.75', '#ff6f4a/0']));

type Scene = Pose & { readonly behind?: string };

/** The upper half of a person; the lower edge of the picture cuts it below the hips. */
const half =
  (person: Person, { behind = '', ...pose }: Scene): Drawing =>
  () =>
    ground + clipped(frame, behind + at(50, 168, figure(person, pose), { scale: 0.66 }));

const heartburn = half(people.man, { mood: 'worried', holds: felt(0, -170, 22), leftHand: [0, -158] });

const bellyPain = half(people.friend, {
  mood: 'worried',
  tilt: 5,
  holds: felt(1, -146, 26),
  leftHand: [-10, -142],
  rightHand: [12, -136],
});

const nausea = half(people.youngMan, {
  mood: 'worried',
  leans: 10,
  tilt: 8,
  // A cloth before the mouth: a bare hand would not stand out from the face.
  holds: at(
    13,
    -210,
    shape('M-11-4C-6-9 6-9 11-3C13 4 9 14 2 17C-5 15-12 6-11-4Z', '#f4f8ff') +
      stroke('M-4-4Q0 4 2 14M5-4Q5 3 3 10', '#c3d3ee', 1.2),
  ),
  leftHand: [17, -200],
  behind: stroke('M19 34C14 34 13 27 18.5 26C25 25 27 33 21.5 37C14 41 6 35 9 26', '#9dbbf2', 2.6),
});

const fullMeal =
  ellipse(-2, -8, 15, 9, '#fff3dc') +
  ellipse(-16, -5, 8, 5.5, '#7cc46a') +
  ellipse(-10, -8, 6, 5, '#8fd07c') +
  ellipse(14, -6, 10, 6, '#e08a4e') +
  ellipse(12, -8, 5, 2, '#ffffff', { opacity: 0.35 });

const noAppetite = half(people.woman, {
  mood: 'worried',
  faces: -0.9,
  tilt: -8,
  holds: box(-90, -124, 180, 30, '#ffd9ae', 6) + at(44, -124, plate(32) + fullMeal),
  leftHand: [-30, -128],
  rightHand: [12, -136],
});

/** A belly as tight as a ball under the jumper. */
const tightBelly = (top: string) =>
  solid('M-24-136C-24-154-15-164 0-164S24-154 24-136S15-111 0-111S-24-119-24-136Z', top, { depth: 6, light: 0 });

const bloating = half(people.man, {
  mood: 'worried',
  holds: tightBelly(people.man.clothes.top),
  leftHand: [-19, -150],
  rightHand: [18, -128],
});

const weightLoss: Drawing = () => {
  const person = { ...people.youngMan, build: { shoulders: 20, hips: 20, belly: 6 } };
  return (
    ground +
    at(44, 91, bathroomScales(), { scale: 0.6 }) +
    at(44, 92, figure(person, { mood: 'worried' }), { scale: 0.345 }) +
    stroke('M78 36V60M70 52L78 60L86 52', colour.blue, 4)
  );
};

/** Says that the strength is used up. */
const emptyBattery =
  box(-12, -7, 23, 14, colour.white, 3.6, { stroke: '#8fa6d3', 'stroke-width': 2 }) +
  box(12.4, -3, 3, 6, '#8fa6d3', 1.4) +
  box(-9, -4, 4.6, 8, colour.softRed, 1.4);

const tiredness: Drawing = () =>
  ground +
  clipped(
    frame,
    at(
      42,
      110,
      chair() +
        figure(people.woman, {
          mood: 'resting',
          hips: [0, -68],
          leans: 4,
          tilt: 20,
          leftFoot: [46, -9],
          rightFoot: [58, -9],
          knees: 1,
          leftHand: [-4, -62],
          rightHand: [24, -66],
        }),
      { scale: 0.55 },
    ) + at(78, 22, emptyBattery),
  );

const troubleSwallowing: Drawing = () =>
  ground +
  clipped(
    frame,
    at(
      50,
      229,
      figure(people.grandfather, { mood: 'worried', tilt: -3, holds: felt(0, -197, 14), leftHand: [-7, -186] }),
      {
        scale: 0.94,
      },
    ),
  );

export const symptoms: Family = {
  'TGastro_Symptoms_1.png': heartburn,
  'TGastro_Symptoms_2.png': bellyPain,
  'TGastro_Symptoms_3.png': nausea,
  'TGastro_Symptoms_4.png': noAppetite,
  'TGastro_Symptoms_5.png': bloating,
  'TGastro_Symptoms_7.png': weightLoss,
  'TGastro_Symptoms_8.png': tiredness,
  'TGastro_Symptoms_9.png': troubleSwallowing,
};

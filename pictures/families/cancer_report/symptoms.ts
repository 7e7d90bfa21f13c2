import { colour } from '../../parts/colours';
import { figure, type Person, type Pose } from '../../parts/figure';
import { people } from '../../parts/people';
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
    ground + clipped(frame, behind + at(50, 170, figure(person, pose), { scale: 0.635 }));

const heartburn = half(people.man, { mood: 'worried', on: felt(0, -172, 23), leftHand: [-2, -154] });

const bellyPain = half(people.friend, {
  mood: 'worried',
  tilt: 5,
  on: felt(1, -146, 21),
  leftHand: [-17, -136],
  rightHand: [18, -142],
});

const nausea = half(people.youngMan, {
  mood: 'worried',
  leans: 14,
  tilt: 8,
  // A cloth before the mouth: a bare hand would not stand out from the face.
  holds: at(
    20,
    -206,
    shape('M-11-4C-6-9 6-9 11-3C13 4 9 14 2 17C-5 15-12 6-11-4Z', '#f4f8ff') +
      stroke('M-4-4Q0 4 2 14M5-4Q5 3 3 10', '#c3d3ee', 1.2),
  ),
  leftHand: [18, -194],
  behind: stroke('M19 34C14 34 13 27 18.5 26C25 25 27 33 21.5 37C14 41 6 35 9 26', '#9dbbf2', 2.6),
});

const fullMeal =
  ellipse(-2, -8, 15, 9, '#fff3dc') +
  ellipse(-16, -5, 8, 5.5, '#7cc46a') +
  ellipse(-10, -8, 6, 5, '#8fd07c') +
  ellipse(14, -6, 10, 6, '#e08a4e') +
  ellipse(12, -8, 5, 2, '#ffffff', { opacity: 0.35 });

/** She turns away and pushes the plate to the side. */
const noAppetite = half(people.woman, {
  mood: 'worried',
  faces: -0.9,
  tilt: -8,
  holds: box(-90, -126, 180, 40, '#ffd9ae', 6) + at(50, -126, plate(28) + at(0, 0, fullMeal, { scale: 0.9 })),
  leftHand: [-16, -132],
  rightHand: [16, -134],
});

/** A belly as tight as a ball under the jumper. */
const bloating = half(
  { ...people.man, build: { ...people.man.build, belly: 12 } },
  { mood: 'worried', leftHand: [-21, -148], rightHand: [23, -132] },
);

/** Says that the scales show less. */
const lessWeight =
  box(-11, -11, 22, 22, colour.white, 5.6, { stroke: '#8fa6d3', 'stroke-width': 2 }) +
  stroke('M0-5.6V5M-4.4 .8L0 5.2L4.4 .8', colour.blue, 2.4);

/** The trousers of earlier days: he holds their waist away from his body. */
const weightLoss: Drawing = () => {
  const { head, clothes } = people.youngMan;
  const thin: Person = { head: { ...head, face: 'thin' }, clothes, build: { shoulders: 20, hips: 14, limbs: 0.78 } };
  const trousers =
    shape('M-18-121L46-124C46-84 42-54 38-20H-24Z', clothes.bottom) +
    ellipse(30, -122, 17, 4.6, '#26325a') +
    stroke('M-18-119Q14-110 46-122', '#6273ab', 4);
  const pose: Pose = { mood: 'worried', faces: 0.4, on: trousers, leftHand: [-24, -124], rightHand: [36, -133] };
  return ground + clipped(frame, at(46, 152, figure(thin, pose), { scale: 0.565 })) + at(84, 20, lessWeight);
};

/** Says that the strength is used up. */
const emptyBattery =
  box(-12, -7, 23, 14, colour.white, 3.6, { stroke: '#8fa6d3', 'stroke-width': 2 }) +
  box(12.4, -3, 3, 6, '#8fa6d3', 1.4) +
  box(-9, -4, 4.6, 8, colour.softRed, 1.4);

/** She has sunk into her chair, arms hanging. */
const tiredness: Drawing = () =>
  ground +
  clipped(
    frame,
    at(
      40,
      116,
      chair() +
        figure(people.woman, {
          mood: 'tired',
          hips: [2, -68],
          leans: -9,
          tilt: -6,
          leftFoot: [46, -9],
          rightFoot: [58, -9],
          kneesRight: true,
          leftHand: [-34, -64],
          rightHand: [26, -72],
        }),
      { scale: 0.56 },
    ),
  ) +
  at(82, 20, emptyBattery);

const troubleSwallowing: Drawing = () =>
  ground +
  clipped(
    frame,
    at(
      50,
      214,
      figure(people.grandfather, { mood: 'worried', tilt: -3, on: felt(0, -197, 15), leftHand: [-12, -176] }),
      { scale: 0.86 },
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

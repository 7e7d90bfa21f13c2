/*
 * Draws a runner and a weight lifter side by side, the sizes showing which kind of strength
 * prevails. Both figures are built once as markup, and fitness picks their two scales by type,
 * then places them by the frame it is given.
 */
import { colour } from '../../parts/colours';
import { figure } from '../../parts/figure';
import { groundShadow } from '../../parts/papers';
import { people } from '../../parts/people';
import { runner } from '../../parts/runner';
import { at, box, type Drawing, ellipse, type Family, stroke } from '../../parts/svg';

const running = stroke('M-96-150H-62M-108-118H-70M-92-86H-66', '#a9c7fb', 5) + at(8, 0, runner());

/**
 * Both plates are centred on the bar at y = -251. Side 1 puts the inner one at x 56 to 68 and the
 * outer one at 72 to 82; side -1 mirrors them.
 */
const weight = (side: -1 | 1) =>
  box(side * 62 - 6, -280, 12, 58, colour.navy, 5) + box(side * 77 - 5, -272, 10, 42, colour.blue, 4);

/**
 * The hands at y = -238 belong to the bar at -251: move one and the other must follow.
 */
const lifter = figure(people.youngMan, {
  mood: 'calm',
  hips: [0, -104],
  leftFoot: [-30, -9],
  rightFoot: [30, -9],
  leftHand: [-40, -238],
  rightHand: [40, -238],
  holds: stroke('M-88-251H88', '#8fa0c4', 6) + weight(-1) + weight(1),
});

/** How large runner and weight lifter are. */
const sizes = {
  endurance: { runner: 0.48, lifter: 0.3 },
  equal: { runner: 0.4, lifter: 0.4 },
  power: { runner: 0.3, lifter: 0.45 },
} as const;

/** Both kinds of strength, each in its half; the larger one is the person's own. The client names them below. */
const fitness =
  (type: keyof typeof sizes): Drawing =>
  ({ width, height }) => {
    // Scaling starts from the ground point, 6 above the lower edge, so feet and shadow stay on one
    // line at whatever size.
    const half = (place: number, scale: number, markup: string, pale: string) =>
      at(width * place, height - 6, ellipse(0, -112, 118, 112, pale) + groundShadow(64) + markup, { scale });
    return half(0.25, sizes[type].runner, running, '#e1f5ea') + half(0.75, sizes[type].lifter, lifter, '#ffeeda');
  };

/**
 * The order of the names must match the order of the calls.
 */
const [endurance, equal, power] = [fitness('endurance'), fitness('equal'), fitness('power')];

/**
 * Both language versions share one drawing, as it holds no words.
 */
export const fitnessTypes: Family = {
  'fitness_endurance_en.png': endurance,
  'fitness_equal_en.png': equal,
  'fitness_power_en.png': power,
  'fitness_endurance_vn.png': endurance,
  'fitness_equal_vn.png': equal,
  'fitness_power_vn.png': power,
};

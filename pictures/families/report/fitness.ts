import { colour } from '../../parts/colours';
import { figure } from '../../parts/figure';
import { groundShadow } from '../../parts/papers';
import { people } from '../../parts/people';
import { runner } from '../../parts/runner';
import { at, box, type Drawing, ellipse, type Family, stroke } from '../../parts/svg';
import { words } from '../../parts/words';

const running = stroke('M-96-150H-62M-108-118H-70M-92-86H-66', '#a9c7fb', 5) + at(8, 0, runner());

const weight = (side: -1 | 1) =>
  box(side * 62 - 6, -280, 12, 58, colour.navy, 5) + box(side * 77 - 5, -272, 10, 42, colour.blue, 4);

const lifter = figure(people.youngMan, {
  mood: 'calm',
  hips: [0, -104],
  leftFoot: [-30, -9],
  rightFoot: [30, -9],
  leftHand: [-40, -238],
  rightHand: [40, -238],
  holds: stroke('M-88-251H88', '#8fa0c4', 6) + weight(-1) + weight(1),
});

type Type = 'endurance' | 'equal' | 'power';

/** How large runner and weight lifter are, and where they stand. */
const balance = {
  endurance: { runner: { x: 112, scale: 0.46 }, lifter: { x: 262, scale: 0.28 } },
  equal: { runner: { x: 96, scale: 0.4 }, lifter: { x: 242, scale: 0.4 } },
  power: { runner: { x: 76, scale: 0.28 }, lifter: { x: 222, scale: 0.43 } },
} as const;

/** Both kinds of strength side by side; the larger one is the person's own. */
const fitness =
  (type: Type, [endurance, power]: readonly [string, string]): Drawing =>
  () => {
    const ground = 122;
    const half = (
      markup: string,
      word: string,
      { x, scale }: { x: number; scale: number },
      pale: string,
      ink: string,
    ) =>
      at(
        x,
        ground,
        at(0, 0, ellipse(0, -112, 118, 112, pale) + groundShadow(64) + markup, { scale }) +
          words(word, 0, 20, {
            size: scale > 0.35 ? 15 : 12,
            colour: ink,
            weight: scale > 0.35 ? 800 : 500,
            from: 'middle',
          }),
      );
    return (
      half(running, endurance, balance[type].runner, '#e1f5ea', '#1f8a4d') +
      half(lifter, power, balance[type].lifter, '#ffeeda', '#c2571c')
    );
  };

const english = ['Endurance', 'Power'] as const;
const vietnamese = ['Sức bền', 'Sức mạnh'] as const;

export const fitnessTypes: Family = {
  'fitness_endurance_en.png': fitness('endurance', english),
  'fitness_equal_en.png': fitness('equal', english),
  'fitness_power_en.png': fitness('power', english),
  'fitness_endurance_vn.png': fitness('endurance', vietnamese),
  'fitness_equal_vn.png': fitness('equal', vietnamese),
  'fitness_power_vn.png': fitness('power', vietnamese),
};

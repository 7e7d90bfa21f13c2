import { figure, type Person } from '../../parts/figure';
import { face } from '../../parts/medallion';
import { people } from '../../parts/people';
import { bathroomScales } from '../../parts/scales';
import { at, stroke } from '../../parts/svg';

/** A girl, a woman and her grandmother: the same for each cancer whose risk rises with age. */
export function ages(): string {
  return (
    at(36, 130, figure(people.girl), { scale: 0.43 }) +
    at(78, 130, figure(people.woman), { scale: 0.43 }) +
    at(122, 130, figure(people.grandmother), { scale: 0.43 }) +
    stroke('M28 144H126M120 139.5L126 144L120 148.5', '#9dbbf2', 2.6)
  );
}

/** Grandmother, mother and child, joined by a line. */
export function family(): string {
  return (
    stroke('M42 42L118 118', '#9dbbf2', 4) +
    at(42, 42, face(people.grandmother, 22, '#ffe7cf')) +
    at(80, 80, face(people.woman, 22, '#cfe0ff')) +
    at(118, 118, face(people.girl, 22, '#d6f2e3'))
  );
}

const heavy: Person = {
  head: { ...people.man.head, face: 'round' },
  clothes: people.man.clothes,
  build: { shoulders: 29, hips: 28, belly: 14, limbs: 1.5 },
};

/** A heavy person, friendly like all others. */
export function heavyPerson(): string {
  return (
    at(80, 136, bathroomScales(), { scale: 0.96 }) +
    at(
      80,
      140,
      figure(heavy, {
        leftHand: [-52, -114],
        rightHand: [52, -114],
        elbows: ['out', 'out'],
        hands: ['hanging', 'hanging'],
      }),
      { scale: 0.51 },
    )
  );
}

import { figure } from '../../parts/figure';
import { face } from '../../parts/medallion';
import { people } from '../../parts/people';
import { bathroomScales } from '../../parts/scales';
import { at, element, stroke } from '../../parts/svg';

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
    stroke('M34 37L126 125', '#9dbbf2', 4) +
    at(34, 37, face(people.grandmother, 24.5, '#ffe7cf')) +
    at(80, 81, face(people.woman, 24.5, '#cfe0ff')) +
    at(126, 125, face(people.girl, 24.5, '#d6f2e3'))
  );
}

/** A heavy person is broad all over, the face included. */
export function heavyPerson(): string {
  const person = { ...people.man, build: { shoulders: 23, hips: 22, belly: 9 } };
  const broad = element('g', { transform: 'scale(1.26 1)' }, figure(person));
  return at(80, 132, bathroomScales(), { scale: 0.8 }) + at(80, 136, broad, { scale: 0.44 });
}

import { colour } from './colours';
import { box, shape } from './svg';

/** Bathroom scales 92 wide; who is weighed stands on 0, 0. */
export function bathroomScales(): string {
  return (
    shape('M-38-6H38L47 8H-47Z', '#cfdef8') + box(-47, 8, 94, 7, '#8fadE3', 3) + box(-11, -3, 22, 6, colour.white, 3)
  );
}

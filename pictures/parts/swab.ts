import { colour } from './colours';
import { box, ellipse, stroke } from './svg';

/** The swab of the children's kit, 100 long, lying with its middle on 0, 0. */
export function swab(): string {
  return (
    stroke('M-46 0H30', '#a9c7fb', 4.4) +
    box(-50, -4, 34, 8, colour.blue, 4) +
    ellipse(38, 0, 12, 6.4, '#ffffff') +
    ellipse(38, 1.6, 10, 4, '#e6ecf7')
  );
}

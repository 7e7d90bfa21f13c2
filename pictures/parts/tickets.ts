import { colour } from './colours';
import { box, type Drawing, shape, stroke } from './svg';
import { softShadow, ticketPath } from './things';

/**
 * A white ticket to write on, as large as its frame allows with its soft shadow. `notchAt` is the height of the notches
 * as a share of the ticket's height: a rule across the card belongs there.
 */
export function ticketCard(notchAt = 0.5): Drawing {
  return ({ width, height }) => {
    const outline = ticketPath(6, 5, width - 12, height - 12, 8, notchAt, 10);
    return softShadow(outline, 2, 2.5) + shape(outline, colour.white, { stroke: '#e3ebf9', 'stroke-width': 1 });
  };
}

/** A voucher 100 by 54 with a code that nobody can read, its middle on 0, 0. */
export function codeTicket(fill: string = colour.orange, ink: string = colour.white): string {
  const signs = [-6, 5, 16, 27, 38].map((x) => box(x - 4, -4, 8, 8, ink, 2)).join('');
  return (
    shape(ticketPath(-50, -27, 100, 54, 6), fill) +
    stroke('M-19-19V19', ink, 2, { 'stroke-dasharray': '1 6', opacity: 0.85 }) +
    box(-11, -11, 54, 22, ink, 6, { opacity: 0.28 }) +
    signs +
    stroke('M-40-9V9M-36-9V9M-31-9V9M-28-9V9', ink, 1.8)
  );
}

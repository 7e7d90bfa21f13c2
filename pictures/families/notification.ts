/*
 * Draws the icons for notifications and the picture for an empty list, where a bell sleeps before
 * a sheet of paper. The bell's clapper is painted before its body, which hides the upper part.
 */
import { colour } from '../parts/colours';
import { emptyList, pale } from '../parts/emptyList';
import { iconDrawing, inFrame, lineIcon } from '../parts/lineIcon';
import { sheet } from '../parts/papers';
import { at, circle, type Family, shape, stroke } from '../parts/svg';

/** A bell with closed eyes, 60 wide, its middle on 0, 0. */
const sleepingBell =
  circle(0, 30, 8, pale.deep) +
  shape(
    'M0-34C17-34 24-20 24-6C24 10 27 16 32 23Q33 27 28 27H-28Q-33 27-32 23C-27 16-24 10-24-6C-24-20-17-34 0-34Z',
    pale.strong,
  ) +
  shape('M0-34C17-34 24-20 24-6C24 10 27 16 32 23Q33 27 28 27H8C16 12 14-20 0-34Z', pale.deep, { opacity: 0.25 }) +
  stroke('M0-39V-34', pale.strong, 8) +
  stroke('M-14-2Q-9.5 3-5-2M5-2Q9.5 3 14-2', pale.paper, 3) +
  stroke('M-4 10Q0 13 4 10', pale.paper, 2.6);

/** Two letters z that rise from a sleeper. */
const breaths = stroke('M0 0H10L0 12H10', pale.deep, 3) + at(15, -17, stroke('M0 0H7L0 8.5H7', pale.strong, 2.6));

/**
 * In the empty picture y grows downwards from the foot at 0, so negative values rise. The bell
 * must follow the sheet to lie over it, and the breaths at 44, -116 float above the bell's top
 * near -79.
 */
export const drawings: Family = {
  'ic_notify_mark_as_read.png': iconDrawing('checks', colour.ink),
  'ic_notify_general.png': (frame) =>
    circle(16, 16, 16, colour.blue) + inFrame(frame, lineIcon('bell', { colour: colour.white }), 19),
  'ic_notify_empty.png': emptyList(
    at(-8, -56, sheet({ width: 84, height: 108, content: 'lines', ink: pale.edge }), { turn: -5 }) +
      at(22, -40, sleepingBell, { turn: 10 }) +
      at(44, -116, breaths),
    54,
  ),
};

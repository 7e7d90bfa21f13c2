/*
 * Maps file names to the icons of the navigation bar, nearly all from shared helpers; the sort
 * signs and the round back button are put together here.
 */
import { arrowHead } from '../parts/arrows';
import { colour } from '../parts/colours';
import { arrowDrawing, headDrawing } from '../parts/controls';
import { iconDrawing, inFrame, lined } from '../parts/lineIcon';
import { at, circle, type Drawing, type Family } from '../parts/svg';

/** Three lines that shrink in the direction in which the list runs, beside its arrow. */
function sortSign(descending: boolean): Drawing {
  // Going down, the lines are 10.5, 7.5 and 4.5 long when descending, and the reverse when
  // ascending.
  const lines = descending ? 'M3.5 6H14M3.5 12H11M3.5 18H8' : 'M3.5 6H8M3.5 12H11M3.5 18H14';
  const arrow = descending ? 'M18.5 5V19M15.5 16L18.5 19L21.5 16' : 'M18.5 19V5M15.5 8L18.5 5L21.5 8';
  // Both strings begin with a move, so they join into one path without a separator.
  return (frame) => inFrame(frame, lined(`<path d="${lines}${arrow}"/>`, { colour: colour.ink }));
}

/**
 * The disc follows the frame, but the head does not: its box starts at 19, 16, which puts its
 * middle at 24, 25.
 */
export const drawings: Family = {
  'ic_share.png': iconDrawing('share', colour.ink),
  'left-arrow.png': arrowDrawing('left', colour.ink),
  'ic_search.png': iconDrawing('search', '#000000'),
  'ic_search_nav.png': iconDrawing('search', '#000000'),
  'ic_arrow_left_nav.png': headDrawing('left', '#000000', 2),
  'ic_sort_descending.png': sortSign(true),
  'ic_sort_ascending.png': sortSign(false),
  'create_lead.png': iconDrawing('user-plus', colour.ink),
  'ic_gift_navbar.png': iconDrawing('gift', colour.ink),
  'ic_back_circle.png': ({ width, height }) =>
    circle(width / 2, height / 2, width / 2, '#5f6673') +
    at(19, 16, arrowHead({ width: 10, height: 18 }, 'left', colour.white, 2.4)),
};

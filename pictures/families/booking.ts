/*
 * Gathers the drawings of the booking folder. The larger scenes come from a module of their own,
 * and the rest are line icons and two tiles composed of small shared motifs.
 */
import { colour } from '../parts/colours';
import { iconDrawing } from '../parts/lineIcon';
import { sheet } from '../parts/papers';
import { sign } from '../parts/signs';
import { at, type Family } from '../parts/svg';
import { magnifier, speechBubble } from '../parts/things';
import { tile } from '../parts/tile';
import { consultations } from './booking/consultations';

/**
 * The scenes are spread first, so an entry below with the same name would replace one of them. In
 * the tiles the later part covers the earlier: the magnifier lies on the report, the blue bubble
 * on the pale one.
 */
export const drawings: Family = {
  ...consultations,
  'ic_calendar.png': iconDrawing('calendar', colour.blue),
  'ic_hourglass.png': iconDrawing('hourglass', colour.blue),
  'ic_sessions.png': iconDrawing('messages', colour.blue),
  'ic_card_atm.png': iconDrawing('credit-card', colour.ink),
  'ic_bk_calendar.png': iconDrawing('calendar', colour.ink),
  'ic_bk_profile.png': iconDrawing('user', colour.ink),
  'ic_bk_phone.png': iconDrawing('phone', colour.ink),
  'ic_bk_meet.png': iconDrawing('meeting', colour.ink),
  'ic_indepth_section.png': tile(
    at(-2, -1, sheet({ content: 'report' }), { scale: 0.32 }) + at(7, 6, magnifier(), { scale: 0.22 }),
  ),
  'ic_qna_section.png': tile(
    at(5, 5, speechBubble(19, 14, '#a9c7fb', 'right')) +
      at(-4, -5, speechBubble(21, 16, colour.blue) + sign('question', 8, colour.white)),
  ),
};

import { colour } from './parts/colours';
import { figure } from './parts/figure';
import { groundShadow } from './parts/papers';
import { people } from './parts/people';
import { at, circle, type Drawing } from './parts/svg';
import { plant } from './parts/things';

/**
 * Somebody at ease, for the head of a profile: half on its blue band and half on the white page, so without a ground.
 * The service's asset store has it, the client doesn't.
 */
export const profileHead: Drawing = () =>
  circle(133, 160, 122, colour.white) +
  circle(133, 160, 122, '#5086f2', { opacity: 0.19 }) +
  at(133, 296, groundShadow(104)) +
  at(62, 294, plant(), { scale: 1.15 }) +
  at(142, 296, figure(people.woman, { mood: 'smile', leftHand: [-4, -168], rightHand: [6, -140] }), { scale: 1.1 });

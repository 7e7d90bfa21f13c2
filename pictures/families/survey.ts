/*
 * Draws the survey pictures: a card image, two small status icons and a success banner. Each entry
 * is a function that joins ready parts at fixed places and ignores the frame. In the banner the
 * clipboard comes before both people, so their raised hands lie over it.
 */
import { arrowHead } from '../parts/arrows';
import { colour } from '../parts/colours';
import { figure } from '../parts/figure';
import { clipboard, groundShadow } from '../parts/papers';
import { people } from '../parts/people';
import { sign } from '../parts/signs';
import { at, type Family } from '../parts/svg';
import { backdrop, confetti, pencil, plant } from '../parts/things';

/**
 * The man and the woman stand on the same ground line, 186. At scale 0.6 their inner hands reach x
 * = 52 + 27.6 and 204 - 27.6, both at y = 32.4.
 */
export const drawings: Family = {
  'ic_card_survey_homepage.png': () =>
    at(46, 58, clipboard(), { scale: 0.84, turn: -4 }) + at(84, 72, pencil(), { scale: 0.62, turn: 24 }),
  'icon_status_done.png': () => at(10, 10, sign('tick', 13, colour.green)),
  'icon_status_skip.png': () => {
    // One head is built and used twice, so both stay alike.
    const head = arrowHead({ width: 8, height: 12 }, 'right', colour.midGrey);
    // Steps of 5.5 for a head 8 wide let the two frames overlap by 2.5.
    return at(3, 4, head) + at(8.5, 4, head);
  },
  'banner_survey_success.png': () =>
    backdrop(130, 104, 246, 176) +
    at(92, 8, confetti(78, 46, 14)) +
    at(130, 186, groundShadow(98)) +
    at(226, 186, plant(), { scale: 0.54 }) +
    at(130, 118, clipboard(), { scale: 1.12 }) +
    at(
      52,
      186,
      figure(people.man, {
        mood: 'laugh',
        faces: 0.4,
        leftHand: [-40, -262],
        rightHand: [46, -256],
        hands: ['open', 'open'],
      }),
      {
        scale: 0.6,
      },
    ) +
    at(
      204,
      186,
      figure(people.woman, {
        mood: 'laugh',
        faces: -0.4,
        leftHand: [-46, -256],
        rightHand: [40, -262],
        hands: ['open', 'open'],
      }),
      {
        scale: 0.6,
      },
    ),
};

/*
 * Draws the pictures and arrows of the first steps in the app. In the large scene the people stand
 * on the lower edge of the frame, while the mark and the question bubbles keep fixed heights above
 * them.
 */
import { colour } from '../parts/colours';
import { arrowDrawing, headDrawing } from '../parts/controls';
import { figure } from '../parts/figure';
import { mark } from '../parts/mark';
import { clipboard, groundShadow } from '../parts/papers';
import { people } from '../parts/people';
import { sign } from '../parts/signs';
import { at, ellipse, type Family } from '../parts/svg';
import { backdrop, confetti, giftBox, pencil, speechBubble } from '../parts/things';

/**
 * Everything follows from `size`: 38 gives a bubble 47.5 wide and 38 high.
 */
const question = (size: number, fill: string, ink: string, tail: 'left' | 'right') =>
  speechBubble(size * 1.25, size, fill, tail) + sign('question', size * 0.46, ink);

/**
 * The pale mound has its centre 30 below the frame and is 84 high from there, so 54 show. A taller
 * frame moves the people down but not the bubbles, which widens the gap between them. The two on
 * the left have a positive `faces` and the two on the right a negative one, so they turn to the
 * middle.
 */
export const drawings: Family = {
  'onboarding_survey.png': () =>
    backdrop(130, 102, 240, 178) +
    at(30, 16, confetti(200, 70, 14)) +
    at(130, 188, groundShadow(90)) +
    at(104, 112, clipboard(), { scale: 1.28 }) +
    at(176, 108, pencil(), { scale: 0.9, turn: 20 }) +
    at(192, 188, giftBox({ paper: '#ff8fa8' }), { scale: 0.86 }),
  'onboarding_default.png': ({ width, height }) =>
    ellipse(width / 2, height + 30, 206, 84, colour.white, { opacity: 0.16 }) +
    at(width / 2, 168, mark({ strands: [colour.white, '#cfe0ff'], rungs: '#a9c7fb' }), { scale: 1.5 }) +
    at(112, 38, question(38, colour.white, colour.blue, 'left')) +
    at(258, 34, question(46, colour.yellow, colour.navy, 'right')) +
    at(190, 62, question(26, '#cfe0ff', colour.deepBlue, 'left')) +
    at(54, height, figure(people.youngMan, { mood: 'calm', faces: 0.6, tilt: -5, rightHand: [1, -191] }), {
      scale: 0.84,
    }) +
    at(114, height, figure(people.girl, { mood: 'smile', faces: 0.5, rightHand: [50, -186] }), { scale: 0.88 }) +
    at(260, height, figure(people.grandfather, { faces: -0.5 }), { scale: 0.8 }) +
    at(322, height, figure(people.woman, { mood: 'smile', faces: -0.6, leftHand: [-54, -172] }), { scale: 0.84 }),
  'onboarding_arrow_right.png': headDrawing('right', colour.white),
  'onboarding_arrow_right_bottom.png': arrowDrawing('right', colour.white, 13),
};

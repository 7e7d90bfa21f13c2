/*
 * Maps picture file names to drawings for feedback and surveys. Each drawing joins pieces of SVG
 * text, and the order of joining is the order of painting. Positions are plain numbers rather than
 * shares of the frame, so a picture with another frame size needs new ones.
 */
import { colour } from '../parts/colours';
import { emptyList, pale } from '../parts/emptyList';
import { figure } from '../parts/figure';
import { palm } from '../parts/palm';
import { clipboard, groundShadow, sheet } from '../parts/papers';
import { people } from '../parts/people';
import { heart, resultSign, sign, star } from '../parts/signs';
import { at, circle, type Family, stroke } from '../parts/svg';
import { backdrop, plant, sparkles, speechBubble } from '../parts/things';

/**
 * `apart` runs from centre to centre: with 17 the stars sit at -17, 0 and 17, and the row keeps
 * its middle on 0, 0.
 */
const threeStars = (size: number, apart: number) =>
  at(-apart, 0, star(size, colour.yellow)) + star(size, colour.yellow) + at(apart, 0, star(size, colour.yellow));

/**
 * The survey heart mirrors its pairs about x = 130: palms at 76 and 184 are both 54 away. In the
 * last picture the hands are placed in the figure's own units, so moving or scaling a figure moves
 * its grip: the man's right hand lands at 76 + 66 * 0.64, about 118, and the adviser's left at
 * about 149, either side of the clipboard at 132.
 */
export const drawings: Family = {
  'ic_feedback_after_consultation.png': () =>
    circle(44, 44, 43, colour.mistBlue) +
    at(50, 34, speechBubble(52, 34, '#b9d0fb', 'none')) +
    at(38, 46, speechBubble(60, 38, colour.blue) + threeStars(16, 17)),
  'ic_pre_consultation_survey.png': () =>
    circle(44, 44, 43, colour.mistBlue) +
    at(44, 47, clipboard('blank'), { scale: 0.6 }) +
    [32, 47, 62]
      .map(
        (y) =>
          at(32, y, circle(0, 0, 5.4, colour.blue) + sign('question', 5.4, colour.white)) +
          stroke(`M42 ${y}H57`, '#c9d8f4', 3),
      )
      .join(''),
  'img_feedback_survey.png': () =>
    backdrop(130, 100, 240, 176) +
    at(130, 96, heart(78, colour.softRed) + sparkles([[-14, -12]], colour.white, 9)) +
    at(62, 62, star(34, colour.yellow), { turn: -14 }) +
    at(198, 62, star(34, colour.yellow), { turn: 14 }) +
    at(92, 30, star(20, colour.yellow)) +
    at(168, 30, star(20, colour.yellow)) +
    at(76, 148, palm(colour.blue, 'light'), { scale: 1.02, turn: 5 }) +
    at(184, 148, palm(colour.blue, 'light'), { scale: 1.02, turn: -5, mirrored: true }),
  'ic_feedback_error.png': emptyList(
    at(0, -56, sheet({ width: 88, height: 110, content: 'blank', ink: pale.edge })) +
      stroke('M-30-92H6M-30-22H30M-30-12H10', pale.line, 5) +
      at(0, -56, circle(0, 0, 21, pale.strong) + sign('question', 21, pale.paper)),
  ),
  'Feedback-Survey.png': () =>
    backdrop(130, 104, 246, 176) +
    at(130, 188, groundShadow(96)) +
    at(22, 188, plant(), { scale: 0.54 }) +
    at(76, 188, figure(people.man, { faces: 0.6, rightHand: [66, -150], leftHand: [44, -138] }), { scale: 0.64 }) +
    at(190, 188, figure(people.adviser, { faces: -0.6, leftHand: [-64, -154], rightHand: [-46, -136] }), {
      scale: 0.64,
    }) +
    at(132, 92, clipboard(), { scale: 0.56 }) +
    at(152, 122, resultSign('done', 15)),
};

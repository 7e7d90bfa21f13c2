/*
 * Composes one panel in which a woman with a checklist and a doctor face each other. Pieces are
 * joined back to front: the table top, the box under it and the lying page come after both figures
 * and cover their lower parts. Both stand at y 214 in scale 0.7, and opposite signs of `faces`
 * turn them inward. The speech bubble goes to `panel` as a separate second argument.
 */
import { colour } from '../../parts/colours';
import { figure } from '../../parts/figure';
import { sheet } from '../../parts/papers';
import { people } from '../../parts/people';
import { helixPicture, lyingPage, panel, skyWindow, tableTop } from '../../parts/places';
import { sign } from '../../parts/signs';
import { at, box, type Family } from '../../parts/svg';
import { plant, speechBubble } from '../../parts/things';

/** A patient reads the own questions to a doctor, across a table. */
const questions = panel(
  box(0, 172, 338, 60, '#d5e3fd') +
    at(169, 62, skyWindow(), { scale: 0.8 }) +
    at(296, 54, helixPicture(), { scale: 0.9 }) +
    at(26, 190, plant(), { scale: 0.9 }) +
    at(
      98,
      214,
      figure(people.woman, {
        faces: 0.7,
        holds: at(24, -138, sheet({ width: 34, height: 44, content: 'checks' }), { turn: 6 }),
        rightHand: [31, -124],
        leftHand: [6, -124],
      }),
      { scale: 0.7 },
    ) +
    at(244, 214, figure(people.doctor, { faces: -0.7, leftHand: [-34, -122], rightHand: [-8, -118] }), {
      scale: 0.7,
    }) +
    at(169, 136, tableTop(236, 26)) +
    box(76, 168, 186, 60, '#e9b983') +
    at(206, 148, lyingPage()),
  at(140, 34, speechBubble(42, 32, colour.white) + sign('question', 14, colour.blue)),
);

export const doctorsQuestions: Family = { 'Illustration_QtoAsk.png': questions };

/*
 * Larger scenes put together from shared figures, papers and things. Each piece is drawn round its
 * own origin and then placed, scaled or turned with `at`. The markup is painted in the order in
 * which it is joined, so backdrops and ground shadows have to come before whatever stands on them.
 */
import { banner, passing } from '../../parts/banner';
import { colour } from '../../parts/colours';
import { figure } from '../../parts/figure';
import { calendarPage, groundShadow, sheet } from '../../parts/papers';
import { people } from '../../parts/people';
import { resultSign } from '../../parts/signs';
import { at, box, circle, type Family, stroke } from '../../parts/svg';
import { backdrop, giftBox, plant, sparkles } from '../../parts/things';
import { codeTicket } from '../../parts/tickets';

/** A waste bin 40 wide and 52 high that stands on 0, 0. */
const wasteBin =
  box(-17, -38, 34, 38, '#8aa9ea', 5) +
  stroke('M-8-30V-9M0-30V-9M8-30V-9', '#ffffff', 3, { opacity: 0.85 }) +
  box(-21, -44, 42, 7, colour.blue, 3.5) +
  box(-7, -50, 14, 8, colour.blue, 3);

/**
 * Positions are fixed numbers for one picture size, since these functions take no frame. In
 * `booking_success.png` the backdrop, shadow and calendar share the middle line x 133, and the two
 * people come last so that they stand in front of the page. The banner needs no wrapping function,
 * because `banner` already returns the drawing.
 */
export const scenes: Family = {
  'giftbox.png': () =>
    backdrop(57.5, 60, 112, 100) +
    at(57.5, 104, groundShadow(38) + giftBox()) +
    sparkles(
      [
        [18, 30],
        [98, 38],
        [92, 88],
      ],
      colour.yellow,
      7,
    ),
  'Lead-Delete.png': () =>
    circle(44, 44, 43, colour.mistBlue) +
    at(34, 42, sheet({ width: 42, height: 55, content: 'lines' }), { turn: -6 }) +
    at(57, 76, groundShadow(19) + wasteBin),
  'IC_CREATE_SUCCESSFUL.png': () => at(57.5, 57.5, resultSign('done', 56)),
  'booking_success.png': () =>
    backdrop(133, 78, 250, 136) +
    at(133, 142, groundShadow(104)) +
    at(230, 142, plant(), { scale: 0.5 }) +
    at(133, 84, calendarPage({ sign: 'tick', fill: colour.green }), { scale: 1.32 }) +
    at(56, 141, figure(people.adviser, { mood: 'smile', faces: 0.5, rightHand: [46, -158] }), { scale: 0.5 }) +
    at(
      206,
      141,
      figure(people.woman, { mood: 'laugh', faces: -0.5, leftHand: [-46, -214], hands: ['open', 'hanging'] }),
      { scale: 0.5 },
    ),
  'ReferralCodeBanner.png': banner({
    ground: 'blue',
    title: ['Referral', 'code'],
    picture: passing(people.woman, people.youngMan, at(0, 0, codeTicket(), { scale: 0.46, turn: -5 })),
  }),
};

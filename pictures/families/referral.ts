/*
 * Draws the pictures for inviting friends: gifts, coins and hands as icons, and wide banners with
 * people or a plain ground. Pieces used in more than one place are built once as text and then set
 * into a scene by `at`. The friends' banner is laid out around its own middle with the feet on y =
 * 0, so it can be moved and scaled as a whole. Large banners stretch their grounds to the frame
 * but keep their heights fixed.
 */
import { colour } from '../parts/colours';
import { dialogTop } from '../parts/festive';
import { figure } from '../parts/figure';
import { iconDrawing } from '../parts/lineIcon';
import { palm } from '../parts/palm';
import { groundShadow } from '../parts/papers';
import { people } from '../parts/people';
import { heart } from '../parts/signs';
import { at, box, circle, type Drawing, type Family, faded, shape, stroke } from '../parts/svg';
import { cloud, coin, giftBox, sparkles } from '../parts/things';
import { codeTicket, ticketCard } from '../parts/tickets';

/**
 * Shared by the coin and the heart, which both hover at x = 20, so the palm stays under either. It
 * is joined after them and would cover them where they meet.
 */
const hand = at(19.6, 27.4, palm(colour.blue), { scale: 0.345 });

/** One hand passes a gift to another one, which waits lower down. */
const passedOn: Drawing = () =>
  at(12.5, 20.6, giftBox(), { scale: 0.22 }) +
  at(12.6, 20.4, palm(colour.blue), { scale: 0.225 }) +
  at(27.4, 33, palm(colour.orange), { scale: 0.225, mirrored: true }) +
  stroke('M23.5 7.5C29.5 8 32.5 13 32.4 21.5M28.4 18.4L32.3 22.8L36.4 18.6', colour.green, 2.4);

/** A blue on which white words read well, and faint things in the corner above the button. */
const rewards: Drawing = ({ width, height }) =>
  box(0, 0, width, height, '#3267d8') +
  circle(width - 46, 66, 92, colour.white, { opacity: 0.05 }) +
  circle(width - 46, 66, 56, colour.white, { opacity: 0.07 }) +
  faded(
    0.5,
    at(width - 46, 90, giftBox({ paper: '#a9c7fb', ribbon: colour.white }), { scale: 0.46 }) +
      sparkles([[width - 16, 46]], colour.white, 5),
  );

/** Two friends hold a code between them, their feet on y = 0. */
const friends =
  groundShadow(120, 0.16) +
  at(
    -80,
    0,
    figure(people.woman, {
      faces: 0.5,
      rightHand: [60, -158],
      leftHand: [-52, -196],
      hands: ['open', 'resting'],
      mood: 'laugh',
    }),
    {
      scale: 0.66,
    },
  ) +
  at(80, 0, figure(people.friend, { faces: -0.5, leftHand: [-58, -158], mood: 'laugh' }), { scale: 0.66 }) +
  at(0, -106, codeTicket(), { scale: 0.82, turn: -4 }) +
  at(-22, 0, giftBox(), { scale: 0.56 }) +
  at(24, 1, giftBox({ paper: colour.orange, ribbon: colour.white }), { scale: 0.44 }) +
  at(
    0,
    -154,
    sparkles(
      [
        [-38, 6],
        [40, 0],
        [0, -12],
      ],
      colour.amber,
      8,
    ),
  );

/** The lower fifth stays calm, since a card lies over it. */
const sharedCode: Drawing = ({ width, height }) =>
  box(0, 0, width, height, '#d9e7ff') +
  circle(width / 2, 112, 114, colour.white, { opacity: 0.45 }) +
  circle(width / 2, 112, 82, colour.white, { opacity: 0.5 }) +
  at(40, 106, cloud(), { scale: 0.8 }) +
  at(326, 44, cloud(), { scale: 1.1 }) +
  shape(`M0 178Q${width * 0.26} 154 ${width * 0.55} 172T${width} 162V${height}H0Z`, '#bfe3d0') +
  shape(`M0 188Q${width * 0.3} 172 ${width * 0.6} 184T${width} 178V${height}H0Z`, '#a9d8bf') +
  at(width / 2, 187, friends, { scale: 0.96 });

/**
 * The friends' hands meet the code by numbers: the woman stands at -80 with scale 0.66, so her
 * right hand at 60 lands at about -40, and the friend's left at about 42, both near the ticket's
 * height of -106. Change the scale or place of a figure and its hand must be set anew. In the gift
 * icon the white disc of 9 leaves a rim of 1 around the coin of 8, which parts it from the box
 * behind.
 */
export const drawings: Family = {
  'banner_share_receive.png': sharedCode,
  'bg_code_referral.png': ticketCard(0.58),
  'ic_clipboard_referral.png': iconDrawing('copy', colour.blue),
  'ic_receive_10.png': () => at(20, 13, coin(12, '%')) + hand,
  'ic_give_my_parent.png': passedOn,
  'ic_donate_to_charity.png': () => at(20, 14, heart(24, colour.softRed)) + hand,
  'ic_gift_referral.png': () =>
    at(19, 37, giftBox(), { scale: 0.42 }) +
    at(31, 30, circle(0, 0, 9, colour.white) + coin(8, '%', colour.leafGreen, '#4f9a41')),
  'bg_gift_received_ref.png': dialogTop(),
  'banner_rewards_vouchers.png': rewards,
};

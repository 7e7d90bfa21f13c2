import { colour } from '../parts/colours';
import { dialogTop } from '../parts/festive';
import { openHand } from '../parts/hands';
import { iconDrawing } from '../parts/lineIcon';
import { heart } from '../parts/signs';
import { at, box, circle, type Drawing, type Family, faded, gradient } from '../parts/svg';
import { coin, giftBox, sparkles } from '../parts/things';
import { ticketCard } from '../parts/tickets';

const hand = at(19.6, 27, openHand(colour.blue), { scale: 0.37 });

/** Faint things at the right of the field, so that white words read everywhere. */
const rewards: Drawing = ({ width, height }) =>
  box(0, 0, width, height, gradient(['#6a9af6', colour.blue], [0, 0], [1, 1])) +
  circle(width - 60, 96, 120, colour.white, { opacity: 0.08 }) +
  circle(width - 60, 96, 78, colour.white, { opacity: 0.08 }) +
  faded(
    0.42,
    at(width - 70, 150, giftBox({ paper: '#a9c7fb', ribbon: colour.white }), { scale: 1.05 }) +
      at(width - 136, 128, coin(19, '', '#d9e8ff', '#a9c7fb')) +
      at(width - 24, 66, coin(15, '%', '#d9e8ff', '#a9c7fb')) +
      at(width - 118, 52, coin(11, '', '#d9e8ff', '#a9c7fb')),
  ) +
  faded(
    0.5,
    sparkles(
      [
        [width - 150, 84],
        [width - 60, 34],
        [width - 16, 118],
      ],
      colour.white,
      7,
    ),
  );

export const drawings: Family = {
  'bg_code_referral.png': ticketCard(0.58),
  'ic_clipboard_referral.png': iconDrawing('copy', colour.blue),
  'ic_receive_10.png': () => at(20, 13, coin(12, '%')) + hand,
  'ic_give_my_parent.png': () =>
    at(20, 25, giftBox(), { scale: 0.26 }) +
    at(13, 28, openHand(colour.blue), { scale: 0.25 }) +
    at(27, 28, openHand(colour.orange), { scale: 0.25, mirrored: true }),
  'ic_donate_to_charity.png': () => at(20, 14, heart(24, colour.softRed)) + hand,
  'ic_gift_referral.png': () =>
    at(19, 37, giftBox(), { scale: 0.42 }) +
    at(31, 30, circle(0, 0, 9, colour.white) + coin(8, '%', colour.leafGreen, '#4f9a41')),
  'bg_gift_received_ref.png': dialogTop(),
  'banner_rewards_vouchers.png': rewards,
};

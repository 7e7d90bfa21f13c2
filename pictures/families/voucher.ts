import { banner } from '../parts/banner';
import { colour } from '../parts/colours';
import { dialogTop } from '../parts/festive';
import { figure, type Person } from '../parts/figure';
import { iconDrawing } from '../parts/lineIcon';
import { groundShadow } from '../parts/papers';
import { people } from '../parts/people';
import { at, box, boxPath, circle, clipped, type Drawing, type Family, gradient, shape } from '../parts/svg';
import { giftBox, sparkles, ticketPath } from '../parts/things';
import { codeTicket, ticketCard } from '../parts/tickets';
import { words } from '../parts/words';
import { birthdayPages } from './voucher/birthday';

/** The lid of the gift box, leaning at the box's right side. */
const lid = at(48, -38, at(0, 52, clipped(boxPath(-46, -94, 92, 42), giftBox())), { turn: 72, scale: 0.84 });

/** A code ticket in an open gift box, 110 wide, the middle of the box on 0, 0. */
const codeInBox =
  at(14, 0, groundShadow(60, 0.12)) +
  lid +
  at(0, -76, codeTicket(), { turn: -7, scale: 0.72 }) +
  clipped(boxPath(-44, -60, 88, 60), giftBox({ open: true }));

const opened: Drawing = ({ width, height }) =>
  circle(width / 2, height * 0.5, 52, colour.mistBlue) +
  at(width / 2 - 14, height - 7, codeInBox, { scale: 0.88 }) +
  sparkles(
    [
      [12, 48],
      [86, 12],
      [118, 34],
    ],
    colour.yellow,
    7,
  );

/** Where the lights stand: left, top and radius. The middle is for the message. */
const lights = [
  [18, 16, 7],
  [46, 44, 3],
  [14, 78, 4],
  [38, 112, 9],
  [78, 14, 4],
  [84, 122, 3],
  [140, 8, 6],
  [196, 122, 5],
  [232, 12, 3],
  [270, 118, 7],
  [292, 20, 8],
  [326, 52, 4],
  [342, 14, 3],
  [334, 98, 10],
  [306, 84, 3],
] as const;

const festiveField: Drawing = ({ width, height }) =>
  box(0, 0, width, height, gradient(['#eef4ff', '#e0ebff'])) +
  lights.map(([x, y, radius]) => circle(x, y, radius, colour.white, { opacity: 0.7 })).join('');

const redeemPicture = at(250, 91, codeInBox, { scale: 0.84 });

/** Two friends at the right of a banner, cut by its lower edge; the first one passes a gift on. */
function passingGift(giver: Person, taker: Person): string {
  return (
    at(206, 156, figure(giver, { faces: 0.6, rightHand: [56, -154], leftHand: [44, -138], elbows: ['in', 'out'] }), {
      scale: 0.58,
    }) +
    at(
      304,
      156,
      figure(taker, {
        faces: -0.6,
        mood: 'laugh',
        leftHand: [-50, -150],
        rightHand: [-40, -136],
        elbows: ['out', 'in'],
      }),
      { scale: 0.58 },
    ) +
    at(256, 78, giftBox(), { scale: 0.46 }) +
    sparkles(
      [
        [236, 30],
        [270, 24],
        [256, 12],
      ],
      colour.amber,
      6,
    )
  );
}

const sharing = passingGift(people.woman, people.friend);

export const drawings: Family = {
  ...birthdayPages,
  'bg_voucher_code.png': ticketCard(),
  'voucher_background.png': ticketCard(0.68),
  'ic_gift.png': iconDrawing('gift', colour.white),
  'icon_voucher_include.png': iconDrawing('ticket-percent', colour.blue),
  'new_voucher.png': ({ width, height }) =>
    circle(width / 2, height / 2, width / 2, colour.blue) +
    at(
      width / 2,
      height / 2,
      shape(ticketPath(-17, -11, 34, 22, 3.6, 0.5, 4), colour.white) +
        words('%', 0, 6, { size: 16.5, colour: colour.blue, weight: 800, from: 'middle' }),
      { turn: -12 },
    ),

  'gift_received.png': opened,
  'gift_received_background.png': dialogTop(),
  'bg_gift_received.png': dialogTop((width) => at(width / 2, 92, groundShadow(42) + giftBox(), { scale: 0.94 })),
  'bg_gift_info.png': festiveField,

  'banner_share_receive_vn.png': banner({
    ground: 'orange',
    title: ['Chia sẻ', '& nhận quà'],
    line: 'Share & receive',
    picture: sharing,
  }),
  'banner_share_receive.png': banner({ ground: 'orange', title: ['Share', '& receive'], picture: sharing }),
  'share_and_receive_banner.png': banner({
    ground: 'blue',
    title: ['Share', 'and receive'],
    picture: passingGift(people.man, people.youngMan),
  }),
  'redeem_code_banner_vi.png': banner({
    ground: 'blue',
    title: ['Đổi mã', 'quà tặng'],
    line: 'Redeem a gift code',
    picture: redeemPicture,
  }),
  'redeem_code_banner_en.png': banner({ ground: 'blue', title: ['Redeem', 'a gift code'], picture: redeemPicture }),
};

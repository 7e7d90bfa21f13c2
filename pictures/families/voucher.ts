/*
 * Draws the voucher and gift pictures and maps them to their names, together with the birthday
 * pages. Shared parts such as codeInBox, gift and the two banners are built once while the module
 * loads and then reused, so they must stand above what reads them. Some entries call a helper that
 * returns a Drawing; others are functions that read the frame themselves.
 */
import { banner, passing } from '../parts/banner';
import { colour } from '../parts/colours';
import { dialogTop } from '../parts/festive';
import { iconDrawing } from '../parts/lineIcon';
import { groundShadow } from '../parts/papers';
import { people } from '../parts/people';
import { at, box, circle, type Drawing, type Family, gradient, shape } from '../parts/svg';
import { giftBox, openGiftBox, sparkles, ticketPath } from '../parts/things';
import { codeTicket, ticketCard } from '../parts/tickets';
import { words } from '../parts/words';
import { birthdayPages } from './voucher/birthday';

/** A code ticket in an open gift box, 110 wide, the middle of the box on 0, 0. */
const codeInBox = at(14, 0, groundShadow(60, 0.12)) + openGiftBox(at(0, -76, codeTicket(), { turn: -7, scale: 0.72 }));

/**
 * Circle and box follow the frame, but the sparkles have fixed places. The box stands 14 left of
 * the middle; its shadow, 14 to the right before scaling by 0.88, ends up about 1.7 left of the
 * middle.
 */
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

/**
 * Just the ground stretches with the frame; the lights keep their places, which reach to about x =
 * 346 and y = 127.
 */
const festiveField: Drawing = ({ width, height }) =>
  box(0, 0, width, height, gradient(['#eef4ff', '#e0ebff'])) +
  lights.map(([x, y, radius]) => circle(x, y, radius, colour.white, { opacity: 0.7 })).join('');

/**
 * Scaled down here once, as it is handed from one person to another in two banners.
 */
const gift = at(0, 0, giftBox(), { scale: 0.46 });

/**
 * Has no title, so the same drawing can serve both language names below.
 */
const codeBanner = banner({ ground: 'blue', picture: at(250, 91, codeInBox, { scale: 0.84 }) });
/**
 * Also without a title, for the same reason; the two people pass the gift between them.
 */
const shareBanner = banner({ ground: 'orange', picture: passing(people.woman, people.friend, gift) });

/**
 * Entries below the spread win over a birthday page of the same name. In new_voucher the turn of
 * -12 wraps ticket and percent sign together, so the sign stays straight on its ticket; its
 * baseline at 6 brings it to the middle. The function given to dialogTop receives the width, so
 * the gift box stays centred.
 */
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

  // The client writes the words on them, in each reader's language
  'banner_share_receive_vn.png': shareBanner,
  'banner_share_receive.png': shareBanner,
  'redeem_code_banner_vi.png': codeBanner,
  'redeem_code_banner_en.png': codeBanner,
  'share_and_receive_banner.png': banner({
    ground: 'blue',
    title: ['Share', 'and receive'],
    picture: passing(people.man, people.youngMan, gift),
  }),
};

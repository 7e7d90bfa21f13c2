/*
 * Draws a birthday page as one string of SVG markup from small pieces that are drawn in their own
 * units and then moved into place. The markup is joined in painting order, so later pieces cover
 * earlier ones: the ground first, then confetti and balloons, then the cake with the gift and the
 * voucher before it. The cake is built once when the module loads, the rest for the size that is
 * asked for.
 */
import { colour } from '../../parts/colours';
import { groundShadow } from '../../parts/papers';
import { at, box, boxPath, circle, clipped, type Drawing, ellipse, type Family, shape, stroke } from '../../parts/svg';
import { confetti, giftBox, softShadow, sparkles, ticketPath } from '../../parts/things';
import { words } from '../../parts/words';

/** A balloon 60 wide whose string ends on 0, 0; `bend` moves the balloon aside. */
function balloon(fill: string, height: number, bend: number): string {
  // The string ends 40 below the balloon's middle, inside the knot that spans 35 to 42. A height
  // of 160 puts the middle at -160 and the upper end of the string at -120.
  const top = -height;
  return (
    stroke(`M0 0C${bend * 0.1} ${top * 0.3} ${bend * 0.9} ${top * 0.4} ${bend} ${top + 40}`, '#b9c8e4', 1.4) +
    at(
      bend,
      top,
      shape('M-5 42L0 35L5 42Z', fill) +
        shape('M0 36C-17 36-30 18-30-2C-30-22-17-36 0-36S30-22 30-2C30 18 17 36 0 36Z', fill) +
        shape('M6 35C21 31 30 16 30-2C30-16 24-27 15-32C22-12 20 16 6 35Z', '#10204d', { opacity: 0.1 }) +
        ellipse(-12, -16, 6, 10, colour.white, { opacity: 0.5, transform: 'rotate(24 -12 -16)' }),
      { turn: bend * 0.12 },
    )
  );
}

function candle(fill: string): string {
  return (
    box(-4, -34, 8, 34, fill, 2) +
    stroke('M-4-8L4-14M-4-20L4-26', colour.white, 2.4, { opacity: 0.8 }) +
    stroke('M0-34V-38', '#7a6a5a', 1.4) +
    circle(0, -46, 13, colour.yellow, { opacity: 0.22 }) +
    shape('M0-58C6-50 7-46 5-41.500A5.5 5.5 0 0 1-5-41.500C-7-46-5-50 0-58Z', colour.orange) +
    shape('M0-50C3-46 3-43 2-41A2.5 2.5 0 0 1-2-41C-3-43-3-46 0-50Z', '#ffe48f')
  );
}

/** One tier of the cake, standing on 0, 0, with icing that runs down its side. */
function tier(width: number, height: number, sponge: string, icing: string): string {
  // Drops are about 22 wide, then fitted to fill the width exactly: 188 gives 9 drops of 20.9, 122
  // gives 6 of 20.3. A width under 11 would round to no drops and make the step infinite.
  const [left, drops] = [-width / 2, Math.round(width / 22)];
  const step = width / drops;
  // The edge runs from right to left, 12 below the top. Each drop goes down, turns in a half
  // circle and climbs back, so the next one starts at the same level. A depth of 30 in the wide
  // tier reaches about 40 below the top.
  const edge = Array.from({ length: drops }, (_, index) => {
    const deep = [16, 26, 19, 30][index % 4] ?? 20;
    const half = step / 2;
    return `v${deep - 12}a${half} ${half} 0 0 1 ${-step} 0v${12 - deep}`;
  }).join('');
  return (
    box(left, -height, width, height, sponge, 8) +
    clipped(
      boxPath(left, -height, width, height, 8),
      box(left, -height * 0.42, width, 7, colour.white, 0, { opacity: 0.7 }) +
        shape(`M${left} ${-height}H${-left}V${-height + 12}${edge}Z`, icing) +
        shape(`M${-left - width * 0.16} ${-height}H${-left}V0H${-left - width * 0.2}Z`, '#10204d', { opacity: 0.06 }),
    )
  );
}

/**
 * The heights build on each other: the lower tier stands at -30 and is 78 high, so the upper one
 * stands at -108, and its 62 put the middle candle at -170. Changing one height means moving
 * everything above it.
 */
const cake =
  groundShadow(132, 0.16) +
  shape('M-26-22H26L34-2Q34 0 30 0H-30Q-34 0-34-2Z', '#c9d9f7') +
  ellipse(0, -24, 118, 9, '#b4c8f0') +
  ellipse(0, -27, 118, 9, '#e6eeff') +
  at(0, -30, tier(188, 78, '#ffd9a8', '#7CA7F4')) +
  at(0, -108, tier(122, 62, '#ffe6c4', '#ffb6c6')) +
  [-66, -33, 0, 33, 66].map((x) => circle(x, -106, 8, '#f2718f') + circle(x - 2, -109, 2.4, colour.white)).join('') +
  at(-32, -168, candle(colour.blue)) +
  at(0, -170, candle('#ff9db2')) +
  at(32, -168, candle('#4fc08d'));

/** A gift voucher 150 by 72, its middle on 0, 0. */
function giftVoucher(): string {
  const outline = ticketPath(-75, -36, 150, 72, 8);
  return (
    softShadow(outline, 5, 5) +
    shape(outline, colour.deepOrange) +
    stroke('M-34-27V27', colour.white, 2.4, { 'stroke-dasharray': '1 7', opacity: 0.9 }) +
    at(-54, 17, giftBox({ paper: colour.white, ribbon: colour.yellow }), { scale: 0.34 }) +
    words('%', 18, 13, { size: 36, colour: colour.white, weight: 800, from: 'middle' })
  );
}

/** Room for a greeting above the cake, and for a button below it: the client writes them in each reader's language. */
const birthday: Drawing = ({ width, height }) => {
  // Heights on the page are fixed numbers, so a taller page only gets more blue at the bottom.
  const middle = width / 2;
  return (
    // The page goes on in white above and in the last blue below.
    box(0, 0, width, height, colour.white) +
    circle(middle, 372, 172, '#f3f7ff') +
    shape(`M0 452Q${width * 0.24} 420 ${width * 0.52} 448T${width} 436V${height}H0Z`, '#ecf2fe') +
    // Beside and under the words, never behind them.
    at(10, 26, confetti(44, 150, 7)) +
    at(width - 54, 34, confetti(44, 150, 7)) +
    at(12, 196, confetti(width - 24, 250, 30)) +
    at(64, 470, balloon('#ff9db2', 160, -26)) +
    at(72, 470, balloon(colour.yellow, 232, 10)) +
    at(width - 64, 470, balloon('#4fc08d', 164, 28)) +
    at(width - 76, 470, balloon(colour.lightBlue, 236, -8)) +
    at(middle, 508, cake) +
    at(58, 520, groundShadow(40) + giftBox({ paper: '#8f7be0', ribbon: '#ffd7e0' }), { scale: 0.82 }) +
    at(middle + 86, 500, giftVoucher(), { turn: -9 }) +
    sparkles(
      [
        [132, 250],
        [238, 244],
        [188, 222],
        [330, 430],
      ],
      colour.amber,
      8,
    )
  );
};

/**
 * One drawing serves both languages because it holds no text but a percent sign.
 */
export const birthdayPages: Family = { 'banner_birthday_en.png': birthday, 'banner_birthday_vi.png': birthday };

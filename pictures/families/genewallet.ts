/*
 * Draws the wallet pictures, from small icons to the large ground of a certificate, and maps them
 * to file names. Layers are joined from back to front. Some drawings measure themselves by the
 * frame, while the wallet, tickets and coins use fixed positions.
 */
import { arrow, type Direction } from '../parts/arrows';
import { colour } from '../parts/colours';
import { iconDrawing } from '../parts/lineIcon';
import { mark, markIn, plainMark } from '../parts/mark';
import {
  at,
  blurred,
  box,
  circle,
  type Drawing,
  type Family,
  faded,
  glow,
  gradient,
  shape,
  stroke,
} from '../parts/svg';
import { coin, ticketPath } from '../parts/things';

/**
 * The flap comes first so that the body covers its foot. The faint dark strip ends at 34.5, just
 * where the body ends, and the clasp reaches 2.5 past the body's right edge at 35.
 */
const wallet: Drawing = () =>
  shape('M8 11L27.5 5.4A2.6 2.6 0 0 1 30.8 7.9V13H8Z', '#9dbefa') +
  box(4, 10, 31, 24.5, colour.blue, 5) +
  box(4, 28, 31, 6.5, '#10204d', 3.2, { opacity: 0.08 }) +
  at(14.8, 22, plainMark(colour.white, { weight: 11 }), { scale: 0.175 }) +
  box(25, 17.5, 12.5, 9.6, colour.deepBlue, 4.6) +
  circle(30, 22.3, 2.1, colour.white);

/** A small ticket with a per-cent sign; drawn by hand, since letters of this size would blur. */
function ticket(fill: string): string {
  // The dashes of 0.1 with gaps of 2.7 put a speck every 2.8 units down the tear line.
  return (
    shape(ticketPath(-14, -8.5, 28, 17, 2.6, 0.5, 3), fill) +
    stroke('M-6.4-5.6V5.6', colour.white, 1.2, { 'stroke-dasharray': '0.1 2.7' }) +
    stroke('M1.2 3.4L7.2-3.4', colour.white, 1.7) +
    circle(1.6, -2.6, 1.5, 'none', { stroke: colour.white, 'stroke-width': 1.3 }) +
    circle(6.8, 2.6, 1.5, 'none', { stroke: colour.white, 'stroke-width': 1.3 })
  );
}

/**
 * The white ticket shares place and turn with the orange one but is 1.13 times as large, which
 * leaves a rim of about 1.8 at the ends and 1.1 above and below. Move both together.
 */
const vouchers: Drawing = () =>
  at(20.6, 14.6, ticket('#a9c7fb'), { turn: -16 }) +
  at(19.6, 24.4, ticket(colour.white), { turn: -4, scale: 1.13 }) +
  at(19.6, 24.4, ticket(colour.deepOrange), { turn: -4 });

/**
 * The disc takes its radius from the width, while the arrow stays 17 whatever the frame.
 */
const transfer =
  (direction: Direction, ground: string, ink: string): Drawing =>
  ({ width, height }) =>
    circle(width / 2, height / 2, width / 2, ground) + at(width / 2, height / 2, arrow(17, direction, ink, 2.4));

/** The ground of the certificate: a helix that glows in the dark; its lower third stays calm for words and buttons. */
const certificate: Drawing = ({ width, height }) => {
  // Helix, glow and rings all share this height, so they move as one.
  const middle = height * 0.34;
  const helix = (strands: readonly [string, string], rungs: string) =>
    at(width / 2, middle, mark({ strands, rungs, weight: 8 }), { scale: 2.3 });
  // The specks are scattered by arithmetic, not by chance, so the picture comes out the same each
  // time.
  const dust = Array.from({ length: 46 }, (_, index) => {
    // The remainder of 1 keeps both shares inside the frame: speck 0 lies at 0.2 of the width,
    // speck 1 at 0.818. The factor 0.66 keeps the dust out of the lower third.
    const [x, y] = [((index * 0.618034 + 0.2) % 1) * width, ((index * 0.754878 + 0.1) % 1) * height * 0.66];
    return circle(x, y, 0.7 + (index % 4) * 0.4, '#bcd6ff', { opacity: 0.16 + (index % 5) * 0.09 });
  }).join('');
  const orbit = (radius: number, opacity: number) =>
    circle(width / 2, middle, radius, 'none', { stroke: '#8db4ff', 'stroke-width': 1, opacity });
  // The blurred helix must come before the sharp one, or its haze would veil the strands.
  return (
    box(0, 0, width, height, gradient(['#14295e', '#0f1f4b', '#0c1839'])) +
    circle(width / 2, middle, 230, glow(['#3f74e8/0.6', '#2b58c4/0.26', '#14295e/0'])) +
    orbit(128, 0.22) +
    orbit(168, 0.12) +
    dust +
    faded(0.75, blurred(9, helix(['#5d95ff', '#3d78f5'], '#5d95ff'))) +
    helix(['#dbe8ff', '#8fb6ff'], '#6b9bf8')
  );
};

const markOnDisc: Drawing = (frame) =>
  circle(frame.width / 2, frame.height / 2, frame.width / 2, colour.mistBlue) + markIn(frame, mark(), 0.56);

export const drawings: Family = {
  'icon_genewallet.png': wallet,
  'icon_vouchers.png': vouchers,
  'icon_down_wallet.png': transfer('down', colour.paleGreen, colour.green),
  'icon_up_wallet.png': transfer('up', '#a3abb9', colour.white),
  'icon_oren.png': () => at(15, 15, coin(14.5, '', colour.green, '#1c8a4b')),
  'icon_quvo.png': () => at(15, 15, coin(14.5, '', '#8fa3c4', '#6f84a8')),
  'icon_eyes_open.png': iconDrawing('eye', colour.ink),
  'icon_eyes_close.png': iconDrawing('eye-closed', colour.ink),
  'icon_view_wallet.png': iconDrawing('wallet', colour.blue),
  'logo-gene_bg.png': markOnDisc,
  'bg_gene_info.png': certificate,
};

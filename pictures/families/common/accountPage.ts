/*
 * Draws a chat app's account page in two languages from one template. `accountPage` takes the
 * three texts that differ and returns a drawing that ignores the frame and works in the units of
 * `page`. The ring and the finger are joined last, so they lie over the button.
 */
import { colour } from '../../parts/colours';
import { markIn, plainMark } from '../../parts/mark';
import { disc } from '../../parts/signs';
import { at, box, boxPath, circle, clipped, type Drawing, type Family, gradient, shape, stroke } from '../../parts/svg';
import { waves } from '../../parts/things';
import { words } from '../../parts/words';

/**
 * `message` goes on the left button and `follow` on the ringed one. The buttons stay 124 wide
 * whatever the text, so labels must be short.
 */
type Labels = { readonly kind: string; readonly message: string; readonly follow: string };

/**
 * Sets the background, the clip and the border; texts and buttons have their own fixed
 * coordinates.
 */
const page = { width: 295, height: 130 };
/**
 * The fingertip is at 0, 0, so it stays on its target when the hand is scaled or turned.
 */
const pressingFinger =
  'M0 0C-3.2 0-5 2-5 5V22L-9 18.6C-12 16.4-15.4 19.4-13.4 22.6L-4 36C-2 39 .6 40.4 4 40.4H11C17 40.4 20.6 36.4 20.6 31V22C20.6 18.4 16.6 17.6 15 19.6C14.4 16.4 10.8 16 9.4 18.2C8.4 15.6 5.4 15.8 5 18V5C5 2 3.2 0 0 0Z';

/** The service's account page in the chat app; a ring and a finger show the button that follows it. */
function accountPage({ kind, message, follow }: Labels): Drawing {
  // The white disc of radius 25 behind the logo's circle of 22 leaves a rim of 3 against the blue
  // wave. The ring lies 4 outside the button on each side, hence its corner of 16 around the
  // button's 12.
  return () =>
    box(0, 0, page.width, page.height, colour.white) +
    clipped(
      boxPath(0, 0, page.width, page.height, 12),
      waves(page.width, 52, ['#8db6ff', colour.blue]) +
        stroke('M20 13L14 19L20 25', colour.white, 2.4) +
        stroke('M262 19h.1M270 19h.1M278 19h.1', colour.white, 4),
    ) +
    box(0.5, 0.5, page.width - 1, page.height - 1, 'none', 12, { stroke: '#d5deee' }) +
    circle(42, 54, 25, colour.white) +
    clipped(
      'M20 54a22 22 0 1 0 44 0a22 22 0 1 0-44 0Z',
      at(
        20,
        32,
        box(0, 0, 44, 44, gradient(['#6a9bf7', colour.blue])) +
          markIn({ width: 44, height: 44 }, plainMark(colour.white), 0.62),
      ),
    ) +
    words('Tessaron', 74, 72, { size: 15, colour: colour.ink, weight: 800 }) +
    at(156, 67, disc('tick', 6.4, colour.amber)) +
    words(kind, 74, 86, { size: 9, colour: colour.grey, weight: 500 }) +
    box(16, 96, 124, 24, '#eef2f9', 12) +
    words(message, 78, 112, { size: 10.5, colour: colour.ink, from: 'middle' }) +
    box(150, 96, 124, 24, '#1d7df2', 12) +
    words(follow, 208, 112, { size: 10.5, colour: colour.white, from: 'middle' }) +
    box(146, 92, 132, 32, 'none', 16, { stroke: colour.deepOrange, 'stroke-width': 2.4 }) +
    at(255, 103, shape(pressingFinger, '#fcd9c0', { stroke: '#b77752', 'stroke-width': 1.4 }), {
      scale: 0.72,
      turn: -12,
    });
}

export const accountPages: Family = {
  'tessaron_oa_zalo.png': accountPage({
    kind: 'Tài khoản chính thức trên Zalo',
    message: 'Nhắn tin',
    follow: 'Quan tâm',
  }),
  'tessaron_oa_zalo_en.png': accountPage({ kind: 'Official account on Zalo', message: 'Message', follow: 'Follow' }),
};

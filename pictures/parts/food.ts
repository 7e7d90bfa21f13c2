/*
 * Draws pieces of food as SVG markup that rises from the ground line at y = 0 into negative y,
 * each layered from back to front.
 */
import { solid } from './solid';
import { at, boxPath, circle, clipped, ellipse, gradient, shape, stroke } from './svg';

/** Healthy food and drink; each piece stands on 0, 0. */

export function apple(): string {
  return (
    solid('M0-24C-6-29-18-27-18-14C-18-4-10 1-4 0Q0-1.6 4 0C10 1 18-4 18-14C18-27 6-29 0-24Z', '#ec5c5c', {
      depth: 3,
    }) +
    stroke('M0-24C0-29 1-32 3-34', '#8a5a3a', 2.4) +
    shape('M2-29C4-35 12-36 15-34C13-29 7-27 2-29Z', '#6fbf62')
  );
}

export function waterGlass(): string {
  // This outline is both the glass and the clip for the water, which is drawn wider and cut to the
  // sloping sides. The water starts at -28, 10 below the rim.
  const glass = 'M-12-38H12L9.6-2Q9.4 0 7.4 0H-7.4Q-9.4 0-9.6-2Z';
  return (
    shape(glass, '#f4faff') +
    clipped(
      glass,
      at(0, 0, shape('M-14-28H14V2H-14Z', gradient(['#a5dcf7', '#74c1ee']))) + ellipse(0, -28, 12, 2, '#cdeefc'),
    ) +
    stroke('M-8-34L-6.4-8', '#ffffff', 2, { opacity: 0.8 }) +
    stroke('M-12-38L-9.6-2M12-38L9.6-2', '#b9d4f4', 1.4)
  );
}

/** A bowl 64 wide, full of salad. */
export function saladBowl(): string {
  // The salad comes before the bowl, so that the bowl and its rim hide the lower halves of the
  // leaves.
  return (
    ellipse(-14, -28, 12, 9, '#7cc46a') +
    ellipse(4, -31, 14, 10, '#5cae55') +
    ellipse(18, -27, 10, 8, '#8fd07c') +
    circle(-4, -30, 6, '#ec5c5c') +
    circle(12, -33, 5, '#ec5c5c') +
    ellipse(-20, -27, 5, 3.4, '#ffd24f') +
    solid('M-32-25H32C31-8 20 0 10 0H-10C-20 0-31-8-32-25Z', '#7ca7f4', { depth: 4 }) +
    solid(boxPath(-33, -28, 66, 6, 3), '#a9c7fb', { depth: 1.4 })
  );
}

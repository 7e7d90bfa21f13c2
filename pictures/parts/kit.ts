/*
 * Draws the parts of a saliva kit as SVG markup: its box, the tube and the swab. Each function
 * stands alone and paints from back to front, so the order of the joined strings decides what
 * covers what.
 */
import { colour } from './colours';
import { mark } from './mark';
import { at, box, clipped, ellipse, gradient, shape, stroke } from './svg';
import { words } from './words';

export type KitKind = 'plain' | 'adult' | 'kid';

/**
 * `band` colours the stripe on the front and side, and `label` is printed on it in white, so it
 * needs a dark enough colour.
 */
const looks = {
  plain: { front: '#f7faff', band: colour.blue, side: '#c9daf8', top: '#e6eeff', label: 'DNA' },
  adult: { front: '#f7faff', band: colour.deepBlue, side: '#c2d3f5', top: '#e2ebff', label: 'ADULT' },
  kid: { front: '#fffaf0', band: '#ff9d5c', side: '#ffdcb8', top: '#fff0dc', label: 'KIDS' },
} as const;

/** The box of the saliva kit, 100 wide and 84 high; it stands with the middle of its front edge on 0, 0. */
export function kitBox(kind: KitKind = 'plain'): string {
  // The back edges lie 16 to the right of the front ones, so the drawing reaches from -50 to 66.
  // The stripe on the side is painted in the band colour and then darkened, which keeps it in
  // shade for each kind.
  const { front, band, side, top, label } = looks[kind];
  return (
    shape('M-50-62L-34-82H66L50-62Z', top) +
    shape('M50-62L66-82V-18L50 0Z', side) +
    box(-50, -62, 100, 62, front) +
    shape('M-50-20H50V0H-50Z', band) +
    shape('M50-20L66-38V-18L50 0Z', band) +
    shape('M50-20L66-38V-18L50 0Z', '#10204d', { opacity: 0.22 }) +
    stroke('M0-62L16-82', '#10204d', 1, { opacity: 0.12 }) +
    at(-30, -41, mark(), { scale: 0.27 }) +
    words('Tessaron', -14, -39, { size: 11, colour: colour.navy, weight: 800 }) +
    box(-14, -33.5, 38, 2.4, '#b9cbee', 1.2) +
    words(label, 0, -6, { size: 10, colour: colour.white, weight: 800, from: 'middle', spacing: 1 })
  );
}

/** The saliva tube, 30 wide and 96 high, upright on 0, 0. The funnel is open for the sample. */
export function tube({ cap = colour.blue, open = false }: { cap?: string; open?: boolean } = {}): string {
  // Serves as both fill and clip: the liquid is a plain box that reaches below 0, and the round
  // bottom cuts it off.
  const glass = 'M-11-70H11V-11A11 11 0 0 1-11-11Z';
  // The open funnel ignores `cap`. Either lid is added last, as it has to cover the upper rim of
  // the glass.
  const lid = open
    ? shape('M-20-96H20C20-84 12-80 11-70H-11C-12-80-20-84-20-96Z', '#d3e3ff') +
      ellipse(0, -96, 20, 4.4, '#eef4ff') +
      ellipse(0, -96, 16, 2.8, '#b9d0fb')
    : box(-14, -90, 28, 22, cap, 4) +
      stroke('M-7-85V-73M0-85V-73M7-85V-73', '#fff', 1.6, { opacity: 0.45 }) +
      box(-14, -72, 28, 4, '#10204d', 2, { opacity: 0.15 });
  return (
    shape(glass, '#e4eeff') +
    clipped(glass, box(-11, -34, 22, 40, gradient(['#8fd3f5', '#5fb4ee'])) + ellipse(0, -34, 11, 2.4, '#bde6fb')) +
    box(-11, -62, 22, 20, '#ffffff', 1.5) +
    stroke('M-7-58V-47M-4-58V-47M-1.6-58V-47M2-58V-47M4.2-58V-47M7-58V-47', colour.navy, 1.2) +
    stroke('M-7-66V-12', '#fff', 2.4, { opacity: 0.7 }) +
    lid
  );
}

/** The swab of the children's kit, 100 long, lying with its middle on 0, 0. */
export function swab(): string {
  // Handle and tip are drawn over the ends of the stick and reach beyond them, from -50 to 50.
  return (
    stroke('M-46 0H30', '#a9c7fb', 4.4) +
    box(-50, -4, 34, 8, colour.blue, 4) +
    ellipse(38, 0, 12, 6.4, '#ffffff') +
    ellipse(38, 1.6, 10, 4, '#e6ecf7')
  );
}

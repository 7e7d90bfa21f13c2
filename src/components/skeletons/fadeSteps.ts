/** Milliseconds in which a block fades away and comes back. It rests after each fade. */
export const ROUND = 1800;
export const DEFAULT_FADE = 800;
const FAINT = 0.4;

/** The opacity over one round, as shares of it. */
export function fadeSteps(duration: number) {
  const fade = duration / ROUND;
  return { at: [0, fade, 0.5, 0.5 + fade, 1], opacity: [1, FAINT, FAINT, 1, 1] };
}

/*
 * Draws the parts of clothing that depend on their cut: the neckline on the trunk, and the skirt
 * or coat tails below it. Both functions return markup with the middle of the hips on 0, 0 and up
 * as negative y, so the figure must move it to the hips.
 */
import { shape, stroke } from './svg';

export type Clothes = {
  readonly top: string;
  readonly sleeves?: 'long' | 'short';
  readonly collar?: 'round' | 'shirt' | 'coat' | 'hood';
  /** What shows under an open coat. */
  readonly under?: string;
  readonly bottom: string;
  readonly skirt?: boolean;
  readonly shoes?: string;
  readonly stethoscope?: boolean;
};

/** How far the trunk reaches up from the hips. */
export const torso = 76;

/** Neckline, lapels and the like, drawn up from the hips. */
export function neckline({ collar = 'round', top, under = '#dbe7ff', stethoscope }: Clothes, tone: string): string {
  // The minus signs stand in the path text, so torso + 4 becomes y = -80. The sums after them must
  // not turn negative, or the path would hold two signs in a row.
  const bare = shape(`M-8.4-${torso + 4}Q0-${torso - 11} 8.4-${torso + 4}Z`, tone);
  // Used by the coat alone; with other collars a stethoscope has no effect.
  const listening = stethoscope
    ? stroke(`M-9-${torso + 1}C-11-56-8-48-4-46M9-${torso + 1}C11-60 11-50 8-44`, '#5d6b8f', 1.8) +
      shape('M5-43a3.4 3.4 0 1 0 6.8 0a3.4 3.4 0 1 0-6.8 0', '#8fa0c4')
    : '';
  switch (collar) {
    case 'round':
      return bare + stroke(`M-8.6-${torso + 1}Q0-${torso - 13} 8.6-${torso + 1}`, '#1b2a55', 1.4, { opacity: 0.16 });
    case 'shirt':
      return (
        shape(`M-7-${torso + 4}L0-${torso - 13}L7-${torso + 4}Z`, tone) +
        shape(
          `M-8-${torso + 3}L-10-${torso - 6}L-4.6-${torso - 12}L0-${torso - 12}ZM8-${torso + 3}L10-${torso - 6}L4.6-${torso - 12}L0-${torso - 12}Z`,
          '#fff',
          { opacity: 0.55 },
        ) +
        stroke(`M0-${torso - 14}V8`, '#1b2a55', 1, { opacity: 0.18 })
      );
    case 'hood':
      return (
        bare +
        stroke(`M-10-${torso}Q0-${torso - 18} 10-${torso}`, top, 6) +
        stroke(`M-10-${torso}Q0-${torso - 18} 10-${torso}`, '#1b2a55', 6, { opacity: 0.12 }) +
        stroke('M-3.6-59v11M3.6-59v9', '#fff', 1.2, { opacity: 0.8 })
      );
    case 'coat':
      return (
        shape(`M-9-${torso + 4}L-1.5-20L0 10H2L1.5-20L9-${torso + 4}Z`, under) +
        shape(`M-6-${torso + 4}L0-${torso - 12}L6-${torso + 4}Z`, tone) +
        shape(
          `M-8-${torso + 4}L-13-${torso - 16}L-8.6-${torso - 20}L-1.5-26ZM8-${torso + 4}L13-${torso - 16}L8.6-${torso - 20}L1.5-26Z`,
          '#e3ebf8',
        ) +
        stroke('M.6-24V10M8-36h7', '#b9c8e4', 1.1) +
        listening
      );
  }
}

/** What hangs below the hips of somebody who stands: a skirt, or the tails of a white coat. */
export function belowHips({ collar, skirt, top, bottom }: Clothes, hipWidth: number): string {
  // A skirt wins over a coat, which then gets no tails. Hips of 17 give a waist of 18 and a hem of
  // 26 to each side.
  if (skirt) {
    const [waist, hem] = [hipWidth + 1, hipWidth + 9];
    return shape(`M${-waist}-4Q${-hem - 1} 22 ${-hem} 46Q0 52 ${hem} 46Q${hem + 1} 22 ${waist}-4Z`, bottom);
  }
  if (collar !== 'coat') return '';
  const [waist, hem] = [hipWidth + 1.5, hipWidth + 5];
  // The side flips every x. The tails overlap by 2 at the top, where each starts 1 beyond the
  // middle, and part to a gap of 10 at the hem.
  const tail = (side: -1 | 1) =>
    shape(`M${-side}-10H${side * waist}Q${side * (hem - 1)} 20 ${side * hem} 42Q${side * 14} 46 ${side * 5} 45Z`, top);
  return (
    tail(-1) + tail(1) + shape(`M8-8H${waist}Q${hem - 1} 20 ${hem} 42Q14 46 11 45.4Z`, '#1b2a55', { opacity: 0.08 })
  );
}

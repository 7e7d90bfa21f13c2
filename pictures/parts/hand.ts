import type { skin } from './head';
import { at, type Point, shape, stroke } from './svg';

/** Four fingers from the palm to their tips, the lines between them, and the thumb, which lies at the right. */
const hands = {
  /** Seen from its side. */
  hanging: {
    fingers: 'M2.2 5Q3.4 10 2.4 14M0 6Q1 11 .2 15.4M-2 5Q-1 10-1.8 13.6',
    gaps: 'M1.1 9.4Q1.8 12 1.2 14.6',
    thumb: 'M2 3Q4.4 5.6 3.8 10',
  },
  resting: {
    fingers: 'M3.7 6Q4.9 11 4.4 15M1.3 6Q2.2 12 1.9 17.2M-1.1 6Q-.4 12-.6 17M-3.4 6Q-3 11-3 14.8',
    gaps: 'M3.1 9.6Q3.6 12 3.2 15.6M.4 9.6Q.9 13 .7 16.6M-2.2 9.6Q-1.7 12-1.8 15.4',
    thumb: 'M3 3Q7 5 7.2 10',
  },
  open: {
    fingers: 'M3.4 6L7.4 15.4M1.2 7L2.4 17.6M-1.1 7L-2.7 17.2M-3.4 6L-7.2 14',
    gaps: '',
    thumb: 'M2.6 3Q8 4 11 7.6',
  },
  holding: {
    fingers: 'M3.7 5Q4.6 8 3.8 10.4M1.3 5V11.4M-1.1 5V11.2M-3.4 5V10',
    gaps: 'M2.7 7.6V11.2M.1 7.6V11.8M-2.3 7.6V11.2',
    thumb: 'M3 2.4Q6.6 4 6.2 7.6',
  },
  pointing: {
    fingers: 'M3.4 6L4 18M1.3 5V11M-1.1 5V10.8M-3.4 5V9.8',
    gaps: 'M.1 7.6V11.4M-2.3 7.6V11',
    thumb: 'M3 2.4Q6.6 4.4 4 8.6',
  },
} as const;

export type Hand = keyof typeof hands;

/** A hand that goes on from the forearm, its thumb upwards or towards the body. */
export function hand(
  shown: Hand,
  elbow: Point,
  wrist: Point,
  tone: (typeof skin)[keyof typeof skin],
  side: number,
): string {
  const angle = Math.atan2(wrist[1] - elbow[1], wrist[0] - elbow[0]) - Math.PI / 2;
  const mirrored = -side * 0.6 * Math.cos(angle) - Math.sin(angle) < 0;
  const { fingers, gaps, thumb } = hands[shown];
  return at(
    wrist[0],
    wrist[1],
    shape('M-4.2-3C-5.2 2-5.4 5-4.8 8H5C5.6 5 5.2 2 4.2-3Z', tone.plain) +
      stroke(fingers, tone.plain, 3) +
      (gaps && stroke(gaps, tone.shade, 0.6)) +
      stroke(thumb, tone.plain, 3.4),
    { turn: (angle * 180) / Math.PI, mirrored },
  );
}

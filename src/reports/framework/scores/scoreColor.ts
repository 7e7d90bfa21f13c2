import { Colors } from '../../../foundation/theme/Colors';

/** Scores run from 0 to 10. None, and -1 in its place, means that the result is locked or missing. */
export const isKnown = (value: number | null | undefined): value is number => typeof value === 'number' && value >= 0;

const colours: Partial<Record<number, readonly [low: string, middle: string, high: string]>> = {
  '1': [Colors.risk, Colors.medium, Colors.good],
  '-1': [Colors.good, Colors.medium, Colors.risk],
};
const neutral = [Colors.medium1, Colors.medium2, Colors.medium3] as const;

/** The colour of a score. Direction: 1 a high score is good, -1 a low one, anything else neither. */
export function scoreColor(score: number | null | undefined, direction = 0): string {
  if (!isKnown(score)) return Colors.darkGray;
  const [low, middle, high] = colours[direction] ?? neutral;
  if (score < 4) return low;
  return score < 6 ? middle : high;
}

import { Colors } from '../../foundation/theme/Colors';
import { knownValue } from './resultValue';

/** Scores run from 0 to this. */
export const TOP_SCORE = 10;

const colours: Partial<Record<number, readonly [low: string, middle: string, high: string]>> = {
  '1': [Colors.risk, Colors.medium, Colors.good],
  '-1': [Colors.good, Colors.medium, Colors.risk],
};
const neutral = [Colors.medium1, Colors.medium2, Colors.medium3] as const;

/** The colour of a score. Direction: 1 a high score is good, -1 a low one, anything else neither. */
export function scoreColor(score: number | null | undefined, direction = 0): string {
  const known = knownValue(score, TOP_SCORE);
  if (known === undefined) return Colors.darkGray;
  const [low, middle, high] = colours[direction] ?? neutral;
  if (known < 4) return low;
  return known < 6 ? middle : high;
}

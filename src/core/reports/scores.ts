import { Colors } from '../../foundation/theme/Colors';
import { knownValue } from './values';

/** Scores run from 0 to this. */
export const TOP_SCORE = 10;

const below = (end: number) => (score: number) => score < end;
const upTo = (end: number) => (score: number) => score <= end;

/**
 * Where a score stops being low, middle, high. The limits differ because the pages do: a risk of 4 is green as a figure,
 * and in the middle wherever colours tell how good a result is.
 */
const bands = {
  /** Colours of results and traits, on cards, curves and their pages. */
  result: [below(4), below(6)],
  /** The figure of a risk in its report. */
  riskFigure: [upTo(4), below(6)],
  /** A risk in words, on the card of a person's profile. */
  riskWords: [below(3), below(4), below(6), below(7)],
  /** The chart of somebody's potentials. */
  potential: [below(4), upTo(6)],
  /** What is told in halves: the curve of a cancer, the lines of a baby's report, the bars of a category. */
  half: [below(5)],
} as const;

/** The choice for the band of a score, from the lowest on; nothing when there is no score. */
export function inBand<T>(page: keyof typeof bands, score: unknown, choices: readonly T[]): T | undefined {
  const known = knownValue(score, TOP_SCORE);
  if (known === undefined) return undefined;
  const band = bands[page].findIndex((holds) => holds(known));
  return choices.at(band);
}

const colours: Partial<Record<number, readonly [low: string, middle: string, high: string]>> = {
  '1': [Colors.risk, Colors.medium, Colors.good],
  '-1': [Colors.good, Colors.medium, Colors.risk],
};
const neutral = [Colors.medium1, Colors.medium2, Colors.medium3] as const;

/** The colour of a score. Direction: 1 a high score is good, -1 a low one, anything else neither. */
export const scoreColor = (score: number | null | undefined, direction = 0): string =>
  inBand('result', score, colours[direction] ?? neutral) ?? Colors.darkGray;

/** The colour of a risk score that stands as a figure. */
export const riskScoreColor = (score: number | undefined): string =>
  inBand('riskFigure', score, [Colors.greenApple, Colors.gray20, '#FC1553']) ?? Colors.darkGray;

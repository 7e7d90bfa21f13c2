import { Colors } from '../../foundation/theme/Colors';
import { knownValue } from './resultValue';
import { TOP_SCORE } from './scoreColor';

/** The colour of a risk score that stands as a figure. */
export function riskScoreColor(score: number | undefined): string {
  const known = knownValue(score, TOP_SCORE);
  if (known === undefined) return Colors.darkGray;
  if (known <= 4) return Colors.greenApple;
  return known < 6 ? Colors.gray20 : '#FC1553';
}

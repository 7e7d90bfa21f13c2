import type { TextKey } from '../../foundation/texts/keys';
import { Colors } from '../../foundation/theme/Colors';
import { knownValue } from './resultValue';
import { TOP_SCORE } from './scoreColor';

const bands: readonly [below: number, key: TextKey, colour: string][] = [
  [3, 'genetic_profiles.low_risk', Colors.greenApple],
  [4, 'genetic_profiles.slightly_lower_risk', Colors.greenApple],
  [6, 'genetic_profiles.normal', Colors.lightBlue],
  [7, 'genetic_profiles.slightly_higher_risk', Colors.pathogenicColor],
  [Number.POSITIVE_INFINITY, 'genetic_profiles.high_risk', Colors.pathogenicColor],
];

/** A risk score in words; nothing when there is none, which reads "?". */
export function riskWords(score: number | undefined): { key: TextKey; colour: string } | undefined {
  const known = knownValue(score, TOP_SCORE);
  const band = known === undefined ? undefined : bands.find(([below]) => known < below);
  return band && { key: band[1], colour: band[2] };
}

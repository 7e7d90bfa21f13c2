import { findingOf } from '../../../core/reports/findings';
import type { Trait } from '../../../core/reports/records';
import { averageRisk, riskScore } from '../../../core/reports/risks';
import { inBand, TOP_SCORE } from '../../../core/reports/scores';
import { knownValue } from '../../../core/reports/values';
import { traitsType } from '../../../foundation/constants/reports';
import { MISSING_TEXT } from '../../../foundation/formats/missing';
import type { TextKey } from '../../../foundation/texts/keys';
import { Colors } from '../../../foundation/theme/Colors';

export interface TraitCardSource {
  trait: Trait;
  /** A report that waits to be unlocked: what it would tell is counted, not shown. */
  isUnlock?: boolean;
  isLock?: boolean;
  /** The trait stands for a whole report on a risk. */
  category?: boolean;
}

const { GENERIC, PERSONALITY, CANCER, ASIAN_FLUSH, RISK_SCORE } = traitsType;

export const kindOf = ({ category }: Trait): number => category?.trait_type ?? GENERIC;

export const isLocked = ({ trait, isLock, category }: TraitCardSource): boolean =>
  Boolean(isLock || trait.isLocked || (category && !trait.test_report));

/** Missing as long as it isn't known, or not for this reader. */
export function scoreOf(source: TraitCardSource): number | undefined {
  const { trait, category, isUnlock } = source;
  if (isUnlock || isLocked(source)) return undefined;
  return category
    ? knownValue(trait.test_report ? riskScore(trait.test_report) : undefined)
    : knownValue(trait.result_score, TOP_SCORE);
}

const words: readonly { key: TextKey; colour: string }[] = [
  { key: 'genetic_profiles.low_risk', colour: Colors.greenApple },
  { key: 'genetic_profiles.slightly_lower_risk', colour: Colors.greenApple },
  { key: 'genetic_profiles.normal', colour: Colors.lightBlue },
  { key: 'genetic_profiles.slightly_higher_risk', colour: Colors.pathogenicColor },
  { key: 'genetic_profiles.high_risk', colour: Colors.pathogenicColor },
];

/** Below the name of a risk; nothing when it has no score, which reads "?". */
export const riskLine = (source: TraitCardSource) => inBand('riskWords', scoreOf(source), words);

export interface Tint {
  colour: string;
  /** Of the shadow. */
  opacity: number;
}

const bad: Tint = { colour: '#ffeaef', opacity: 0.3 };
const average: Tint = { colour: '#19bbec', opacity: 0.11 };
const good: Tint = { colour: '#e9f8e5', opacity: 0.3 };

const unknown: Tint = { colour: '#ededed', opacity: 0.3 };

/** What the card's edge tells of the result. */
export function tintOf(source: TraitCardSource): Tint {
  const { trait, isUnlock, category } = source;
  if (isUnlock || isLocked(source)) return unknown;
  const kind = kindOf(trait);
  if (category || kind === GENERIC || kind === RISK_SCORE || kind === PERSONALITY) {
    // Of a risk a low score is the good one; of a result the service says which
    if (!category && trait.higher_is_better === undefined) return unknown;
    const isHighGood = !category && trait.higher_is_better === 1;
    const tints = isHighGood ? [bad, average, good] : [good, average, bad];
    return inBand('result', scoreOf(source), tints) ?? unknown;
  }
  const isFound = findingOf(trait) === 'found';
  if (kind === ASIAN_FLUSH) return isFound ? { colour: Colors.riskColor, opacity: 0.3 } : unknown;
  return kind === CANCER && isFound ? bad : unknown;
}

/** The average lifetime risk, in words. */
export function lifetimeRisk(trait: Trait, gender: number | undefined): string {
  const risk = averageRisk(trait.category, gender);
  return risk === undefined ? MISSING_TEXT : `${risk}%`;
}

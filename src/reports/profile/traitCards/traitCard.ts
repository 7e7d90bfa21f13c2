import { averageRisk } from '../../../core/reports/averageRisk';
import { findingOf } from '../../../core/reports/findingOf';
import type { Trait } from '../../../core/reports/records';
import { knownValue } from '../../../core/reports/resultValue';
import { riskScore } from '../../../core/reports/riskScore';
import { riskWords } from '../../../core/reports/riskWords';
import { TOP_SCORE } from '../../../core/reports/scoreColor';
import { type Tint, traitTint } from '../../../core/reports/traitTint';
import { traitsType } from '../../../foundation/constants/reports';
import { MISSING_TEXT } from '../../../foundation/formats/missing';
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

/** Below the name of a risk. */
export const riskLine = (source: TraitCardSource) => riskWords(scoreOf(source));

const unknown: Tint = traitTint(undefined);

/** What the card's edge tells of the result. */
export function tintOf(source: TraitCardSource): Tint {
  const { trait, isUnlock, category } = source;
  if (isUnlock || isLocked(source)) return unknown;
  const kind = kindOf(trait);
  if (category || kind === GENERIC || kind === RISK_SCORE || kind === PERSONALITY) {
    return traitTint(scoreOf(source), category ? -1 : trait.higher_is_better);
  }
  const isFound = findingOf(trait) === 'found';
  if (kind === ASIAN_FLUSH) return isFound ? { colour: Colors.riskColor, opacity: 0.3 } : unknown;
  return kind === CANCER && isFound ? { colour: '#ffeaef', opacity: 0.3 } : unknown;
}

/** The average lifetime risk, in words. */
export function lifetimeRisk(trait: Trait, gender: number | undefined): string {
  const risk = averageRisk(trait.category, gender);
  return risk === undefined ? MISSING_TEXT : `${risk}%`;
}

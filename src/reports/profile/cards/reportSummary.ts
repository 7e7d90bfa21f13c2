import { findingOf, isFlush, variantLine } from '../../../core/reports/findings';
import type { TestReport, Trait } from '../../../core/reports/records';
import { scoreColor, TOP_SCORE } from '../../../core/reports/scores';
import { knownValue } from '../../../core/reports/values';
import { ReportClass, traitsType, Values } from '../../../foundation/constants/reports';
import type { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';

interface Summary {
  text: string;
  colour: string;
}

type Words = Pick<ReturnType<typeof useTexts>, 't'>;

const UNKNOWN = '?';

const palette = {
  protective: Colors.greenApple,
  harmful: Colors.riskColor,
  pathogenic: Colors.pathogenicColor,
} as const;
const kinds = Object.keys(palette) as (keyof typeof palette)[];

export const isRiskScore = ({ service }: TestReport): boolean => service?.type === ReportClass.RISK_SCORE_CLASS;

const diabetes: (number | undefined)[] = [Values.T_DIABETES, Values.T_K_DIABETES];
export const isDiabetes = ({ service }: TestReport): boolean => diabetes.includes(service?.score_mapper_id);

/** Traits that are a finding or none, without a score. */
export const isFinding = ({ category }: Trait): boolean =>
  category?.trait_type === traitsType.CANCER || isFlush(category);

/** The trait whose turn it is. A result of nobody knows what says nothing. */
export function traitAt({ traits = [] }: TestReport, turn: number): Trait | undefined {
  const trait = traits[turn % traits.length];
  return trait?.category?.name ? trait : undefined;
}

function variantSummary(report: TestReport, turn: number, { t }: Words): Summary | undefined {
  const kind = kinds[turn % kinds.length];
  if (!kind) return undefined;
  const { key, shown, colour } = variantLine(kind, report, palette);
  return { text: t(key, { value: shown }), colour };
}

const findings = {
  found: { key: 'homepage.pathogenic', colour: Colors.pathogenicColor },
  none: { key: 'homepage.no_pathogenic', colour: Colors.greenApple },
} as const;
/** As its report calls it: nobody falls ill from flushing. */
const flushFindings = {
  found: { key: 'test_report.af_harmful_variant', colour: Colors.riskColor },
  none: { key: 'test_report.af_no_harmful_result', colour: Colors.greenApple },
} as const;

function findingSummary(trait: Trait, isVietnamese: boolean, { t }: Words): Summary {
  const name = trait.category?.name ?? '';
  const gap = name.length > (isVietnamese ? 12 : 18) ? '\n' : ' ';
  const finding = findingOf(trait);
  if (finding === 'unknown') return { text: `${name}:${gap}${UNKNOWN}`, colour: Colors.darkGray };
  const { key, colour } = (isFlush(trait.category) ? flushFindings : findings)[finding];
  return { text: `${name}:${gap}${t(key)}`, colour };
}

function scoreSummary({ category, genetic_standing, bell_curve_data, higher_is_better }: Trait): Summary {
  const name = category?.name ?? '';
  const standing = String(genetic_standing?.TITLE ?? '');
  const score = bell_curve_data?.DATA_POINT;
  const colour = scoreColor(score, higher_is_better);
  if (knownValue(score, TOP_SCORE) === undefined) return { text: `${name}: ${UNKNOWN}`, colour };
  if (!standing.includes('%')) return { text: name, colour };
  return { text: `${name}:${standing.length + name.length > 34 ? '\n' : ' '}${standing}`, colour };
}

/** What a card tells of its report at this turn; locked and missing results read as such. */
export function reportSummary(report: TestReport, turn: number, isVietnamese: boolean, words: Words) {
  if (isRiskScore(report)) return variantSummary(report, turn, words);
  const trait = traitAt(report, turn);
  if (!trait) return undefined;
  return isFinding(trait) ? findingSummary(trait, isVietnamese, words) : scoreSummary(trait);
}

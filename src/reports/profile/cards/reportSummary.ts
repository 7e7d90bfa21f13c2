import type { TestReport, Trait, VariantCounts } from '../../../core/reports/records';
import { ReportClass, traitsType, Values } from '../../../foundation/constants/reports';
import type { useFormats } from '../../../foundation/formats/useFormats';
import type { TextKey } from '../../../foundation/texts/keys';
import type { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { isKnown, scoreColor } from '../../framework/scores/scoreColor';

export interface Summary {
  text: string;
  colour: string;
}

type Words = Pick<ReturnType<typeof useTexts>, 't'> & Pick<ReturnType<typeof useFormats>, 'pluralizeString'>;

const UNKNOWN = '?';

const variantLines: readonly [count: keyof VariantCounts, one: TextKey, many: TextKey, colour: string][] = [
  [
    'rsc_protective_variants_count',
    'test_report.protective_variant',
    'test_report.protective_variants',
    Colors.greenApple,
  ],
  ['rsc_increased_risk_variants_count', 'diabetes.harmful_variant', 'diabetes.harmful_variants', Colors.riskColor],
  [
    'rsc_likely_pathogenic_variants_count',
    'test_report.likely_pathogenic_variant',
    'test_report.likely_pathogenic_variants',
    Colors.pathogenicColor,
  ],
];

export const isRiskScore = ({ service }: TestReport): boolean => service?.type === ReportClass.RISK_SCORE_CLASS;

const diabetes: (number | undefined)[] = [Values.T_DIABETES, Values.T_K_DIABETES];
export const isDiabetes = ({ service }: TestReport): boolean => diabetes.includes(service?.score_mapper_id);

/** Traits that are a finding or none, without a score. */
export const isFinding = ({ category }: Trait): boolean =>
  category?.trait_type === traitsType.CANCER || category?.trait_type === traitsType.ASIAN_FLUSH;

/** The trait whose turn it is. */
export const traitAt = ({ traits = [] }: TestReport, turn: number): Trait | undefined => traits[turn % traits.length];

function variantSummary(report: TestReport, turn: number, { pluralizeString }: Words): Summary | undefined {
  const line = variantLines[turn % variantLines.length];
  if (!line) return undefined;
  const [name, one, many, colour] = line;
  const count = report[name];
  return isKnown(count)
    ? { text: pluralizeString(count, one, many), colour }
    : { text: pluralizeString(undefined, one, many, {}, UNKNOWN), colour: Colors.darkGray };
}

function findingSummary({ category, has_mutation: hasMutation }: Trait, isVietnamese: boolean, { t }: Words): Summary {
  const name = category?.name ?? '';
  const gap = name.length > (isVietnamese ? 12 : 18) ? '\n' : ' ';
  if (typeof hasMutation !== 'boolean') return { text: `${name}:${gap}${UNKNOWN}`, colour: Colors.darkGray };
  return hasMutation
    ? { text: `${name}:${gap}${t('homepage.pathogenic')}`, colour: Colors.pathogenicColor }
    : { text: `${name}:${gap}${t('homepage.no_pathogenic')}`, colour: Colors.greenApple };
}

function scoreSummary({ category, genetic_standing, bell_curve_data, higher_is_better }: Trait): Summary {
  const name = category?.name ?? '';
  const standing = genetic_standing?.TITLE ?? '';
  const score = bell_curve_data?.DATA_POINT;
  const colour = scoreColor(score, higher_is_better);
  if (!isKnown(score)) return { text: `${name}: ${UNKNOWN}`, colour };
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

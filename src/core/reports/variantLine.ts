import type { TextKey } from '../../foundation/texts/keys';
import { Colors } from '../../foundation/theme/Colors';
import { countText } from './countText';
import type { VariantCounts } from './records';
import { knownValue, resultValue } from './resultValue';

export type VariantKind = 'pathogenic' | 'harmful' | 'increased' | 'protective' | 'uncertain' | 'vus';

export interface VariantLine {
  /** Takes `shown` as its `value`. */
  key: TextKey;
  shown: string;
  /** Of the figure. */
  colour: string;
}

type Keys = readonly [one: TextKey, many: TextKey];

const pathogenic: Keys = ['test_report.pathogenic_variant', 'test_report.pathogenic_variants'];
const likely: Keys = ['test_report.likely_pathogenic_variant', 'test_report.likely_pathogenic_variants'];
const either: Keys = ['test_report.pathogenic_variant_or_likely', 'test_report.pathogenic_variant_or_likely'];

const others: Record<Exclude<VariantKind, 'pathogenic'>, readonly [count: keyof VariantCounts, keys: Keys]> = {
  harmful: ['rsc_increased_risk_variants_count', ['diabetes.harmful_variant', 'diabetes.harmful_variants']],
  increased: [
    'rsc_increased_risk_variants_count',
    ['test_report.increased_risk_variant', 'test_report.increased_risk_variants'],
  ],
  protective: ['rsc_protective_variants_count', ['test_report.protective_variant', 'test_report.protective_variants']],
  uncertain: [
    'rsc_uncertain_significance_variants_count',
    ['test_report.uncertain_significance_variant', 'test_report.uncertain_significance_variants'],
  ],
  vus: [
    'rsc_uncertain_significance_variants_count',
    ['test_report.vus_variant_value', 'test_report.vus_variant_value'],
  ],
};

function pathogenicCounted(counts: VariantCounts): [count: unknown, keys: Keys] {
  const { rsc_pathogenic_variants_count: certain, rsc_likely_pathogenic_variants_count: probable } = counts;
  if ([certain, probable].some((count) => resultValue(count).is === 'locked')) return [-1, pathogenic];
  const [found, foundLikely] = [knownValue(certain), knownValue(probable)];
  if (found && foundLikely) return [found + foundLikely, either];
  return foundLikely ? [foundLikely, likely] : [found, pathogenic];
}

function counted(kind: VariantKind, counts: VariantCounts): [count: unknown, keys: Keys] {
  if (kind === 'pathogenic') return pathogenicCounted(counts);
  const [name, keys] = others[kind];
  // The service leaves out this one count when there are none
  const none = name === 'rsc_uncertain_significance_variants_count' ? 0 : undefined;
  return [counts[name] ?? none, keys];
}

/** How many variants of a kind were found, as a sentence. The palette has the colours of the page. */
export function variantLine(
  kind: VariantKind,
  counts: VariantCounts,
  palette: { [Kind in VariantKind]?: string } = {},
): VariantLine {
  const [count, [one, many]] = counted(kind, counts);
  return {
    key: count === 1 ? one : many,
    shown: countText(count),
    colour: (resultValue(count).is === 'known' && palette[kind]) || Colors.darkGray,
  };
}

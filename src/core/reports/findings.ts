import { asianFlushType, ReportClass, traitsType } from '../../foundation/constants/reports';
import { arrayFormat } from '../../foundation/formats/lists';
import type { TextKey } from '../../foundation/texts/keys';
import { Colors } from '../../foundation/theme/Colors';
import type { GeneItem, ResultCategory, TestReport, Trait, VariantCounts } from './records';
import { countText, knownValue, resultValue } from './values';
import { genesOf, variantsOf } from './variants';

/** Pathogenic and likely pathogenic variants together; -1 when locked. Half of a total is none. */
export function pathogenicCount(counts: VariantCounts): number | undefined {
  const { rsc_pathogenic_variants_count: certain, rsc_likely_pathogenic_variants_count: probable } = counts;
  if ([certain, probable].some((count) => resultValue(count).is === 'locked')) return -1;
  const [found, likely] = [knownValue(certain), knownValue(probable)];
  return found === undefined || likely === undefined ? undefined : found + likely;
}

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

/** What is counted: a report or its card. */
type Counted = VariantCounts & Pick<TestReport, 'rsc_detail_items'>;

function pathogenicCounted(counts: VariantCounts): [count: unknown, keys: Keys] {
  const sum = pathogenicCount(counts);
  if (sum === -1) return [sum, pathogenic];
  const found = knownValue(counts.rsc_pathogenic_variants_count);
  const foundLikely = knownValue(counts.rsc_likely_pathogenic_variants_count);
  if (found && foundLikely) return [sum, either];
  // Each kind can be counted by itself, but there are none only if neither kind was found
  return foundLikely ? [foundLikely, likely] : [found || sum, pathogenic];
}

function counted(kind: VariantKind, report: Counted): [count: unknown, keys: Keys] {
  if (kind === 'pathogenic') return pathogenicCounted(report);
  const [name, keys] = others[kind];
  // The service leaves out this one count when there are none, which its list then shows unless all is locked
  const hasNone =
    name === 'rsc_uncertain_significance_variants_count' &&
    report.rsc_detail_items !== undefined &&
    pathogenicCount(report) !== -1 &&
    !variantsOf('uncertain', report.rsc_detail_items).length;
  return [report[name] ?? (hasNone ? 0 : undefined), keys];
}

/** How many variants of a kind were found, as a sentence. The palette has the colours of the page. */
export function variantLine(
  kind: VariantKind,
  report: Counted,
  palette: { [Kind in VariantKind]?: string } = {},
): VariantLine {
  const [count, [one, many]] = counted(kind, report);
  return {
    key: count === 1 ? one : many,
    shown: countText(count),
    colour: (resultValue(count).is === 'known' && palette[kind]) || Colors.darkGray,
  };
}

export interface VariantKinds {
  pathogenic?: number;
  harmful?: number;
  protective?: number;
}

/** The kind of variant that a result is named after; nothing as long as a count that could outrank it isn't known. */
export function strongest(counts: VariantKinds): keyof VariantKinds | undefined {
  const pathogenic = knownValue(counts.pathogenic);
  const harmful = knownValue(counts.harmful);
  const protective = knownValue(counts.protective);
  if (pathogenic) return 'pathogenic';
  if (pathogenic === undefined || harmful === undefined || protective === undefined) return undefined;
  if (harmful >= protective) return harmful ? 'harmful' : undefined;
  return 'protective';
}

/** Flushing is a finding, too, but no cancer. */
export const isFlush = (category: ResultCategory | undefined): boolean =>
  category?.trait_type === traitsType.ASIAN_FLUSH || category?.score_mapper_id === 'AsianFlush';

type Found = Pick<Trait, 'has_mutation' | 'variant_count' | 'asian_flush_status' | 'isLocked' | 'gene_items'> & {
  locked?: boolean;
};

/** Whether a variant was found for one cancer, or for Asian flush. */
export function findingOf(item: Found): 'found' | 'none' | 'unknown' {
  if (item.locked || item.isLocked) return 'unknown';
  const { has_mutation: hasMutation, asian_flush_status: flush } = item;
  const count = knownValue(item.variant_count?.PL);
  const hasGene = arrayFormat(item.gene_items).some(({ has_mutation }) => has_mutation);
  if (hasMutation === true || hasGene || count || flush === asianFlushType.positive) return 'found';
  return hasMutation === false || count === 0 || flush === asianFlushType.negative ? 'none' : 'unknown';
}

/**
 * The genes behind a finding by their result. Nothing as long as a variant may be missing among them: only then can a
 * sentence speak of "the others".
 */
export function genesByResult(items: GeneItem[] | undefined): { found: string[]; clear: string[] } | undefined {
  const genes = arrayFormat(items);
  const found = genesOf(genes.filter(({ has_mutation }) => has_mutation));
  const isWhole = genes.every(({ gene, has_mutation }) => gene?.code && has_mutation !== undefined);
  return found.length && isWhole ? { found, clear: genesOf(genes).filter((code) => !found.includes(code)) } : undefined;
}

export type Verdict = 'positive' | 'negative' | 'unknown';

/** Whether a cancer report has found anything: one sign is enough for that, and nothing found needs all of them. */
export function verdictOf(report: TestReport): Verdict {
  const { rsc_pathogenic_variants_count: certain, rsc_likely_pathogenic_variants_count: likely } = report;
  if (knownValue(certain) || knownValue(likely)) return 'positive';
  const count = pathogenicCount(report);
  if (count === -1) return 'unknown';
  const finding = report.test_sections?.[0]?.health_test_items?.[0];
  if (finding?.has_mutation === true || variantsOf('pathogenic', report.rsc_detail_items).length) return 'positive';
  const isExamined = report.service?.type === ReportClass.CANCER_CLASS || finding !== undefined;
  return count === 0 && isExamined ? 'negative' : 'unknown';
}

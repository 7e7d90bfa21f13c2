import type { LoadedRecord } from '../../../components/loading/Loaded';
import type { Discovery, GeneItem, Highlight, Trait } from '../../../core/reports/records';
import { traitsType } from '../../../foundation/constants/reports';
import { plainText } from '../../../foundation/html/parseHtml';
import type { TextKey } from '../../../foundation/texts/keys';
import { Colors } from '../../../foundation/theme/Colors';
import { readable } from '../../../foundation/theme/readable';
import { type DefinitionContent, inLanguage } from '../definition/definitionContent';

/** Which trait a page is about. A highlight of a report has an id of its own. */
export function traitAsked(item: Trait | Highlight) {
  const { trait_id, trait_type, score_mapper_id }: Highlight = item;
  return {
    id: trait_id ?? item.id,
    type: item.category?.trait_type ?? trait_type ?? traitsType.GENERIC,
    code: item.category?.score_mapper_id ?? score_mapper_id,
    name: item.category?.name ?? item.name ?? '',
  };
}

/** The first lines of a definition, without its markup. */
export const definitionTeaser = ({ LIST_CONTENT = [] }: DefinitionContent, language: string): string =>
  plainText(LIST_CONTENT.map((block) => inLanguage(block, 'CONTENT', language) ?? '').join('')).replace(/[\r\n]+/g, '');

/** The findings, each with the trait that its card names. */
export const discoveriesOf = (trait: Trait): Discovery[] =>
  (trait.result_recommendations ?? []).map((discovery) => ({ ...discovery, trait }));

interface VariantRow {
  label: TextKey;
  count: 'risk_variants_count' | 'beneficial_variants_count' | 'harmful_variants_count' | 'normal_variants_count';
  colour: string;
  result: GeneItem['result'];
}

export const variantRows: readonly VariantRow[] = [
  {
    label: 'genetic_profiles.risk_variant_found',
    count: 'risk_variants_count',
    colour: Colors.pathogenicColor,
    result: -2,
  },
  {
    label: 'genetic_profiles.beneficial_variants_found',
    count: 'beneficial_variants_count',
    colour: readable(Colors.greenApple),
    result: 1,
  },
  {
    label: 'genetic_profiles.harmful_variants_found',
    count: 'harmful_variants_count',
    colour: readable(Colors.riskColor),
    result: -1,
  },
  {
    label: 'genetic_profiles.normal_variants_found',
    count: 'normal_variants_count',
    colour: Colors.gray20,
    result: 0,
  },
];

const results: Partial<Record<string, { label: TextKey; colour: string }>> = {
  '-2': { label: 'test_report.risk', colour: Colors.pathogenicColor },
  '1': { label: 'test_report.beneficial', colour: readable(Colors.greenApple) },
  '-1': { label: 'test_report.harmful', colour: readable(Colors.riskColor) },
  '0': { label: 'test_report.normal', colour: Colors.gray20 },
};

/** A gene behind a finding, as rich text. What isn't known is left out with its label. */
export function geneOrigin({ gene, result, value, description }: GeneItem, t: (key: TextKey) => string): string {
  const found = results[String(result)];
  const variant = [
    found && `<span style="color: ${found.colour}">${t(found.label)}</span>`,
    value && `${t('test_report.variant')}: ${value}.`,
    gene?.location && `${t('test_report.location')}: ${gene.location}.`,
  ].filter(Boolean);
  return [
    gene?.code && `<b style="font-size: 18px">${gene.code}</b>`,
    gene?.description,
    variant.length > 0 && `<b>${variant.join(' ')}</b>`,
    description,
  ]
    .filter(Boolean)
    .join('<br/>');
}

/** What the page has: when its own load fails, the record of the list that led here, which may lack something. */
export const withListed = <Content>(
  loaded: LoadedRecord<Content>,
  listed: Content | undefined,
): LoadedRecord<Content> =>
  loaded.hasFailed && listed ? { ...loaded, content: listed, hasReloadFailed: true } : loaded;

/*
 * Combines two sources into the page for a found variant: the detail, which is the person's own,
 * and the template, which is written for everybody. FoundCancer draws the table, the summary and
 * the risk bars, then hands over to OtherCancer, which reads the detail, or to WomansCancer, which
 * reads mostly the template. The sections of the detail close the page for each kind. The detail
 * may be absent, so whatever is read from it has to cope with undefined.
 */
import { StyleSheet } from 'react-native';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import HtmlParagraph from '../../../components/richText/HtmlParagraph';
import { NavigationHelper } from '../../../core/navigation/NavigationHelper';
import { genesByResult } from '../../../core/reports/findings';
import type { GeneItem, HealthTestItem, OverviewTemplate } from '../../../core/reports/records';
import { averageRisk } from '../../../core/reports/risks';
import { fitEthnicity, templateSuffix } from '../../../core/reports/templates';
import { useTemplate } from '../../../core/reports/useTemplate';
import { genesOf } from '../../../core/reports/variants';
import { AnalyticTracking } from '../../../foundation/constants/analytics';
import { gender as Gender } from '../../../foundation/constants/persons';
import { arrayFormat } from '../../../foundation/formats/lists';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import RiskBar from '../../risk/lifetimeRisk/RiskBar';
import type { FindingKind } from './findingRules';
import { GeneNames, GeneRows, Part, paragraphs } from './parts';
import References from './References';

interface Props {
  /**
   * Flush is left out because CancerHealthCareDetail has given it to FlushFinding before it gets
   * here; the type makes the compiler hold callers to that.
   */
  kind: Exclude<FindingKind, 'flush'>;
  item: HealthTestItem;
  /** Absent when it couldn't be had: the texts tell what they can. */
  detail?: HealthTestItem;
  template?: OverviewTemplate;
  gender?: number;
  ethnicity?: number;
  /** The product code. */
  product?: number;
}

/** Of women in Asia, and of those among them who carry a variant in BRCA1. */
const WOMEN = { average: 12.9, withVariant: 53.7 };

interface Titled {
  TITLE?: string;
  CONTENT?: string;
}

/**
 * The outer title and content introduce the whole block; each entry of TYPE_QUESTIONS becomes a
 * paragraph with its own title.
 */
interface Questions extends Titled {
  TYPE_QUESTIONS?: { TITLE?: string; QUESTIONS?: string }[];
}

/** A variant that raises the risk of a cancer: what it means, and what to do. */
export default function FoundCancer(props: Props) {
  const { kind, item, detail, template, gender, ethnicity, product } = props;
  const { t, tServer } = useTexts();
  const { text } = useTemplate(template);
  const mutation = template?.GENES_MUTATION as { backgroundColor?: string } | undefined;
  // Keeps the genes marked as mutated; one marked false and one without a result both drop out.
  // The table and the risk bars are drawn from this list, so they agree with each other.
  const found = arrayFormat(detail?.gene_items).filter(({ has_mutation }) => has_mutation);
  // Of breast cancer a template speaks to women or to men
  const isSexKnown = gender === Gender.FEMALE || gender === Gender.MALE;
  // With a known sex the template's summary wins and this one stands in when that is empty. With
  // an unknown sex the order turns round: this one comes first, as the template may address the
  // wrong sex.
  const ownSummary = detail?.overall_result;
  // The category of the detail goes before that of the list item, which is the fallback when there
  // is no detail. The result is compared with undefined further down, so an average of 0 would
  // still get its bar.
  const average = averageRisk(detail?.category ?? item.category, gender, product);

  // The bars depend on the kind. For womansBreast they are the fixed 12.9, plus 53.7 if BRCA1 is
  // among the found genes. For cervical it is the average alone. For other it is the average and
  // then one bar for each found gene that has a result, so two such genes and a known average make
  // three bars.
  return (
    <>
      <GeneRows
        // The person's own: a template speaks to everybody
        genes={found}
        headColour={mutation?.backgroundColor ?? '#fad2cc'}
        wordsOf={({ gene }) => tServer(gene?.result ?? '')}
      />
      <HtmlParagraph htmlContent={(!isSexKnown && ownSummary) || text('SUMMARY_HARMFUL_') || ownSummary} />
      <Part title={t('test_report.increased_cancer')}>
        {kind === 'womansBreast' ? (
          <>
            <RiskBar label={t('test_report.average_asian_woman')} percent={WOMEN.average} />
            {genesOf(found).includes('BRCA1') && (
              <RiskBar label={t('test_report.asian_woman_with_brca1')} percent={WOMEN.withVariant} />
            )}
          </>
        ) : (
          average !== undefined && <RiskBar label={t('test_report.average_person')} percent={average} />
        )}
        {kind === 'other' &&
          found.map(({ result = '', affect_percentage: risk }, index) =>
            // A risk of nobody knows what is none
            result === '' ? null : <RiskBar key={index} label={String(result)} percent={risk} />,
          )}
      </Part>
      {kind === 'other' ? (
        <OtherCancer detail={detail} />
      ) : (
        <WomansCancer template={template} ethnicity={ethnicity} genes={detail?.gene_items} />
      )}
      {arrayFormat(detail?.info_sections).map(({ name = '', intro, section_contents }, index) => (
        <Part key={index} title={name.toUpperCase()} text={fitEthnicity(intro, ethnicity)}>
          {paragraphs(
            arrayFormat(section_contents).map(({ title, body }) => ({
              title: fitEthnicity(title, ethnicity),
              text: fitEthnicity(body, ethnicity),
            })),
          )}
        </Part>
      ))}
    </>
  );
}

/** What the service has written for this person. */
function OtherCancer({ detail }: { detail?: HealthTestItem }) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  // All genes of the detail, not just the mutated ones: their number stands in the link and the
  // same list goes to the next screen. With none, the link is left out.
  const genes = arrayFormat(detail?.gene_items);
  // It speaks of the others than those in the table
  const others = genesByResult(genes) && detail?.additional_genes_analyzed_text;
  return (
    <>
      <HtmlParagraph htmlContent={detail?.risk_description} containerStyle={styles.text} />
      <Part title={t('test_report.add_genes_analyzed')}>
        {others && <Text style={[Fonts.text16, Fonts.textItalic, styles.italic]}>{others}</Text>}
        {genes.length > 0 && (
          <Touchable
            style={styles.link}
            onPress={() => NavigationHelper.navigate('ReportListOfGenHealth', { gene_items: genes })}
            eventName={AnalyticTracking.CLICK_SHOW_LIST_OF_GENE_ANALYZED}
          >
            <Text style={[Fonts.text16Semi, { color: Colors.cyanBlue }]}>
              {`${t('test_report.show_list_of_genes')} (${genes.length})`}
            </Text>
          </Touchable>
        )}
      </Part>
    </>
  );
}

/**
 * The genes that a test reads beside those in the table, in which this person has no variant. None unless the result of
 * each is known: the sentence above them says that all others are fine.
 */
function otherGenes(template: OverviewTemplate | undefined, items: GeneItem[] | undefined): readonly string[] {
  // Nothing comes back here when the results can't be told for each gene, for instance when one
  // has no has_mutation. An empty list then makes the caller drop the whole part.
  const known = genesByResult(items);
  if (!known) return [];
  const { found, clear } = known;
  // Splits the template's list into names: 'BRCA2, PALB2' gives BRCA2 and PALB2, and a hyphen
  // stays inside its name. A template without names matches nothing and gives null, so the
  // person's own clear genes are used instead.
  const read = String(template?.LIST_ADDITIONAL_GEN_ANALYZED ?? '').match(/[\w-]+/g) ?? clear;
  // One gene of the template without a result for this person empties the list. With BRCA2 clear,
  // a template naming BRCA2 and STK11 gives nothing if STK11 is missing from the items, but BRCA2
  // if STK11 was found: that one already stands in the table.
  return read.every((gene) => found.includes(gene) || clear.includes(gene))
    ? read.filter((gene) => clear.includes(gene))
    : [];
}

/**
 * The genes come from the detail and serve to decide which names may be called harmless; the other
 * texts here need the template alone.
 */
interface WomansProps extends Pick<Props, 'template' | 'ethnicity'> {
  genes?: GeneItem[];
}

/** Breast and cervical cancer have texts of their own. */
function WomansCancer({ template, ethnicity, genes }: WomansProps) {
  const { t, language } = useTexts();
  const { text, list } = useTemplate(template);
  // Read straight from the template, as it is an object and not a text. The suffix of the language
  // has to be added by hand here, which gives a key like QUESTION_EN.
  const questions = template?.[`QUESTION_${templateSuffix(language)}`] as Questions | undefined;
  // Worked out before drawing, because the sentence about harmless genes and the names below it
  // must appear together or not at all.
  const others = otherGenes(template, genes);
  return (
    <>
      <HtmlParagraph htmlContent={text('INCEASED_')} containerStyle={styles.text} />
      {others.length > 0 && (
        <Part title={t('test_report.add_genes_analyzed')} text={text('ADDITIONAL_GENES_ANALYZED_')}>
          <GeneNames names={others.join(', ')} />
        </Part>
      )}
      <Part title={t('test_report.whatDo')}>
        {paragraphs(list<Titled>('LIST_WHAT_CAN_DO_').map(({ TITLE, CONTENT }) => ({ title: TITLE, text: CONTENT })))}
      </Part>
      <Part title={t('test_report.signs')} text={text('SIGNS_SYMPTOMS_')} />
      <Part title={questions?.TITLE ?? ''} text={questions?.CONTENT}>
        {paragraphs(
          arrayFormat(questions?.TYPE_QUESTIONS).map(({ TITLE, QUESTIONS }) => ({ title: TITLE, text: QUESTIONS })),
        )}
      </Part>
      <Part title={text('FACTORS_INCREASE_TITLE_')} text={fitEthnicity(text('FACTORS_INCREASE_CONTENT_'), ethnicity)}>
        {paragraphs(
          list('LIST_FACTOR_INCREASE_MUTATION').map((factor) => ({
            title: text('TITLE_', factor),
            text: text('CONTENT_', factor),
          })),
        )}
      </Part>
      <References template={template} isFound />
    </>
  );
}

/**
 * A minimum height instead of a fixed one lets the link grow when its words wrap.
 */
const styles = StyleSheet.create({
  text: { marginTop: scale(16) },
  italic: { lineHeight: scale(24) },
  link: { minHeight: scale(52), justifyContent: 'center' },
});

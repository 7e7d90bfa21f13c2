/*
 * Draws the part of a trait's page below its score: the findings, the analysed genes with the
 * counts of variants, and the parent category. Everything comes from the one trait record passed
 * in; the only state is whether the list of findings is unfolded. Variants draws one row for each
 * entry of variantRows and leads to the genes behind a count. The last band ends with the heading
 * for the other traits, which the page's list draws below this component.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import HtmlParagraph from '../../../components/richText/HtmlParagraph';
import SectionTitle from '../../../components/titles/SectionTitle';
import { NavigationHelper } from '../../../core/navigation/NavigationHelper';
import type { TestedPerson } from '../../../core/profiles/records';
import type { GeneticCategory, Trait } from '../../../core/reports/records';
import { countText } from '../../../core/reports/values';
import { escapeHtml } from '../../../foundation/html/escapeHtml';
import { useTexts } from '../../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import GenericCategoryItem from '../traitCards/GenericCategoryItem';
import HighlightedDiscoveriesItem from '../traitCards/HighlightedDiscoveriesItem';
import ClippedText from './ClippedText';
import { discoveriesOf, variantRows } from './traitRules';

interface Props {
  trait: Trait;
  /**
   * Stands in for the category's name when the trait's record has none.
   */
  name: string;
  customer?: TestedPerson;
  /**
   * Without it the section on the parent category is left out, heading included.
   */
  parent?: GeneticCategory;
  /** Further traits stand below. */
  hasOthers: boolean;
}

/**
 * How many findings show before the list is unfolded. With 7 findings, 5 appear with the link
 * below them; with exactly 5, all appear and there is no link.
 */
const SHOWN = 5;

/** How the result came about: what was found, in which genes. */
export default function TraitAbout(props: Props) {
  const { trait, customer, parent, hasOthers } = props;
  // Goes from false to true only, since the link disappears once pressed. It starts anew when the
  // component is mounted again, which the keyed list of TraitDetailScreen brings about for another
  // trait.
  const [isExpanded, setExpanded] = useState(false);
  const { t } = useTexts();
  const { Fonts } = useTheme();
  // Escaped because the name is inserted into texts that are then rendered as HTML; a name with an
  // ampersand or an angle bracket would otherwise be read as part of the markup.
  const name = escapeHtml(trait.category?.name ?? props.name);
  // Each finding gets this trait attached, because the card of a finding names the trait it
  // belongs to.
  const discoveries = discoveriesOf(trait);
  // A card's record lists none, whatever was found
  const total = countText(trait.result_recommendations_count ?? trait.result_recommendations?.length);

  // The count sent with the trait goes before the length of its list, and a count of 0 stands as
  // 0, because the fallback applies only to null or undefined. The same total is used in the
  // sentence on findings and in the one on variants.
  return (
    <>
      <View style={styles.band}>
        <SectionTitle title={t('genetic_profiles.discoveries')} place="report" />
        {Boolean(trait.overall_result) && <ClippedText lines={3}>{trait.overall_result}</ClippedText>}
        <HtmlParagraph
          htmlContent={t('genetic_profiles.a_total_of_genetic_discoveries', { value: total })}
          FontStyle={[Fonts.text14, Fonts.textDimGray]}
          containerStyle={styles.count}
        />
        {(isExpanded ? discoveries : discoveries.slice(0, SHOWN)).map((discovery) => (
          <HighlightedDiscoveriesItem key={discovery.id} data={discovery} customer={customer} />
        ))}
        {!isExpanded && discoveries.length > SHOWN && (
          <Touchable style={styles.more} onPress={() => setExpanded(true)}>
            <Text style={[Fonts.text16Semi, styles.link]}>{t('show_more')}</Text>
            <Image source={Images.IC_COLLAPSE_DOWN} tintColor={Colors.janitor} />
          </Touchable>
        )}
      </View>
      <View style={styles.white}>
        <SectionTitle title={t('genetic_profiles.genetic_analysis')} place="report" />
        <HtmlParagraph
          htmlContent={t('genetic_profiles.genes_were_analyzed_to_determine', {
            value: countText(trait.category?.no_of_gene_analyzed),
            name,
          })}
        />
        <Text role="heading" aria-level={3} style={[Fonts.text18Semi, styles.subtitle]}>
          {t('genetic_profiles.notable_variants')}
        </Text>
        <HtmlParagraph htmlContent={t('genetic_profiles.variants_ware_found_that_directly', { value: total, name })} />
        <Variants trait={trait} />
      </View>
      <View style={styles.band}>
        {parent && (
          <>
            <SectionTitle title={t('genetic_profiles.parent_category')} place="report" />
            <HtmlParagraph
              htmlContent={t('genetic_profiles.trait_belongs_to_the_following_category', { name })}
              containerStyle={styles.count}
            />
            <GenericCategoryItem data={parent} />
          </>
        )}
        {hasOthers && <SectionTitle title={t('genetic_profiles.other_traits')} place="report" />}
      </View>
    </>
  );
}

/**
 * Takes the counts and the genes from two separate places in the record, so a row must cope with a
 * count that has no genes listed for it.
 */
function Variants({ trait }: { trait: Trait }) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  return (
    <View style={styles.variants}>
      {variantRows.map(({ label, count: field, colour, result }) => {
        // The row names the field to read, so the count may be absent; it is then shown through
        // countText in the dim colour, as is a count of 0.
        const count = trait[field];
        // Compares strictly with the row's number, so the row for harmful variants takes genes
        // with a result of -1 and leaves those with -2 to the risk row.
        const genes = (trait.gene_items ?? []).filter((gene) => gene.result === result);
        // Needs both a positive count and at least one gene to show. A count of 3 with no matching
        // genes gives false, and so does a count of 0 with genes present.
        const isOpenable = Boolean(count && count > 0 && genes.length);
        // Hands over only the genes of this row, together with the whole trait, so the next screen
        // doesn't have to filter again.
        const open = () =>
          NavigationHelper.navigate('ReportAnalyticScreen', { fromTraitDetail: true, gene_items: genes, item: trait });
        // A row that can't be opened gets no press handler, and its arrow turns transparent
        // instead of being removed. The arrow keeps its width that way, so the counts stay aligned
        // from row to row.
        return (
          <Touchable key={field} style={styles.variant} onPress={isOpenable ? open : undefined}>
            <Text style={[Fonts.text16, styles.label]}>{t(label)}</Text>
            <Text style={[Fonts.text18Bold, { color: count && count > 0 ? colour : Colors.dimGray }]}>
              {countText(count)}
            </Text>
            <Image
              source={Images.IC_ARROW_RIGHT_VARIANT}
              style={[styles.arrow, !isOpenable && styles.unseen]}
              resizeMode="contain"
            />
          </Touchable>
        );
      })}
    </View>
  );
}

/**
 * Spread into both kinds of band, so their contents line up while the background colours still
 * reach the full width.
 */
const side = { paddingHorizontal: percentOfWidth(5) };

const styles = StyleSheet.create({
  band: { ...side, paddingBottom: scale(20), backgroundColor: Colors.azure },
  white: { ...side, paddingBottom: scale(20), backgroundColor: Colors.white },
  count: { marginTop: scale(4), marginBottom: scale(16) },
  more: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: scale(8), height: scale(48) },
  link: { color: Colors.janitor },
  subtitle: { marginTop: scale(20), marginBottom: scale(4) },
  variants: { marginTop: scale(16) },
  variant: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: scale(56),
    borderTopWidth: 1,
    borderTopColor: Colors.whisperGrey,
  },
  label: { flex: 1 },
  arrow: { width: scale(12), height: scale(12), marginLeft: scale(12) },
  unseen: { opacity: 0 },
});

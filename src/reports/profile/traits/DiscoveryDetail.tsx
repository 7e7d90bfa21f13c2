/*
 * Shows one finding as the header of a paged list whose rows are the other findings. The hook
 * turns the route's parameters into two loads, the finding itself and the list of others, and both
 * feed the same scrolling page. Finding draws the header once its record is there, and ends with
 * the heading for the rows that follow it. A press on a row or on the parent trait is handled by
 * the cards themselves.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import PagedList from '../../../components/lists/PagedList';
import Loaded from '../../../components/loading/Loaded';
import { useWindowTitle } from '../../../components/navBar/useWindowTitle';
import Page from '../../../components/page/Page';
import Picture from '../../../components/pictures/Picture';
import HtmlParagraph from '../../../components/richText/HtmlParagraph';
import SectionTitle from '../../../components/titles/SectionTitle';
import type { RouteParams } from '../../../core/navigation/routes';
import type { TestedPerson } from '../../../core/profiles/records';
import type { Discovery } from '../../../core/reports/records';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import HighlightedDiscoveriesItem from '../traitCards/HighlightedDiscoveriesItem';
import TraitItemComponent from '../traitCards/TraitItemComponent';
import { geneBar } from './geneBar';
import { geneOrigin } from './traitRules';
import { useDiscovery } from './useDiscovery';

/** One finding: what it means, what to do, and the genes that it comes from. */
export default function DiscoveryDetail({ route }: NativeStackScreenProps<RouteParams, 'DiscoveryDetail'>) {
  const { customer, item } = route.params;
  const { page, others } = useDiscovery(route.params);
  // There is no title to give until the finding has content, so undefined is passed at first and
  // the result's text later.
  useWindowTitle(page.content?.result);
  // The list can hold the very finding that the page shows, so it is taken out by id. With finding
  // 7 open and rows 7, 8 and 9, the rows 8 and 9 remain; with row 7 alone nothing remains, and the
  // heading for more findings is left out too. Before the finding has content there is no id to
  // compare with.
  const further = others.rows.filter(({ id }) => id !== page.content?.id);

  // The header sits inside the list so that the finding and the rows scroll as one. The tinted
  // ground is applied only once there is content, and the empty View as the loading element keeps
  // the list from drawing an indicator of its own there.
  return (
    <Page bar={geneBar(customer?.name)} hasList>
      <View style={styles.line} />
      <PagedList
        // Another finding takes the place of the former one, and begins at its top
        key={item.id}
        list={others}
        rows={further}
        keyOf={({ id }) => id}
        renderRow={(other) => (
          <View style={styles.side}>
            <HighlightedDiscoveriesItem data={other} customer={customer} />
          </View>
        )}
        header={
          <Loaded page={page}>
            {(discovery) => <Finding discovery={discovery} customer={customer} hasOthers={further.length > 0} />}
          </Loaded>
        }
        loading={<View />}
        toEdge
        style={page.content && styles.ground}
        testID="discovery"
      />
    </Page>
  );
}

interface FindingProps {
  discovery: Discovery;
  customer?: TestedPerson;
  /**
   * Decides on the closing heading, which belongs to the list's rows but is drawn here, as the
   * last thing above them.
   */
  hasOthers: boolean;
}

/**
 * Draws the parts in a fixed order and drops each one whose data is absent, heading included, so
 * no title stands over an empty space.
 */
function Finding({ discovery, customer, hasOthers }: FindingProps) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  // The default applies when gene_items is undefined, so the length check and the map below need
  // no guard of their own for that case.
  const { trait, illustration_present: picture, gene_items: genes = [] } = discovery;
  // Pairs each heading's key with its text, so both sections share one rendering. The const
  // assertion keeps the keys as literal types, which a plain array of strings would lose.
  const texts = [
    ['test_report.interpretation', discovery.description],
    ['test_report.recommendation', discovery.recommendation],
  ] as const;
  return (
    <>
      <View style={styles.finding}>
        <Text style={[Fonts.text14Semi, Fonts.textDimGray]}>{trait?.category?.name}</Text>
        <Text role="heading" aria-level={1} style={Fonts.text24Bold}>
          {discovery.result}
        </Text>
        {Boolean(picture) && <Picture source={picture} style={styles.picture} contentFit="cover" />}
        {texts.map(
          ([title, text]) =>
            Boolean(text) && (
              <View key={title}>
                <SectionTitle title={t(title)} place="report" />
                <HtmlParagraph htmlContent={text} />
              </View>
            ),
        )}
        {genes.length > 0 && <SectionTitle title={t('genetic_profiles.genetic_origin')} place="report" />}
        {genes.map((gene, index) => (
          <View key={gene.id ?? index} style={index > 0 && styles.further}>
            <HtmlParagraph htmlContent={geneOrigin(gene, t)} />
          </View>
        ))}
      </View>
      <View style={styles.side}>
        {trait && (
          <>
            <SectionTitle title={t('genetic_profiles.parent_trait')} place="report" />
            <TraitItemComponent trait={trait} customer={customer} />
          </>
        )}
        {hasOthers && <SectionTitle title={t('genetic_profiles.more_highlights')} />}
      </View>
    </>
  );
}

/**
 * Kept apart from the styles because it is used twice: alone around cards, and spread into the
 * white block of the finding, so that both share the same left and right edges.
 */
const side = { paddingHorizontal: percentOfWidth(5) };

const styles = StyleSheet.create({
  line: { height: 1, backgroundColor: Colors.whisperGrey },
  ground: { backgroundColor: Colors.azure },
  side,
  finding: { ...side, paddingTop: scale(12), paddingBottom: scale(28), backgroundColor: Colors.white },
  picture: { width: '100%', height: 188, marginTop: scale(20), borderRadius: 10 },
  further: {
    marginTop: scale(25),
    paddingTop: scale(25),
    borderTopWidth: 1,
    borderTopColor: Colors.whisperGrey,
  },
});

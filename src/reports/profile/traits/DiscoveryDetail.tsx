import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import List from '../../../components/lists/List';
import ListEnd from '../../../components/lists/ListEnd';
import LoadingComponent from '../../../components/loading/LoadingComponent';
import Wrapper from '../../../components/loading/Wrapper';
import { useWindowTitle } from '../../../components/navBar/useWindowTitle';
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
import GeneBar from './GeneBar';
import { geneOrigin } from './traitRules';
import { useDiscovery } from './useDiscovery';

/** One finding: what it means, what to do, and the genes that it comes from. */
export default function DiscoveryDetail({ route }: NativeStackScreenProps<RouteParams, 'DiscoveryDetail'>) {
  const { customer, item } = route.params;
  const { detail, discovery, others } = useDiscovery(route.params);
  const list = useRef<FlashListRef<Discovery>>(null);
  useWindowTitle(discovery?.result);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another finding begins at its top
  useEffect(() => list.current?.scrollToOffset({ offset: 0, animated: false }), [item.id]);
  const further = others.rows.filter(({ id }) => id !== discovery?.id);

  return (
    <Wrapper paddingHeader>
      <GeneBar person={customer?.name} />
      <View style={styles.line} />
      {discovery && (
        <List
          ref={list}
          data={further}
          renderItem={({ item: other }) => (
            <View style={styles.side}>
              <HighlightedDiscoveriesItem data={other} customer={customer} />
            </View>
          )}
          keyExtractor={({ id }) => String(id)}
          ListHeaderComponent={<Finding discovery={discovery} customer={customer} hasOthers={further.length > 0} />}
          ListFooterComponent={<ListEnd {...others} />}
          onEndReached={others.loadMore}
          onEndReachedThreshold={0.6}
          style={styles.ground}
          testID="discovery"
        />
      )}
      {detail.isLoading && <LoadingComponent />}
    </Wrapper>
  );
}

interface FindingProps {
  discovery: Discovery;
  customer?: TestedPerson;
  hasOthers: boolean;
}

function Finding({ discovery, customer, hasOthers }: FindingProps) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { trait, illustration_present: picture, gene_items: genes = [] } = discovery;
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

import { useRef } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import PagedList from '../../components/lists/PagedList';
import Page from '../../components/page/Page';
import type { SheetHandle } from '../../components/sheet/SheetProps';
import PageTitle from '../../components/titles/PageTitle';
import { useTexts } from '../../foundation/texts/useTexts';
import { Images } from '../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import SuggestionForYouItem from '../suggestions/SuggestionForYouItem';
import TopicSheet from './TopicSheet';
import { useFindings } from './useFindings';

/** All that the family's reports tell to do. */
export default function PersonalizedFindingsScreen() {
  const { t } = useTexts();
  const { Common, Fonts } = useTheme();
  const sheet = useRef<SheetHandle>(null);
  const { topics, topic, choose, list } = useFindings();

  return (
    <Page hasList>
      <View style={styles.side}>
        <PageTitle title={t('homepage.personalized_findings')} style={styles.title} />
        <Touchable
          style={[Common.button.borderView, styles.filter]}
          onPress={() => sheet.current?.open()}
          testID="button-topic"
        >
          <Text nOfLines={1} style={[Fonts.text14, styles.topic]}>
            {topic?.name ?? t('homepage.all_topics')}
          </Text>
          <Image source={Images.IC_COLLAPSE_DOWN} />
        </Touchable>
      </View>
      <PagedList
        list={list}
        keyOf={({ id }) => id}
        renderRow={(item) => (
          <View style={styles.finding}>
            <SuggestionForYouItem item={item} userIssuedReport isPersonalized />
          </View>
        )}
        empty={t('affiliate.empty_lead')}
        toEdge
        contentStyle={styles.list}
        testID="findings"
      />
      <TopicSheet
        sheet={sheet}
        topics={topics}
        selected={topic}
        onSelect={(chosen) => {
          sheet.current?.close();
          choose(chosen);
        }}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: 0 },
  side: { paddingHorizontal: percentOfWidth(5.33), paddingBottom: scale(10) },
  filter: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    maxWidth: '100%',
    height: scale(36),
    marginTop: scale(10),
    paddingHorizontal: scale(12),
    borderRadius: scale(5),
  },
  topic: { flexShrink: 1, marginRight: scale(8) },
  list: { paddingTop: 15 },
  finding: { marginBottom: scale(20) },
});

/*
 * Shows a reading guide, starting from what the route already carries and filling in the rest once
 * `useReadingGuide` has loaded it. A topic's index ties the page together: it names the anchor of
 * the section, and `TopicPicker` hands it back for `goTo` to scroll there. The film stands outside
 * `Loaded`, so it can start before the questions have come. Its failure is kept in `GuideFilm` and
 * takes away the film without touching the text.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import ViewCollapse from '../../../components/choices/ViewCollapse';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import PageScroll from '../../../components/lists/PageScroll';
import Loaded from '../../../components/loading/Loaded';
import Page from '../../../components/page/Page';
import HtmlParagraph from '../../../components/richText/HtmlParagraph';
import SectionTitle from '../../../components/titles/SectionTitle';
import { useAnchors } from '../../../components/titles/useAnchors';
import type { RouteParams } from '../../../core/navigation/routes';
import { useReadingGuide } from '../../../core/reports/loads';
import { arrayFormat } from '../../../foundation/formats/lists';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { Dimens } from '../../../foundation/theme/Dimens';
import { Images } from '../../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import { useIsConnected } from '../../../platform/network/useIsConnected';
import { WebView } from '../../../platform/webView';
import ReportBlocks from '../reportPage/ReportBlocks';
import TopicPicker from './TopicPicker';

/** Explains how to read the reports of a product: a film, and questions by topic. */
export default function QAReportScreen({ route }: NativeStackScreenProps<RouteParams, 'QAReportScreen'>) {
  // The guide as the previous screen knew it. Its title and film stand in until the loaded guide
  // brings its own.
  const { readingGuides } = route.params;
  const { id = '' } = readingGuides;
  const { t } = useTexts();
  const { Common, Fonts } = useTheme();
  const guide = useReadingGuide(id);
  // While the picker is open the round-trip button is not drawn, as both occupy the same corner.
  const [isPicking, pick] = useState(false);
  // Anchors are keyed by the topic's index as a string, so the third topic is '2'. The `ref` of
  // the section and the call of `goTo` have to build the key in the same way.
  const { page, section, goTo } = useAnchors<string>();
  // Both the sections and the picker are drawn from this one list. Filtering or sorting it for
  // just one of them would make a choice lead to the wrong topic.
  const topics = arrayFormat(guide.content?.topics?.data);
  // An empty id in the loaded guide also falls back to the route's, whereas the title falls back
  // only when it is null or undefined. If neither has an id, no film is drawn.
  const video = guide.content?.video_youtube_id || readingGuides.video_youtube_id;

  return (
    <Page title={t('profilePage.how_to_read_report')} bar={{ style: styles.bar }} hasList>
      <PageScroll ref={page} contentContainerStyle={[Common.viewContent, styles.content]}>
        <Text role="heading" aria-level={1} style={Fonts.text24Bold}>
          {guide.content?.title ?? readingGuides.title}
        </Text>
        {Boolean(video) && <GuideFilm id={String(video)} title={readingGuides.title} />}
        <Loaded page={guide} loading={<ReportBlocks isInset blocks={['heading', 'row', 'row', 'row']} />}>
          {() =>
            topics.map(({ title = '', items }, topic) => (
              <View key={topic} ref={section(String(topic))}>
                <SectionTitle title={title} place="report" />
                {arrayFormat(items?.data).map(({ question, answer }, index) => (
                  <ViewCollapse
                    key={index}
                    title={question}
                    style={index > 0 && styles.line}
                    headerStyle={styles.question}
                  >
                    <HtmlParagraph htmlContent={answer} FontStyle={Fonts.textDavyGrey} containerStyle={styles.answer} />
                  </ViewCollapse>
                ))}
              </View>
            ))
          }
        </Loaded>
      </PageScroll>
      {topics.length > 0 && !isPicking && (
        <Touchable
          style={[Common.shadowAround, styles.button]}
          onPress={() => pick(true)}
          accessibilityLabel={t('profilePage.choose_topic')}
          testID="choose-topic"
        >
          <Image source={Images.icon_table} />
        </Touchable>
      )}
      <TopicPicker
        topics={topics.map(({ title }) => title)}
        isOpen={isPicking}
        onClose={() => pick(false)}
        onChoose={(topic) => {
          // The picker closes first, then the page moves to the section whose key comes from the
          // chosen index.
          pick(false);
          goTo(String(topic));
        }}
      />
    </Page>
  );
}

/** By itself, so that it plays on while the page is drawn anew. */
function GuideFilm({ id, title }: { id: string; title?: string }) {
  // Set when the web view reports a failure. The film then gives up its place altogether instead
  // of leaving an empty frame.
  const [hasFailed, fail] = useState(false);
  const isConnected = useIsConnected();
  // A film that failed gets another try when the connection returns. Losing the connection does
  // not hide a film by itself, and a failure while connected lasts until the connection has gone
  // and come back.
  useEffect(() => {
    if (isConnected) fail(false);
  }, [isConnected]);
  // Returning null unmounts the web view, so a later try starts with a new one. It has to stay
  // below the hooks, which must run on every render.
  if (hasFailed) return null;
  return (
    <View style={styles.film}>
      <WebView
        address={`https://www.youtube.com/embed/${encodeURIComponent(id)}?playsinline=1`}
        label={title}
        isFilm
        onFail={() => fail(true)}
      />
    </View>
  );
}

/**
 * Not scaled to the screen, unlike most sizes below, and used for width and height so that the
 * button stays square.
 */
const BUTTON = 45;

/**
 * `button` has the same left and bottom as the card in `TopicPicker`, so the card opens where the
 * button was. Move them together. `line` is given from the second question on, which leaves no
 * border right under the topic's title.
 */
const styles = StyleSheet.create({
  bar: { borderBottomWidth: 1, borderBottomColor: Colors.whisperGrey },
  content: { paddingTop: scale(20) },
  film: { height: 200, marginTop: 20, borderRadius: 10, overflow: 'hidden' },
  question: { minHeight: scale(52), paddingVertical: scale(14) },
  answer: { paddingBottom: scale(14) },
  line: { borderTopWidth: 1, borderTopColor: Colors.whisperGrey },
  button: {
    position: 'absolute',
    left: percentOfWidth(5.3),
    bottom: Dimens.tabBarPaddingBottom + 15,
    width: BUTTON,
    height: BUTTON,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 5,
    backgroundColor: Colors.white,
  },
});

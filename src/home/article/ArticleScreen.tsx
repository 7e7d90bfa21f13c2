import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Loaded from '../../components/loading/Loaded';
import { useTransitionEnd } from '../../components/loading/useTransitionEnd';
import { useWindowTitle } from '../../components/navBar/useWindowTitle';
import Page from '../../components/page/Page';
import ArticlePicture from '../../components/richText/ArticlePicture';
import HtmlParagraph from '../../components/richText/HtmlParagraph';
import ArticleDetailHolder from '../../components/skeletons/ArticleDetailHolder';
import { useNow } from '../../components/useNow';
import { getArticle } from '../../core/content/endpoints';
import type { Article } from '../../core/content/records';
import type { RouteParams } from '../../core/navigation/routes';
import { bodyOf } from '../../core/request/reply';
import { useLoaded } from '../../core/request/useLoaded';
import { useFormats } from '../../foundation/formats/useFormats';
import { plainText } from '../../foundation/html/parseHtml';
import { useTexts } from '../../foundation/texts/useTexts';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

export default function ArticleScreen({ route }: NativeStackScreenProps<RouteParams, 'ArticleDetailScreen'>) {
  const { id } = route.params;
  const { language } = useTexts();
  const article = useLoaded(String(id), async () => bodyOf(await getArticle(id, language))?.data, useTransitionEnd());
  useWindowTitle(plainText(article.content?.title));

  return (
    <Page toEdge>
      <Loaded page={article} loading={<ArticleDetailHolder />}>
        {(content) => (
          <View style={styles.content}>
            <ArticleText {...content} />
          </View>
        )}
      </Loaded>
    </Page>
  );
}

function ArticleText({ title, created_at, featured_image, content }: Article) {
  const { Fonts } = useTheme();
  const { getTimeDisplay } = useFormats();
  const picture = featured_image?.data?.url;
  const date = getTimeDisplay(created_at, useNow(created_at));
  return (
    <>
      {Boolean(title) && (
        <Text style={[Fonts.text22Bold, styles.title]} role="heading" aria-level={1}>
          {plainText(title)}
        </Text>
      )}
      {Boolean(date) && <Text style={[Fonts.text14, Fonts.textDardGray, styles.date]}>{date}</Text>}
      {picture ? <ArticlePicture kind="picture" address={picture} label="" style={styles.picture} /> : null}
      <HtmlParagraph
        // What a browser shows in a line of its own fills the line here
        htmlContent={content?.replaceAll('display: block;', 'flex: 1;')}
        FontStyle={[Fonts.text16, Fonts.lineHeight26]}
        tagsStyles={{
          p: { marginTop: scale(14) },
          figure: { marginTop: scale(22) },
          blockquote: { marginTop: scale(18) },
          h1: { ...Fonts.text24Semi, marginTop: scale(20) },
          h2: { ...Fonts.text22Bold, marginTop: scale(25) },
          h3: { ...Fonts.text20Semi, marginTop: scale(20) },
          big: { ...Fonts.text20, lineHeight: scale(30), marginTop: scale(10) },
        }}
        classesStyles={{ 'wp-caption-text': { width: '100%', textAlign: 'justify' } }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: percentOfWidth(5) },
  title: { marginTop: scale(8) },
  date: { marginTop: scale(8) },
  picture: { marginTop: scale(16), marginBottom: scale(6), borderRadius: scale(8) },
});

import { StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import PageScroll from '../../components/lists/PageScroll';
import LoadingComponent from '../../components/loading/LoadingComponent';
import TryAgain from '../../components/loading/TryAgain';
import { useWindowTitle } from '../../components/navBar/useWindowTitle';
import HtmlParagraph from '../../components/richText/HtmlParagraph';
import { getWebPage } from '../../core/content/endpoints';
import { bodyOf } from '../../core/request/reply';
import { useLoaded } from '../../core/request/useLoaded';
import { plainText } from '../../foundation/html/parseHtml';
import { GlobalStyles } from '../../foundation/theme/GlobalStyles';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

/** A page of our web site, by its number there. */
export default function SitePage({ id }: { id: string }) {
  const { Common, Layout } = useTheme();
  const { content: page, isLoading, reload } = useLoaded(id, async () => bodyOf(await getWebPage(id)));
  useWindowTitle(plainText(page?.title?.rendered));
  if (isLoading) {
    return (
      <View style={Layout.fill}>
        <LoadingComponent style={Common.backgroundReset} />
      </View>
    );
  }
  if (!page) return <TryAgain onPress={reload} />;
  return (
    <PageScroll contentContainerStyle={[Common.viewContent, styles.content]}>
      <Text style={GlobalStyles.text18Bold} role="heading" aria-level={1}>
        {plainText(page.title?.rendered)}
      </Text>
      <HtmlParagraph
        htmlContent={page.content?.rendered}
        FontStyle={GlobalStyles.text14}
        tagsStyles={headings}
        containerStyle={styles.body}
      />
    </PageScroll>
  );
}

const headings = {
  h2: { ...GlobalStyles.text18Bold, lineHeight: scale(24), marginTop: scale(22) },
  h3: { ...GlobalStyles.text14Bold, lineHeight: scale(22), marginTop: scale(14) },
};

const styles = StyleSheet.create({
  content: { paddingTop: scale(8) },
  body: { marginTop: scale(12) },
});

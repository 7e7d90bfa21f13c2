import { StyleSheet } from 'react-native';
import Text from '../../components/elements/Text';
import PageScroll from '../../components/lists/PageScroll';
import Loaded from '../../components/loading/Loaded';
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
  const { Common } = useTheme();
  const page = useLoaded(id, async () => bodyOf(await getWebPage(id)));
  const title = plainText(page.content?.title?.rendered);
  useWindowTitle(title);
  return (
    <PageScroll contentContainerStyle={[Common.viewContent, styles.content]}>
      <Loaded page={page}>
        {({ content }) => (
          <>
            <Text style={GlobalStyles.text18Bold} role="heading" aria-level={1}>
              {title}
            </Text>
            <HtmlParagraph
              htmlContent={content?.rendered}
              FontStyle={GlobalStyles.text14}
              tagsStyles={headings}
              containerStyle={styles.body}
            />
          </>
        )}
      </Loaded>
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

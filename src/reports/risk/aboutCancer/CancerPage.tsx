import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import PageScroll from '../../../components/lists/PageScroll';
import NavBar from '../../../components/navBar/NavBar';
import { useWindowTitle } from '../../../components/navBar/useWindowTitle';
import HtmlParagraph from '../../../components/richText/HtmlParagraph';
import { useTemplate } from '../../../core/reports/useTemplate';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

interface Props {
  /** An entry of a cancer's template. */
  content: object;
  /** Between title and text. */
  banner?: ReactNode;
  children?: ReactNode;
}

/** A page to read about a cancer. */
export default function CancerPage({ content, banner, children }: Props) {
  const { Common, Fonts } = useTheme();
  const { text } = useTemplate(content);
  const title = text('TITLE_');
  const introduction = text('CONTENT_');
  useWindowTitle(title);
  return (
    <View style={styles.page}>
      <NavBar />
      <PageScroll showsVerticalScrollIndicator={false} contentContainerStyle={[Common.viewContent, styles.content]}>
        <Text role="heading" aria-level={1} style={Fonts.text24Bold}>
          {title}
        </Text>
        {banner}
        {introduction !== '' && <HtmlParagraph htmlContent={introduction} containerStyle={styles.text} />}
        {children}
      </PageScroll>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { paddingTop: scale(8) },
  text: { marginTop: scale(12) },
});

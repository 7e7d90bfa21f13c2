import { StyleSheet, type TextStyle } from 'react-native';
import { useWindowTitle } from '../../components/navBar/useWindowTitle';
import HtmlParagraph from '../../components/richText/HtmlParagraph';
import type { TextPage } from '../../core/navigation/params/home';
import { plainText } from '../../foundation/html/parseHtml';
import { Fonts } from '../../foundation/theme/Fonts';
import { GlobalStyles } from '../../foundation/theme/GlobalStyles';
import { scale } from '../../foundation/theme/sizes';

/** One or two texts, each under its heading. */
export default function StaticText({ title, content, subtitle, subcontent }: TextPage) {
  useWindowTitle(plainText(title));
  return (
    <>
      <Heading text={title} level={1} />
      <HtmlParagraph htmlContent={content} />
      <Heading text={subtitle} level={2} />
      <HtmlParagraph htmlContent={subcontent} />
    </>
  );
}

function Heading({ text, level }: { text?: string; level: 1 | 2 }) {
  if (!text) return null;
  return (
    <HtmlParagraph
      htmlContent={`<h${level}>${text}</h${level}>`}
      tagsStyles={headingTags}
      classesStyles={headingClasses}
      containerStyle={[styles.heading, level === 2 && styles.second]}
    />
  );
}

const headingTags = { h1: GlobalStyles.text20Semi, h2: GlobalStyles.text20Semi };
const headingClasses: Record<string, TextStyle> = { subtext: { fontFamily: Fonts.REGULAR_FONT, color: '#3792e3' } };

const styles = StyleSheet.create({
  heading: { marginBottom: scale(12) },
  second: { marginTop: scale(40) },
});

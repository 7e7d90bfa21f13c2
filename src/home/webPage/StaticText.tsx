import { StyleSheet, type TextStyle } from 'react-native';
import HtmlParagraph from '../../components/richText/HtmlParagraph';
import type { TextPage } from '../../core/navigation/params/home';
import { Fonts } from '../../foundation/theme/Fonts';
import { GlobalStyles } from '../../foundation/theme/GlobalStyles';
import { scale } from '../../foundation/theme/sizes';

/** One or two texts, each under its heading. */
export default function StaticText({ title, content, subtitle, subcontent }: TextPage) {
  return (
    <>
      <Heading text={title} />
      <HtmlParagraph htmlContent={content} />
      <Heading text={subtitle} isSecond />
      <HtmlParagraph htmlContent={subcontent} />
    </>
  );
}

function Heading({ text, isSecond }: { text?: string; isSecond?: boolean }) {
  if (!text) return null;
  return (
    <HtmlParagraph
      htmlContent={text}
      FontStyle={GlobalStyles.text20Semi}
      classesStyles={headingClasses}
      containerStyle={[styles.heading, isSecond && styles.second]}
    />
  );
}

const headingClasses: Record<string, TextStyle> = { subtext: { fontFamily: Fonts.REGULAR_FONT, color: '#3792e3' } };

const styles = StyleSheet.create({
  heading: { marginBottom: scale(12) },
  second: { marginTop: scale(40) },
});

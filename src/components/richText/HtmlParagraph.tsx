import { StyleSheet, View } from 'react-native';
import Boxes from './Boxes';
import { boxesOf } from './boxesOf';
import type { HtmlParagraphProps } from './HtmlParagraphProps';
import { looksOf } from './looks';
import { partStyle } from './surroundings';

/** A text with markup in the client's faces and colours: from one bold word to a whole article. */
export default function HtmlParagraph({
  htmlContent,
  containerStyle,
  FontStyle,
  newFont = false,
  justifyAlign = false,
  tagsStyles,
  classesStyles,
}: HtmlParagraphProps) {
  const [text, box] = partStyle(StyleSheet.flatten(FontStyle) ?? {});
  const looks = looksOf({ FontStyle: text, newFont, justifyAlign, tagsStyles, classesStyles });
  return (
    <View style={[box, containerStyle]}>{htmlContent ? <Boxes boxes={boxesOf(htmlContent, looks)} /> : null}</View>
  );
}

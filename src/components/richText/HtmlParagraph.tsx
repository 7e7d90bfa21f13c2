import { useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';
import Boxes from './Boxes';
import type { Box } from './boxes';
import { boxesOf } from './boxesOf';
import type { HtmlParagraphProps } from './HtmlParagraphProps';
import { looksOf } from './looks';
import { partStyle } from './surroundings';

/** More than any window shows at once. */
const FIRST_BOXES = 20;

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
  const boxes = boxesOf(String(htmlContent ?? ''), looks);
  return (
    <View style={[box, containerStyle]}>
      {boxes.length > FIRST_BOXES ? <LongText key={htmlContent} boxes={boxes} /> : <Boxes boxes={boxes} />}
    </View>
  );
}

/** The beginning of an article shows at once; the rest follows without holding up scrolling and presses. */
function LongText({ boxes }: { boxes: readonly Box[] }) {
  return <Boxes boxes={useDeferredValue(boxes, boxes.slice(0, FIRST_BOXES))} />;
}

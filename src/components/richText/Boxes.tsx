/*
 * Turns a tree of boxes into views. Groups call `Boxes` again for what they contain, so nesting
 * may go to any depth, while texts and pictures end a branch. Within a paragraph each run becomes
 * a bare string, a styled text, a link or a small shape.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { accentRoom } from '../../foundation/theme/accentRoom';
import ArticlePicture from './ArticlePicture';
import type { Box, GroupBox, Run, TextBox } from './boxes';
import LinkText from './LinkText';

/** Draws the boxes of a rich text. Texts don't follow the phone's text size, like all others of the client. */
export default function Boxes({ boxes }: { boxes: readonly Box[] }) {
  // A box has no id, so its place is the key: state such as a picture's size stays with the place
  // if the list changes.
  return boxes.map((box, index) => {
    if (box.kind === 'text') return <Paragraph key={index} {...box} />;
    if (box.kind === 'picture') return <ArticlePicture key={index} {...box} />;
    return <Group key={index} {...box} />;
  });
}

function Group({ style, boxes, width }: GroupBox) {
  // A group with a width of its own may be wider than the column, so it scrolls sideways instead
  // of being squeezed.
  if (!width) {
    return (
      <View style={style}>
        <Boxes boxes={boxes} />
      </View>
    );
  }
  return (
    <ScrollView horizontal style={styles.wide}>
      <View style={[style, { width }]}>
        <Boxes boxes={boxes} />
      </View>
    </ScrollView>
  );
}

function Paragraph({ style, runs, headingLevel }: TextBox) {
  const [only, another] = runs;
  // A single run with nothing special about it goes in as a string and saves a nested element.
  const isPlain = only && !another && !only.style && !only.link && !only.shape;
  return (
    <Text
      style={[style, accentRoom(style)]}
      allowFontScaling={false}
      role={headingLevel ? 'heading' : undefined}
      aria-level={headingLevel}
    >
      {isPlain ? only.text : runs.map((run, index) => <Stretch key={index} {...run} />)}
    </Text>
  );
}

function Stretch({ text, style, link, shape }: Run) {
  // Asked first, since a run with a shape has an empty text that would draw nothing.
  if (shape) return <View style={shape} />;
  if (link) {
    return (
      <LinkText address={link} style={style}>
        {text}
      </LinkText>
    );
  }
  // A bare string is allowed here because `Paragraph` wraps it in a `Text`, whose style it takes
  // on.
  if (!style) return text;
  return (
    <Text style={style} allowFontScaling={false}>
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({ wide: { flexGrow: 0 } });

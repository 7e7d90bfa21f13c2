import { Text as PlatformText, type StyleProp, type TextStyle } from 'react-native';
import Text, { type TextProps } from '../elements/Text';
import { findChunks } from './findChunks';

interface Props extends Omit<TextProps, 'children'> {
  textToHighlight: string;
  searchWords: readonly string[];
  highlightStyle?: StyleProp<TextStyle>;
  /** False: each search word is a regular expression. */
  autoEscape?: boolean;
  /** Applied to the text and the words before they are compared; it must keep the text's length. */
  sanitize?: (text: string) => string;
}

/** A text in which the searched words stand out. */
export default function HighlightText(props: Props) {
  const { textToHighlight, searchWords, highlightStyle, autoEscape = true, sanitize, ...others } = props;
  const chunks = findChunks({ text: textToHighlight, words: searchWords, isLiteral: autoEscape, sanitize });
  return (
    <Text {...others}>
      {chunks.map(({ start, end, isHighlighted }) => (
        <PlatformText key={start} style={isHighlighted && highlightStyle} allowFontScaling={false}>
          {textToHighlight.slice(start, end)}
        </PlatformText>
      ))}
    </Text>
  );
}

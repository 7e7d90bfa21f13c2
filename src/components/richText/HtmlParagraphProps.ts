import type { ImageStyle, StyleProp, TextStyle, ViewStyle } from 'react-native';

/** A style as rich text takes it for a tag or a class: of the text in it and of the box around it. */
export type MarkupStyle = TextStyle & Pick<ImageStyle, 'objectFit'>;
export type MarkupStyles = Readonly<Record<string, MarkupStyle>>;

export interface HtmlParagraphProps {
  /** Text with markup. A text that a user typed goes through `escapeHtml` before it is put into it. */
  htmlContent?: string | null;
  /** Of the box around everything. */
  containerStyle?: StyleProp<ViewStyle>;
  /** Laid over the base text, and over the classes "semiBold" and "boldFont". */
  FontStyle?: StyleProp<TextStyle>;
  /** Smaller base text with more space between its lines, as descriptions of traits have it. */
  newFont?: boolean;
  justifyAlign?: boolean;
  /** Styles by tag name; a record for "h2" takes the place of the usual one. */
  tagsStyles?: MarkupStyles;
  /** Styles by class name, for classes that only one page knows. */
  classesStyles?: MarkupStyles;
  /** The widest that a picture may become; otherwise as wide as the text. */
  pictureWidth?: number;
}

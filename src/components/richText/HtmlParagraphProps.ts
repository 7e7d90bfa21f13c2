import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

/** How a tag or a class looks: its text, and the box around it. */
export type MarkupStyle = TextStyle;
export type MarkupStyles = Readonly<Record<string, MarkupStyle>>;

export interface HtmlParagraphProps {
  /** Text with markup; some servers send a bare number. What a user typed goes through `escapeHtml` first. */
  htmlContent?: string | number | null;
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
}

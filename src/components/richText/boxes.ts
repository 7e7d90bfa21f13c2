import type { TextStyle, ViewStyle } from 'react-native';

/** A stretch of text that looks the same throughout. */
export interface Run {
  text: string;
  /** Where it differs from its paragraph. */
  style?: TextStyle;
  link?: string;
  /** In place of a text: a small coloured shape in the line. */
  shape?: ViewStyle;
}

export interface TextBox {
  kind: 'text';
  style: TextStyle;
  runs: Run[];
  headingLevel?: number;
}

export interface GroupBox {
  kind: 'group';
  style: ViewStyle;
  boxes: Box[];
  /** Wider than the page, so that it scrolls sideways. */
  width?: number;
}

export interface PictureBox {
  kind: 'picture';
  style: ViewStyle;
  address: string;
  /** What screen readers say. */
  label: string;
  /** As the page tells them; the picture itself has the last word. */
  width?: number;
  height?: number;
  link?: string;
}

/** What is drawn: markup without its nesting, each text with its complete style. */
export type Box = TextBox | GroupBox | PictureBox;

export const group = (style: ViewStyle, boxes: Box[] = []): GroupBox => ({ kind: 'group', style, boxes });

export const restyled = <Some extends Box>(box: Some, style: ViewStyle): Some => ({
  ...box,
  style: { ...box.style, ...style },
});

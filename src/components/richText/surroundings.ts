import type { TextStyle, ViewStyle } from 'react-native';
import { type HtmlElement, OWN_ELEMENTS } from '../../foundation/html/nodes';
import { externalAddress } from '../../platform/openExternal/externalAddress';
import { faceOf } from './faces';
import type { MarkupStyle, MarkupStyles } from './HtmlParagraphProps';
import { inlineStyle } from './inlineStyle';

export interface Looks {
  /** Names face, size and line height. */
  base: TextStyle;
  /** How browsers tell tags apart, in the client's own measures; `tags` are laid over it. */
  usual: MarkupStyles;
  tags: MarkupStyles;
  classes: MarkupStyles;
  /** The mark before an item of a list. */
  dot: ViewStyle;
  lineColor: string;
  /** Of the page, about. */
  width: number;
}

/** What an element hands on to all that it holds. */
export interface Surroundings {
  looks: Looks;
  text: TextStyle;
  /** Between paragraphs. */
  gap: number;
  link?: string;
  headingLevel?: number;
  /** Digits stand raised or lowered. */
  script?: 'sup' | 'sub';
}

const TEXT_PROPERTY = /^(color|font|line|text|letter)/;

/** Parts what texts hand on to each other from what belongs to one box. */
export function partStyle(style: MarkupStyle): [text: TextStyle, box: ViewStyle] {
  const entries = Object.entries(style);
  const part = (isText: boolean) => Object.fromEntries(entries.filter(([name]) => TEXT_PROPERTY.test(name) === isText));
  return [part(true), part(false)];
}

/** A text that outgrows its lines gets higher ones. */
export function inherit(inherited: TextStyle, style: TextStyle): TextStyle {
  const { fontWeight, fontStyle, ...others } = style;
  const merged = { ...inherited, ...others };
  merged.fontFamily = faceOf(merged.fontFamily, style);
  const { fontSize = 0, lineHeight = 0 } = merged;
  if (!style.lineHeight && lineHeight < fontSize * 1.2) merged.lineHeight = Math.round(fontSize * 1.36);
  return merged;
}

/** The style attribute, after what older markup says in attributes of their own. */
function cssOf({ tag, attributes }: HtmlElement): string {
  const { align, color, style = '' } = attributes;
  return `${align ? `text-align:${align};` : ''}${tag === 'font' && color ? `color:${color};` : ''}${style}`;
}

/** What holds inside an element, and the style of its own box. */
export function enter(element: HtmlElement, around: Surroundings): [inside: Surroundings, box: ViewStyle] {
  const { tag, attributes } = element;
  const { looks } = around;
  const box: ViewStyle = {};
  let { text } = around;

  const lay = (style: MarkupStyle | undefined) => {
    if (!style) return;
    const [own, ofBox] = partStyle(style);
    Object.assign(box, ofBox);
    text = inherit(text, own);
  };
  const link = tag === 'a' ? externalAddress(attributes.href) : around.link;
  if (tag !== 'a' || link) lay(looks.usual[tag]);
  lay(looks.tags[tag]);
  if (!OWN_ELEMENTS.has(tag)) {
    for (const name of attributes.class?.split(/\s+/) ?? []) lay(looks.classes[name]);
    lay(inlineStyle(cssOf(element), text.fontSize ?? 0));
  }
  if (box.width) box.maxWidth = '100%';
  // Heights that fitted in a wide browser window would cut the text off here
  if (element.children.length > 0) delete box.height;

  const headingLevel = /^h[1-6]$/.test(tag) ? Number(tag.charAt(1)) : around.headingLevel;
  const script = tag === 'sup' || tag === 'sub' ? tag : around.script;
  return [{ ...around, text, link, headingLevel, script }, box];
}

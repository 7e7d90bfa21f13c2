/*
 * Turns markup into a flat list of boxes. The parsed nodes go through fill, which asks enter for
 * the style of each element and hands texts, breaks and small shapes to the current Flow, and
 * blocks to addBlock. That picks a layout, which mostly calls lay again for the children, so
 * nested boxes come from nested flows. A Flow is changed in place: a paragraph has to be ended
 * before a block is added.
 */
import type { ViewStyle } from 'react-native';
import type { HtmlElement, HtmlNode } from '../../foundation/html/nodes';
import { parseHtml } from '../../foundation/html/parseHtml';
import { scale } from '../../foundation/theme/sizes';
import { type Box, group, restyled } from './boxes';
import { Flow } from './Flow';
import { enter, type Looks, type Surroundings } from './surroundings';
import { tableBox } from './tableBox';

/** They stand apart from what comes before and after. */
const SPACED = new Set(['p', 'ul', 'ol', 'dl', 'table', 'figure', 'blockquote', 'pre', 'img', 'h1', 'h4', 'h5', 'h6']);
/**
 * An element missing here runs on within the line, unless it has a width and stands in a row.
 */
const BLOCKS = new Set([
  ...[...SPACED, 'div', 'li', 'dt', 'dd', 'h2', 'h3', 'hr', 'figcaption', 'section', 'article', 'header', 'footer'],
  ...['main', 'center', 'address', 'aside', 'nav', 'details', 'summary', 'form', 'fieldset', 'caption'],
  ...['diot', 'margin', 'margin8'],
]);
/**
 * Matches whole class names: "row wide" is a row, "arrow" is not.
 */
const ROW_CLASS = /(^|\s)row(-view)?(\s|$)/;
const SPACE_ABOVE = /^(margin|padding)(Top|Vertical)?$/;
/** What a text can carry itself; all else needs a box around it. */
const FITS_TEXT = /^(margin|padding|width|maxWidth|flex)/;

/**
 * The second argument is what already holds inside the element; the third is the style of its own
 * box, which the layout must apply once.
 */
type Layout = (element: HtmlElement, inside: Surroundings, style: ViewStyle) => Box;

const isElement = (node: HtmlNode): node is HtmlElement => typeof node !== 'string';

/**
 * A lone text takes margins or widths itself, while a border or background puts a group around it.
 * No boxes at all give an empty group.
 */
function boxed(boxes: Box[], style: ViewStyle): Box {
  const [only, another] = boxes;
  const isText = only?.kind === 'text' && !another && Object.keys(style).every((name) => FITS_TEXT.test(name));
  return isText ? restyled(only, style) : group(style, boxes);
}

const column: Layout = ({ children }, inside, style) => boxed(lay(children, inside), style);

/**
 * Boxes may shrink, as React Native lets nothing shrink by default and long texts would run out of
 * the row. A box's own flexShrink wins, such as the 0 that keeps a dot round.
 */
const row: Layout = ({ children }, inside, style) => {
  const boxes = lay(children, inside, true);
  return group(
    { ...style, flexDirection: 'row' },
    boxes.map((box) => restyled(box, { flexShrink: 1, ...box.style })),
  );
};

/**
 * A width of "300px" gives 300; "auto", 0 or none gives undefined.
 */
const picture: Layout = ({ attributes }, { link }, style) => ({
  kind: 'picture',
  style,
  address: attributes['data-src'] || attributes.src || '',
  label: attributes.alt ?? '',
  width: Number.parseFloat(attributes.width ?? '') || undefined,
  height: Number.parseFloat(attributes.height ?? '') || undefined,
  link,
});

/**
 * The style goes to the row alone, hence the empty one for the column; otherwise margins would
 * count twice.
 */
const item = (marker: Box, element: HtmlElement, inside: Surroundings, style: ViewStyle): Box =>
  group({ ...style, flexDirection: 'row' }, [marker, restyled(column(element, inside, {}), { flex: 1 })]);

const bulleted: Layout = (element, inside, style) => item(group(inside.looks.dot), element, inside, style);

const numbered =
  (number: number): Layout =>
  (element, inside, style) => {
    // At size 16 each number is at least 24 wide, so that the texts after short numbers line up.
    const text = { ...inside.text, minWidth: (inside.text.fontSize ?? 0) * 1.5 };
    return item({ kind: 'text', style: text, runs: [{ text: `${number}.` }] }, element, inside, style);
  };

/** Items stand closer than paragraphs, and so does a list within one. */
const list: Layout = ({ tag, attributes, children }, around, style) => {
  const gap = scale(5);
  let number = Number(attributes.start ?? 1);
  // Text directly between the items, blanks included, is dropped.
  const items = children.filter(isElement).map((child, index) => {
    const [inside, own] = enter(child, { ...around, gap });
    // The item's own style comes last, so its marginTop replaces the gap.
    const box = index > 0 ? { marginTop: gap, ...own } : own;
    if (child.tag !== 'li') return column(child, inside, box);
    return (tag === 'ol' ? numbered(number++) : bulleted)(child, inside, box);
  });
  return group(style, items);
};

const table: Layout = (element, around, style) => {
  // A cell starts from the table's surroundings; styles on its row or section are not read.
  const cell = (found: HtmlElement) => {
    const [inside, own] = enter(found, around);
    return group(own, lay(found.children, inside));
  };
  return restyled(tableBox(element, around, cell), style);
};

/** Elements with a shape of their own; all others hold one thing under the other. */
const LAYOUTS: Readonly<Record<string, Layout>> = { img: picture, li: bulleted, ul: list, ol: list, table };

function addBlock(flow: Flow, element: HtmlElement, inside: Surroundings, style: ViewStyle): void {
  const { tag, attributes, children } = element;
  const properties = Object.keys(style);
  // The name counts, not the value: a paragraph with "margin:0" has a marginTop of 0 and gets no
  // gap.
  const hasOwnSpace = properties.some((name) => SPACE_ABOVE.test(name));
  const layout = LAYOUTS[tag] ?? (ROW_CLASS.test(attributes.class ?? '') ? row : column);
  const isSpaced = SPACED.has(tag) && !hasOwnSpace;

  flow.endParagraph();
  if (isSpaced) flow.separate();
  if (tag === 'diot' && !flow.isRow) {
    flow.mark(group(style));
  } else if (layout === column && properties.length === 0 && !flow.isRow) {
    // A block without a style needs no box, so its children join the same flow. The outer block
    // returns only after their last paragraph has ended.
    const outside = flow.block;
    flow.block = inside;
    fill(flow, children, inside);
    flow.endParagraph();
    flow.block = outside;
  } else {
    flow.push(layout(element, inside, style), hasOwnSpace);
  }
  if (isSpaced) flow.separate();
}

function fill(flow: Flow, nodes: readonly HtmlNode[], around: Surroundings): void {
  for (const node of nodes) {
    if (!isElement(node)) {
      flow.addText(node, around);
      continue;
    }
    if (node.tag === 'br') {
      flow.addBreak(around);
      continue;
    }
    const [inside, style] = enter(node, around);
    // A background belongs to the box part of a style. An element within a line has no box, so
    // fill moves the colour into its text.
    const { backgroundColor, width, height, display } = style;
    if (display === 'none') continue;
    if (BLOCKS.has(node.tag) || (flow.isRow && width)) addBlock(flow, node, inside, style);
    else if (node.children.length === 0 && width && height) flow.addShape(style);
    else fill(flow, node.children, backgroundColor ? { ...inside, text: { ...inside.text, backgroundColor } } : inside);
  }
}

function lay(nodes: readonly HtmlNode[], around: Surroundings, isRow = false): Box[] {
  const flow = new Flow(around, isRow);
  fill(flow, nodes, around);
  return flow.finish();
}

/** Lays markup out in boxes, as browsers do with blocks and lines. */
export const boxesOf = (html: string, looks: Looks): Box[] =>
  lay(parseHtml(html), { looks, text: looks.base, gap: scale(10) });

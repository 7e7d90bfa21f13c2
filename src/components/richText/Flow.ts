import type { TextStyle, ViewStyle } from 'react-native';
import { type Box, group, type Run, restyled } from './boxes';
import type { Surroundings } from './surroundings';

const SCRIPTS = { sup: '⁰¹²³⁴⁵⁶⁷⁸⁹⁺⁻', sub: '₀₁₂₃₄₅₆₇₈₉₊₋' };

/** 10⁶ must not read as 106, and not every phone can raise a part of a text. */
const inScript = (text: string, script: 'sup' | 'sub') =>
  text.replace(/[\d+-]/g, (character) => SCRIPTS[script].charAt('0123456789+-'.indexOf(character)));

/** A line is as high as its highest part: a lower one would cut the others off on some phones. */
const isLower = (style: TextStyle, from: TextStyle) => (style.lineHeight ?? 0) <= (from.lineHeight ?? 0);

function difference(style: TextStyle, from: TextStyle): TextStyle | undefined {
  const changed = Object.entries(style).filter(([name, value]) =>
    name === 'lineHeight' ? !isLower(style, from) : from[name as keyof TextStyle] !== value,
  );
  return changed.length > 0 ? Object.fromEntries(changed) : undefined;
}

/** Some phones draw an empty last line, some don't: with this in it all do. */
const LINE_HOLDER = '\u200b';

/** Collects the boxes of one container, one under the other or, in a row, side by side. */
export class Flow {
  private readonly boxes: Box[] = [];
  private runs: Run[] = [];
  private latest?: Surroundings;
  /** Blanks at the start of a line and after another blank aren't drawn. */
  private skipsBlank = true;
  private needsGap = false;
  private marker?: Box;

  constructor(
    /** Of the paragraphs that begin now. */
    public block: Surroundings,
    readonly isRow: boolean,
  ) {}

  addText(markup: string, around: Surroundings): void {
    const single = markup.replace(/[ \t\r\n\f]+/g, ' ');
    const text = this.skipsBlank && single.startsWith(' ') ? single.slice(1) : single;
    if (!text) return;
    this.append(around.script ? inScript(text, around.script) : text, around);
    this.skipsBlank = text.endsWith(' ');
  }

  addBreak(around: Surroundings): void {
    // A picture ends its line itself
    if (this.runs.length === 0 && this.boxes.at(-1)?.kind === 'picture') return;
    this.dropLastBlank();
    this.append('\n', around);
    this.skipsBlank = true;
  }

  addShape(shape: ViewStyle): void {
    this.runs.push({ text: '', shape });
    this.latest = undefined;
    this.skipsBlank = false;
  }

  endParagraph(): void {
    this.dropLastBlank();
    this.closeLines();
    const { text, headingLevel } = this.block;
    if (this.runs.length > 0) this.push({ kind: 'text', style: text, runs: this.runs, headingLevel });
    this.runs = [];
    this.latest = undefined;
    this.skipsBlank = true;
  }

  /** Keeps the usual distance between what came before and what follows. */
  separate(): void {
    this.needsGap = true;
  }

  /** Puts a box at the left of whatever comes next. */
  mark(marker: Box): void {
    this.finish();
    this.marker = marker;
  }

  push(box: Box, hasOwnSpace = false): void {
    const { marker, needsGap } = this;
    this.marker = undefined;
    this.needsGap = false;
    const marked = marker ? group({ flexDirection: 'row' }, [marker, restyled(box, { flexShrink: 1 })]) : box;
    const isApart = needsGap && !hasOwnSpace && !this.isRow && this.boxes.length > 0;
    this.boxes.push(isApart ? restyled(marked, { marginTop: this.block.gap }) : marked);
  }

  finish(): Box[] {
    this.endParagraph();
    const { marker } = this;
    this.marker = undefined;
    if (marker) this.push(marker);
    return this.boxes;
  }

  private append(text: string, around: Surroundings): void {
    const last = this.runs.at(-1);
    if (last && this.latest === around) last.text += text;
    else this.runs.push({ text, style: difference(around.text, this.block.text), link: around.link });
    this.latest = around;
  }

  private dropLastBlank(): void {
    const last = this.runs.at(-1);
    if (!last?.text.endsWith(' ')) return;
    last.text = last.text.slice(0, -1);
    if (!last.text) this.dropLastRun();
  }

  private dropLastRun(): void {
    this.runs.pop();
    this.latest = undefined;
  }

  /** A break at the end begins no further line; each one before it does. */
  private closeLines(): void {
    const last = this.runs.at(-1);
    if (!last || last.shape) return;
    last.text = last.text.replace(/\n$/, '');
    if (!last.text && this.runs.length > 1) this.dropLastRun();
    const end = this.runs.at(-1);
    if (end && !end.shape && /(^|\n)$/.test(end.text)) end.text += LINE_HOLDER;
  }
}

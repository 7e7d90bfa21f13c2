/*
 * Draws a process as an SVG of cards joined by arrows. The text is broken into lines first, which
 * fixes the height of each card and so the places of the rows. Only then are cards and arrows
 * drawn, because a side way may lead to a card further down whose place must be known.
 */
import type { ProcessStep } from '../../src/core/content/policies';
import { colour } from '../parts/colours';
import { lineIcon } from '../parts/lineIcon';
import { at, box, circle, shape, stroke, svgFile } from '../parts/svg';
import { words } from '../parts/words';

interface Step extends ProcessStep {
  /** Of the folder `icons/`. */
  icon: string;
}

const WIDTH = 1000;
const MARGIN = 24;
/** At the right, for the ways that pass other steps by. */
const LANE = 96;
const CARD = WIDTH - 2 * MARGIN - LANE;
const GAP = 66;
const PAD = 30;
const TEXT_LEFT = 150;
const TITLE = 38;
const TEXT = 32;
const LINE = 44;

/** About as many letters as fit: the typeface is a little wider than half its size. */
const LETTERS = Math.floor((CARD - TEXT_LEFT - PAD) / (TEXT * 0.52));

/**
 * Breaks at spaces so that a line holds at most LETTERS, which is (856 - 150 - 30) / 16.64,
 * rounded down to 40. A longer word stays whole on its own line, and an empty text still gives one
 * empty line.
 */
function linesOf(text: string): string[] {
  const lines = [''];
  for (const word of text.split(' ')) {
    const last = lines.at(-1) ?? '';
    if (last && last.length + 1 + word.length > LETTERS) lines.push(word);
    else lines[lines.length - 1] = last ? `${last} ${word}` : word;
  }
  return lines;
}

const heightOf = ({ text }: Step) => 2 * PAD + TITLE + 14 + linesOf(text).length * LINE;

/**
 * Points down with its tip 4 below y; a turn of 90 makes it point left, back at a card.
 */
const arrowHead = (x: number, y: number, turn = 0) =>
  at(x, y, shape('M-14 -20L14 -20L0 4Z', colour.lightBlue), { turn });

function card({ icon, title, text, question }: Step, y: number, height: number): string {
  const tint = question ? colour.orange : colour.blue;
  return [
    box(MARGIN, y, CARD, height, question ? '#fff8f0' : '#f6f9ff', 24, {
      stroke: question ? colour.paleOrange : colour.paleBlue,
      'stroke-width': 3,
    }),
    circle(MARGIN + 76, y + height / 2, 46, colour.white),
    at(MARGIN + 46, y + height / 2 - 30, lineIcon(icon, { colour: tint }), { scale: 2.5 }),
    words(title, MARGIN + TEXT_LEFT, y + PAD + TITLE - 4, { size: TITLE, colour: colour.navy }),
    ...linesOf(text).map((line, index) =>
      words(line, MARGIN + TEXT_LEFT, y + PAD + TITLE + 10 + (index + 1) * LINE - 10, {
        size: TEXT,
        colour: colour.ink,
        weight: 500,
      }),
    ),
  ].join('');
}

/** A process from top to bottom, readable at a third of its size: the width of a phone. */
export function flowchart(steps: readonly Step[]): string {
  let bottom = MARGIN;
  const rows = steps.map((step) => {
    const row = { step, top: bottom, height: heightOf(step) };
    bottom += row.height + GAP;
    return row;
  });
  const middle = MARGIN + CARD / 2;
  const right = MARGIN + CARD;

  const drawn = rows.map(({ step, top, height }, index) => {
    const parts = [card(step, top, height)];
    const end = top + height;
    if (index < rows.length - 1) {
      parts.push(
        stroke(`M${middle} ${end + 6}V${end + GAP - 22}`, colour.lightBlue, 5),
        arrowHead(middle, end + GAP - 6),
      );
    }
    const { question } = step;
    // `to` is the index of a row, counted from 0. Without such a row, the side way and both labels
    // are left out.
    const target = question && rows[question.to];
    if (question && target) {
      const [from, to] = [top + height / 2, target.top + target.height / 2];
      const lane = right + LANE - 36;
      // The two corners bend towards the target, so a way back up needs the opposite sign.
      const turn = to > from ? 24 : -24;
      parts.push(
        stroke(
          `M${right + 6} ${from}H${lane - 24}Q${lane} ${from} ${lane} ${from + turn}V${to - turn}Q${lane} ${to} ${lane - 24} ${to}H${right + 24}`,
          colour.lightBlue,
          5,
        ),
        arrowHead(right + 8, to, 90),
        words(question.next, middle + 24, end + GAP / 2 + 10, { size: 30, colour: colour.deepBlue }),
        words(question.other, right - 20, top + PAD + TITLE - 8, { size: 30, colour: colour.deepBlue, from: 'end' }),
      );
    }
    return parts.join('');
  });
  // The last card also added a GAP, which is taken off again: a single card of 156 gives 246 - 66
  // + 24 = 204.
  const frame = { width: WIDTH, height: bottom - GAP + MARGIN };
  return svgFile(frame, box(0, 0, frame.width, frame.height, colour.white) + drawn.join(''));
}

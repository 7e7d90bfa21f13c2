import { type HtmlElement, textOf } from '../../foundation/html/parseHtml';
import { type GroupBox, group, restyled } from './boxes';
import type { Surroundings } from './surroundings';

interface Cell {
  /** None where a cell of a row above reaches down. */
  element?: HtmlElement;
  columns: number;
}

const SPACE = 8;
/** Longer texts get more lines, not a wider column. */
const MOST_LETTERS = 24;

function rowsOf({ children }: HtmlElement): HtmlElement[] {
  return children.flatMap((child) => {
    if (typeof child === 'string' || child.tag === 'table') return [];
    return child.tag === 'tr' ? [child] : rowsOf(child);
  });
}

const spanOf = (value: string | undefined) => Math.min(Math.max(Number.parseInt(value ?? '', 10) || 1, 1), 50);

function gridOf(table: HtmlElement): Cell[][] {
  /** How many rows further down each column is taken. */
  const taken: number[] = [];
  return rowsOf(table).map((row) => {
    const cells: Cell[] = [];
    let column = 0;
    const passTaken = () => {
      for (let rows = taken[column]; rows; rows = taken[column]) {
        taken[column++] = rows - 1;
        cells.push({ columns: 1 });
      }
    };
    for (const element of row.children) {
      if (typeof element === 'string') continue;
      passTaken();
      const columns = spanOf(element.attributes.colspan);
      const end = column + columns;
      while (column < end) taken[column++] = spanOf(element.attributes.rowspan) - 1;
      cells.push({ element, columns });
    }
    passTaken();
    return cells;
  });
}

/** For each column the letters that a line of it should hold, its longest word at least. */
function lettersOf(grid: readonly Cell[][]): number[] {
  const letters: number[] = [];
  for (const cells of grid) {
    let column = 0;
    for (const { element, columns } of cells) {
      if (element && columns === 1) {
        const text = textOf(element.children).trim();
        const longestWord = Math.max(...text.split(/\s+/).map((word) => word.length));
        letters[column] = Math.max(letters[column] ?? 3, longestWord, Math.min(text.length, MOST_LETTERS));
      }
      column += columns;
    }
    for (let passed = 0; passed < column; passed++) letters[passed] ??= 3;
  }
  return letters;
}

const sum = (numbers: readonly number[]) => numbers.reduce((total, number) => total + number, 0);

/** Columns as wide as their texts need. A table that stays too wide for the page scrolls sideways. */
export function tableBox(
  table: HtmlElement,
  { looks, text }: Surroundings,
  cellBox: (cell: HtmlElement) => GroupBox,
): GroupBox {
  const grid = gridOf(table);
  const letters = lettersOf(grid);
  const width = sum(letters) * (text.fontSize ?? 0) * 0.55 + letters.length * 2 * SPACE;
  const line = { borderColor: looks.lineColor };

  const rows = grid.map((cells, rowIndex) => {
    let column = 0;
    const boxes = cells.map(({ element, columns }) => {
      const share = sum(letters.slice(column, column + columns)) / sum(letters);
      const place = {
        ...line,
        width: `${share * 100}%` as const,
        padding: SPACE,
        borderLeftWidth: column > 0 ? 1 : 0,
        borderTopWidth: element && rowIndex > 0 ? 1 : 0,
      };
      column += columns;
      return restyled(element ? cellBox(element) : group({}), place);
    });
    return group({ flexDirection: 'row' }, boxes);
  });
  return { ...group({ ...line, borderWidth: 1 }, rows), width: width > looks.width * 1.3 ? width : undefined };
}

/*
 * Draws an HTML table as a column of rows whose cells have widths in per cent. First gridOf
 * settles which column each cell stands in, then columnsOf estimates from the letters how wide
 * each column must and would like to be, and tableBox shares out the page's width between the two.
 * All three walk the cells from left to right and count columns by span, so a row's cells must
 * stay complete and in order.
 */
import type { HtmlElement } from '../../foundation/html/nodes';
import { textOf } from '../../foundation/html/parseHtml';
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

interface Column {
  /** Holds its longest word. */
  least: number;
  /** Holds its longest text in one line, or a good part of it. */
  wanted: number;
}

/**
 * Looks through thead, tbody and the like, but not into a table within the table.
 */
function rowsOf({ children }: HtmlElement): HtmlElement[] {
  return children.flatMap((child) => {
    if (typeof child === 'string' || child.tag === 'table') return [];
    return child.tag === 'tr' ? [child] : rowsOf(child);
  });
}

/**
 * Missing, unreadable, zero and negative spans count as 1; 50 is the most.
 */
const spanOf = (value: string | undefined) => Math.min(Math.max(Number.parseInt(value ?? '', 10) || 1, 1), 50);

function gridOf(table: HtmlElement): Cell[][] {
  /** How many rows further down each column is taken. */
  const taken: number[] = [];
  // Rows must be handled from the top down, as each one uses up what those above left in taken.
  return rowsOf(table).map((row) => {
    const cells: Cell[] = [];
    let column = 0;
    // With rowspan 2 in the first column, taken[0] is 1 after that row. The next row lowers it to
    // 0, adds an empty cell and puts its own first cell in the second column.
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
    // Columns taken at the end of the row need their empty cells too.
    passTaken();
    return cells;
  });
}

function columnsOf(grid: readonly Cell[][], letter: number): Column[] {
  const columns: Column[] = [];
  for (const cells of grid) {
    let place = 0;
    for (const { element, columns: span } of cells) {
      // The text of a cell over several columns is not counted, as no single column has to hold
      // it.
      const text = element && span === 1 ? textOf(element.children).trim() : '';
      const longestWord = Math.max(...text.split(/\s+/).map((word) => word.length));
      const least = longestWord * letter + 2 * SPACE;
      // A picture takes as much as a long text
      const letters = text.length || (element?.children.length ? MOST_LETTERS : 0);
      // At 11.2 a letter, "Age group" needs 5 letters and 72 at least, and wants 9 letters and
      // 116.8.
      const wanted = Math.max(least, Math.min(letters, MOST_LETTERS) * letter + 2 * SPACE);
      for (const end = place + span; place < end; place++) {
        const column = columns[place];
        columns[place] = {
          least: Math.max(column?.least ?? 0, least),
          wanted: Math.max(column?.wanted ?? 0, wanted),
        };
      }
    }
  }
  return columns;
}

const sum = (numbers: readonly number[]) => numbers.reduce((total, number) => total + number, 0);

/** Columns as wide as their texts need. A table that stays too wide for the page scrolls sideways. */
export function tableBox(
  table: HtmlElement,
  { looks, text }: Surroundings,
  cellBox: (cell: HtmlElement) => GroupBox,
): GroupBox {
  const grid = gridOf(table);
  const columns = columnsOf(grid, (text.fontSize ?? 0) * 0.7);
  const least = sum(columns.map((column) => column.least));
  const wanted = sum(columns.map((column) => column.wanted));
  const isWide = least > looks.width;
  // How far columns grow from least to wanted: a page of 375 with 200 and 400 gives 175 / 200 =
  // 0.875. The 1 prevents a division by zero when both are equal.
  const spare = isWide ? 1 : Math.min((looks.width - least) / (wanted - least || 1), 1);
  const widths = columns.map((column) => column.least + (column.wanted - column.least) * spare);
  const line = { borderColor: looks.lineColor };

  const rows = grid.map((cells, rowIndex) => {
    let place = 0;
    const boxes = cells.map(({ element, columns: span }) => {
      const share = sum(widths.slice(place, place + span)) / sum(widths);
      // An empty cell has no line above it, so the cell reaching down looks like one piece.
      const style = {
        ...line,
        width: `${share * 100}%` as const,
        padding: SPACE,
        borderLeftWidth: place > 0 ? 1 : 0,
        borderTopWidth: element && rowIndex > 0 ? 1 : 0,
      };
      place += span;
      return restyled(element ? cellBox(element) : group({}), style);
    });
    return group({ flexDirection: 'row' }, boxes);
  });
  return { ...group({ ...line, borderWidth: 1 }, rows), width: isWide ? wanted : undefined };
}

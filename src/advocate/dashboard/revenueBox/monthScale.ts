/** Place of the month's label, then millions of đồng. */
export type Point = readonly [number, number];

export const largestOf = (points: readonly Point[]): number => Math.max(0, ...points.map(([, value]) => value));

/** The grid's step: whole millions, and round ones when there are many. */
export function stepOf(largest: number, lines: number): number {
  const step = Math.max(Math.ceil(largest / lines), 1);
  return largest > 10 ? Math.ceil(step / 5) * 5 : step;
}

/** Fewer fit on the screen, and all of them count. */
const FEW = 8;

interface View {
  /** How far the chart is scrolled. */
  offset: number;
  width: number;
  /** Between two months. */
  cell: number;
}

/** The months that can be seen. */
export function pointsInView(points: readonly Point[], { offset, width, cell }: View): readonly Point[] {
  if (points.length < FEW) return points;
  const first = Math.max(Math.ceil(offset / cell), 1);
  const last = Math.floor((offset + width) / cell);
  return points.filter(([place]) => place >= first && place <= last);
}

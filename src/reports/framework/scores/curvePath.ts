import { curveBasis, line } from 'd3-shape';
import type { Point } from '../../../core/reports/records';

/** Half of the curve's line, which must not be cut off. */
const EDGE = 1.2;

interface Frame {
  width: number;
  height: number;
  /** The height above the lower edge that the greatest value stands for. */
  peak: number;
}

/** The smooth curve through a series, standing on the lower edge of its frame. */
export function curvePath(series: readonly Point[], { width, height, peak }: Frame): string {
  const values = series.map(([, y]) => y);
  const [least, most] = [Math.min(...values), Math.max(...values)];
  const range = most - least || 1;
  const reach = Math.max(peak - 2 * EDGE, 0);
  const path = line<Point>(
    ([x]) => (x / 10) * (width - EDGE),
    ([, y]) => height - peak + EDGE + ((most - y) / range) * reach,
  )
    .curve(curveBasis)
    .digits(3)([...series]);
  return path ?? '';
}

/** How far down a curve runs at x; nothing before its first and after its last point. */
export function heightAt(path: string, x: number): number | undefined {
  let [x0, y0] = [0, 0];
  for (const [, command, numbers = ''] of path.matchAll(/([MLC])([^MLC]*)/g)) {
    const values = numbers.split(',').map(Number);
    const [x1 = 0, y1 = 0] = values.slice(-2);
    if (command !== 'M' && x0 <= x && x <= x1) {
      const t = x1 === x0 ? 1 : (x - x0) / (x1 - x0);
      if (command === 'L') return y0 + t * (y1 - y0);
      const [, first = 0, , second = 0] = values;
      return (1 - t) ** 3 * y0 + 3 * (1 - t) ** 2 * t * first + 3 * (1 - t) * t ** 2 * second + t ** 3 * y1;
    }
    [x0, y0] = [x1, y1];
  }
  return undefined;
}

/** The end of the curve, a little before the right edge. */
export const endOf = (path: string): number => Number(path.split(',').at(-1) ?? 0);

import type { Point } from '../../../core/reports/records';

/** Half of the curve's line, which must not be cut off. */
const EDGE = 1.2;

interface Frame {
  width: number;
  height: number;
  /** The value at the top of the axis. */
  top: number;
}

/** Where the points of a series stand, in a box whose height tells the greatest value. */
export function curveBox(series: readonly Point[], { width, height, top }: Frame) {
  const values = series.map(([, y]) => y);
  const [least, most] = [Math.min(...values), Math.max(...values)];
  const boxHeight = Math.min((height * most) / top, height);
  const range = most - least || 1;
  return {
    height: boxHeight,
    x: (x: number) => (x / 10) * (width - EDGE),
    y: (y: number) => EDGE + ((most - y) / range) * (boxHeight - 2 * EDGE),
  };
}

/** How far down the curve runs at a score. */
export function heightAt(series: readonly Point[], score: number, toHeight: (y: number) => number): number {
  const next = series.findIndex(([x]) => x >= score);
  const [x1, y1] = series[next === -1 ? series.length - 1 : next] ?? [0, 0];
  const [x0, y0] = series[next - 1] ?? [x1, y1];
  return toHeight(x1 === x0 || next === -1 ? y1 : y0 + ((score - x0) / (x1 - x0)) * (y1 - y0));
}

const good = '#69bf58';
const bad = '#fc1553';
const palettes: Partial<Record<number, readonly string[]>> = {
  '1': [bad, '#5086f2', good],
  '-1': [good, '#5086f2', bad],
};

/** The curve's colours from left to right, by the direction of the score. */
export const palette = (direction: number): readonly string[] =>
  palettes[direction] ?? ['#B03092', '#C66D80', '#FAD50A'];

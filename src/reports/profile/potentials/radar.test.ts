/*
 * Checks the order, places, colours and score texts behind the radar without rendering anything.
 * The unit is 1 throughout, so distances can be compared with plain numbers.
 */
import type { TestItem } from '../../../core/reports/records';
import { CHART_HEIGHT, radarModel, sortDataIntel, toneOf } from './radar';

const item = (code: string, result_score?: number, higher_is_better = 1): TestItem => ({
  category: { score_mapper_id: code },
  result_score,
  higher_is_better,
});
const codesOf = (items: TestItem[]) => items.map(({ category }) => category?.score_mapper_id);

test.each([
  [false, ['IQ', 'Risk', 'EQ']],
  [true, ['IQ', 'Music', 'EQ']],
])('the axes keep their order, whatever that of the results (for a child: %s)', (is_kid_service, codes) => {
  // Each item's score is its index, which tells the two IQ items apart: the first of them, at
  // index 2, has to win.
  const items = ['EQ', 'Music', 'IQ', 'Risk', 'IQ', 'Sleep'].map((code, index) => item(code, index));
  const sorted = sortDataIntel({ id: 1, service: { is_kid_service }, test_sections: [{ test_items: items }] });
  expect(codesOf(sorted)).toEqual(codes);
  expect(sorted[0]).toBe(items[2]);
});

test('scores lie between the first ring and the last, and the first one always at the same height', () => {
  const heights = [0, 10].map((score) => {
    const { items, radius, above } = radarModel([item('IQ', score), item('Risk', 10), item('EQ', 0)], 1);
    const distances = items.map(({ point }) => Math.hypot(point.x, point.y));
    // A score s lies (s + 1) / 11 of the radius out, so 10 reaches the last ring and 0 the first.
    expect(distances[1]).toBeCloseTo(radius);
    expect(distances[2]).toBeCloseTo(radius / 11);
    // The margin grows by as much as the point rises, so the sum stays the same.
    return above + (items[0]?.point.y ?? 0);
  });
  expect(heights[0]).toBeCloseTo(heights[1] ?? 0);
});

test.each([0, undefined, 10])('no box lies over the title when the first score is %s', (score) => {
  const { items, above } = radarModel(
    [score, 10, 10, 10, 10].map((each) => item('', each)),
    1,
  );
  for (const { box } of items.slice(1)) {
    // The upper edge of the box, measured from below the title. A box that doesn't hang grows
    // upwards from box.y, here by 106; the -0.01 allows for rounding.
    expect(above + CHART_HEIGHT / 2 + box.y - (box.hangsBelow ? 0 : 106)).toBeGreaterThanOrEqual(-0.01);
  }
});

test.each([[[10, 10, 0, 0, 10]], [[0, 0, 0, 0, 0]], [[5, 1, 2, 1, 1]]])(
  'no two names lie over each other with the scores %j',
  (scores) => {
    const boxes = radarModel(
      scores.map((score) => item('', score)),
      1,
    ).items.map(({ box }) => box);
    const [top, right, lowerRight, lowerLeft, left] = boxes.map(({ x }) => x) as [
      number,
      number,
      number,
      number,
      number,
    ];
    expect(lowerRight - lowerLeft).toBeGreaterThanOrEqual(88);
    // Boxes can only meet when their edges are less than 92 apart in height; otherwise their
    // sideways distance doesn't matter.
    const isBeside = (place: number) => Math.abs((boxes[place]?.y ?? 0) - (boxes[0]?.y ?? 0)) < 92;
    if (isBeside(1)) expect(right - top).toBeGreaterThanOrEqual(88);
    if (isBeside(4)) expect(top - left).toBeGreaterThanOrEqual(88);
  },
);

test.each([
  [6.3, '6.3'],
  [undefined, '–'],
  [72, '–'],
  [-1, '?'],
])('the score %s reads "%s"', (score, text) => {
  expect(radarModel([item('IQ', score)], 1).items[0]?.score).toBe(text);
});

test('a missing score has neither colour nor face, and one alone still has a sector', () => {
  const [only] = radarModel([item('IQ')], 1).items;
  expect(only?.tone.face).toBeUndefined();
  // A missing score is placed like a 0, so its tone has to tell them apart.
  expect(only?.tone).not.toEqual(toneOf(0, 1));
  // A lone item has no neighbours, so its sides lie 36 degrees to either hand at half the
  // distance.
  expect(new Set(only?.sector.map(({ x, y }) => `${x} ${y}`)).size).toBe(4);
});

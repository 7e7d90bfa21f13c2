/*
 * Pins down the pure rules behind the result page: which picture belongs to a value, which
 * definition to a product, and which signs are escaped. Inputs lie on or near the limits where a
 * rule changes.
 */
import { definitionCode, gaugePicture, pyramidPicture, withLoneSigns } from './resultRules';

// 25.5 gives ceil(20.5 / 10) * 10 = 30, while 25 still belongs to the fixed step of 20. Likewise
// 19 gives ceil(18 / 2) * 2 = 18, and 19.5 already gives 20.
it.each([
  [72, '70'],
  [100, '100'],
  [95, '90'],
  [25.5, '30'],
  [25, '20'],
  [19.5, '20'],
  [19, '18'],
  [3, '2'],
  [1, '0'],
])('a score of %s has the gauge of its step', (VALUE, step) => {
  expect(gaugePicture({ VALUE, DIRECTION: 1 }, 'zh-CN')).toContain(`report-scoring/gauge.higher.${step}.en.png`);
});

// 37.5 is rounded to 38, and 63 is cut to 50, the highest number that a pyramid gets.
it('a standing fills the pyramid from its own end, and a missing one has no picture', () => {
  expect(pyramidPicture({ VALUE: 37.5, DIRECTION: -1 })).toContain('pyramid.bottom.38.png');
  expect(pyramidPicture({ VALUE: 63, DIRECTION: 1 })).toContain('pyramid.top.50.png');
  const missing = [pyramidPicture({}), gaugePicture(undefined, 'vi')];
  // Nobody knows from which end it counts
  const undirected = [pyramidPicture({ VALUE: 3 }), gaugePicture({ VALUE: 72 })];
  expect([...missing, ...undirected]).toEqual([undefined, undefined, undefined, undefined]);
});

// 81 keeps its adult definition even with the flag for children, because the flag decides only for
// products in neither list.
it('children and adults have definitions of their own', () => {
  expect(definitionCode('VitD', 81)).toBe('VitDAdult');
  expect(definitionCode('VitD', 81, true)).toBe('VitDAdult');
  expect(definitionCode('VitD', 84)).toBe('VitD');
  expect(definitionCode('VitD', 69, true)).toBe('VitD');
  expect(definitionCode('', 7)).toBe('VitA');
});

it('a sign before a number begins no tag', () => {
  expect(withLoneSigns('intake <5 mg, take <b>more</b> water')).toBe('intake &lt;5 mg, take <b>more</b> water');
});

import dayjs from 'dayjs';
import { bandOf, daysSoFar, nextRange, type Range, weeksOf } from './ranges';

test.each<[Range, string, Range]>([
  [[], '2024-03', ['2024-03']],
  [['2024-03'], '2024-03', []],
  [['2024-03'], '2023-11', ['2023-11', '2024-03']],
  [['2024-03'], '2024-07', ['2024-03', '2024-07']],
  [['2024-03', '2024-07'], '2024-05', ['2024-05']],
])('%j, then a press on %s, is %j', (range, pressed, expected) => {
  expect(nextRange(range, pressed)).toEqual(expected);
});

test('a band runs from the first chosen date to the second, into the next year', () => {
  const range = ['2023-11', '2024-02'];
  expect(['2023-10', '2023-11', '2024-01', '2024-02'].map((month) => bandOf(range, month))).toEqual([
    undefined,
    { begins: true, ends: false },
    { begins: false, ends: false },
    { begins: false, ends: true },
  ]);
  expect(bandOf(['2023-11'], '2023-11')).toBeUndefined();
});

test('on the first of a month it alone is chosen', () => {
  expect(daysSoFar(dayjs('2024-03-01'))).toEqual(['2024-03-01']);
  expect(daysSoFar(dayjs('2024-03-17'))).toEqual(['2024-03-01', '2024-03-17']);
});

test('a month stands in weeks from Monday to Sunday', () => {
  const weeks = weeksOf('2024-02');
  expect(weeks[0]).toEqual([undefined, undefined, undefined, '2024-02-01', '2024-02-02', '2024-02-03', '2024-02-04']);
  expect(weeks.at(-1)).toEqual(['2024-02-26', '2024-02-27', '2024-02-28', '2024-02-29']);
});

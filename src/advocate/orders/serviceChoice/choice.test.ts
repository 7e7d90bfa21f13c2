import { chooseLine, type Lines, overlapping, split } from './choice';

const service = (id: number, more: object = {}) => ({
  id,
  name: `Test ${id}`,
  new_purchase_price: id * 10,
  unlock_price: id,
  ...more,
});
const bought = (id: number) => ({ id, test_category: service(id), is_unlock: false, amount: id * 10 });
const unlocked = (id: number) => ({ id, test_category: service(id), is_unlock: true, amount: id });
/** Includes test 1. */
const package_ = service(9, { overlapped_test_category_names: ['TEST 1'] });

/** "+1" a new test, "1" an unlock. */
const inShort = (lines: Lines) =>
  lines.map(({ id, is_unlock, amount }) => `${is_unlock ? '' : '+'}${id}:${amount}`).join(' ');

test.each<[string, Lines, Parameters<typeof chooseLine>[1], string]>([
  ['a new test', [], { service: service(1), isUnlock: false }, '+1:10'],
  ['the same again', [bought(1)], { service: service(1), isUnlock: false, isChosen: true }, '+1:10'],
  ['another new test', [bought(1), unlocked(2)], { service: service(3), isUnlock: false }, '+3:30'],
  ['an unlock', [bought(1)], { service: service(2), isUnlock: true }, '+1:10 2:2'],
  ['a chosen unlock', [bought(1), unlocked(2)], { service: service(2), isUnlock: true, isChosen: true }, '+1:10'],
  ['one that includes an unlock', [unlocked(1), unlocked(2)], { service: package_, isUnlock: true }, '2:2 9:9'],
  ['one that includes the new test', [bought(1), unlocked(2)], { service: package_, isUnlock: true }, '+9:90'],
  ['one that would include others', [unlocked(2)], { service: package_, isUnlock: true }, '2:2 9:9'],
])('after %s', (_, lines, press, expected) => {
  expect(inShort(chooseLine(lines, press))).toBe(expected);
});

test('only a chosen test that is included leads to a question, whatever its letters’ case', () => {
  const press = { service: package_, isUnlock: true };
  expect(overlapping([unlocked(1), unlocked(2)], press)).toHaveLength(1);
  expect(overlapping([unlocked(2)], press)).toEqual([]);
  expect(overlapping([unlocked(1), unlocked(9)], { ...press, isChosen: true })).toEqual([]);
});

test('three services stand first, unless the service has marked some', () => {
  const ids = (services: { id: number | string }[]) => services.map(({ id }) => id);
  const five = [1, 2, 3, 4, 5].map((id) => service(id));
  expect(ids(split(five).popular)).toEqual([1, 2, 3]);
  expect(ids(split(five).others)).toEqual([4, 5]);
  const { popular, others } = split([...five, service(6, { is_highlighted: true })]);
  expect([ids(popular), others.length]).toEqual([[6], 5]);
});

import { type HeldLead, holdersText, togglePicked } from './assignRules';
import { unitLines } from './unitPath';

test('a lead is picked once, with the advocate whose list it stood in', () => {
  const first = togglePicked([], { id: 1 }, 7);
  const both = togglePicked(first, { id: 2 }, 8);
  expect(both).toEqual([
    { id: 1, advocate_id: 7 },
    { id: 2, advocate_id: 8 },
  ]);
  expect(togglePicked(both, { id: 1 }, 7)).toEqual([{ id: 2, advocate_id: 8 }]);
});

test('who holds the leads is told once for each of them', () => {
  const leads: HeldLead[] = [7, 7, 9].map((advocate_id, id) => ({ id, advocate_id }));
  expect(holdersText(leads)).toBe('[7,7,9]');
});

test('a unit is shown below those that it belongs to, down to the third level', () => {
  const level = (id: number, ...children: object[]) => ({ id, name: `U${id}`, children: children as { id: number }[] });
  const root = level(0, level(1, level(2, level(3, level(4, level(5)))), level(9)), level(6, level(9)));
  const names = (id: number | string) => unitLines(root, id).map((unit) => unit.id);
  expect(names(1)).toEqual([1]);
  expect(names(3)).toEqual([1, 2, 3]);
  expect(names(4)).toEqual([1, 2, 3]);
  // The later one of two, none below the fourth level, never the root, and no text for a number
  expect([names(9), names(5), names(0), names('1')]).toEqual([[6, 9], [], [], []]);
});

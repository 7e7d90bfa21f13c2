/*
 * Checks the tree from its sorting up to its presses, on one small organisation: a root with two
 * branches and a nameless node, and advocates below the lowest branches.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { Branch } from '../../../core/advocate/records';
import HierarchyComponent from './HierarchyComponent';
import { sorted } from './tree';

const advocate = (id: number, name: string): Branch => ({ id, name, is_advocate_only: true });
/**
 * Used twice, below `branch` as 2 and below the root as 4, so the advocate 9 is in the data twice
 * as well.
 */
const leaf = {
  id: 2,
  name: 'beta',
  is_branch: true,
  is_leaf: true,
  admins: [{ name: 'Hùng' }],
  children: [advocate(9, 'Vy')],
};
const branch = { id: 3, name: 'Alpha', is_branch: true, children: [leaf] };
/**
 * Given out of order on purpose: beta (4), Alpha (3), nameless (5) has to become 5, 3, 4.
 */
const root: Branch = { id: 1, name: 'Bank', is_branch: true, children: [{ ...leaf, id: 4 }, branch, { id: 5 }] };

test('siblings stand in the order of their names, whatever the case, and one without a name first', () => {
  expect(sorted(root.children).map(({ id }) => id)).toEqual([5, 3, 4]);
});

const toggle = (id: number) => fireEvent.press(screen.getByTestId(`open-unit-${id}`));
/**
 * Reads the state that the arrow tells to screen readers.
 */
const isOpen = (id: number) => screen.getByTestId(`open-unit-${id}`).props.accessibilityState?.expanded;

test('one branch of a level is open; it is chosen by its row, the root as the caller’s own', () => {
  const press = jest.fn();
  render(<HierarchyComponent data={[root]} onPressNode={press} />);
  // Nodes below a closed one that was never opened aren't rendered at all, not merely hidden.
  expect(screen.queryByText('Alpha')).toBeNull();
  toggle(1);
  toggle(3);
  expect([isOpen(3), isOpen(4)]).toEqual([true, false]);
  toggle(4);
  screen.getByText('Admin: Hùng');
  expect([isOpen(3), isOpen(4)]).toEqual([false, true]);
  fireEvent.press(screen.getByTestId('unit-1'));
  // Finds one row only, because branch 2, which holds the same advocate, has never been opened.
  fireEvent.press(screen.getByTestId('unit-9'));
  expect(press.mock.calls).toEqual([
    [undefined, undefined],
    [expect.objectContaining({ name: 'Vy' }), expect.objectContaining({ id: 4 })],
  ]);
});

test('where leads are given away, the lowest branches have nobody below them', () => {
  render(<HierarchyComponent assignLead data={[root]} />);
  toggle(1);
  // Branch 3 is no leaf and keeps its arrow; 4 is one, so its arrow goes along with its advocates.
  screen.getByTestId('open-unit-3');
  expect(screen.queryByTestId('open-unit-4')).toBeNull();
});

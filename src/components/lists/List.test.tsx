/*
 * Counts which rows of the gallery's long list are drawn, by wrapping Text so that it records its
 * children, first after rendering and then after one press.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import LongList from '../../../gallery/pages/LongList';

const mockDrawn = jest.fn();

// Jest lifts this above the imports and lets the factory use outer variables only if their names
// begin with "mock".
jest.mock('../elements/Text', () => {
  const { default: Text } = jest.requireActual('../elements/Text');
  return {
    __esModule: true,
    default: (props: { children?: ReactNode }) => {
      mockDrawn(`${props.children}`);
      return <Text {...props} />;
    },
  };
});

// Nothing is laid out in a test
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => ({
  ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
  measureParentSize: () => ({ x: 0, y: 0, width: 375, height: 800 }),
  measureFirstChildLayout: () => ({ x: 0, y: 0, width: 375, height: 800 }),
  measureItemLayout: () => ({ x: 0, y: 0, width: 375, height: 80 }),
}));

const drawnRows = () => mockDrawn.mock.calls.flat().filter((text) => /^(Wellness|Gói)/.test(text));

test('of 500 rows only those in reach are drawn, and a press draws none of them anew but its own', () => {
  render(<LongList />);
  const before = drawnRows();
  expect(before.length).toBeGreaterThan(5);
  expect(before.length).toBeLessThan(40);

  // Forgets the first drawing, so that what follows comes from the press alone.
  mockDrawn.mockClear();
  fireEvent.press(screen.getByText('Wellness 4'));
  // Rows that weren't there before may be drawn; only repeats count.
  expect(drawnRows().filter((row) => before.includes(row))).toEqual(['Wellness 4']);
});

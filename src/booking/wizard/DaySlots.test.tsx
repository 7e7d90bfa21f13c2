import { fireEvent, render, screen } from '@testing-library/react-native';
import type { BookingSlot } from '../../core/booking/records';
import DaySlots from './DaySlots';

const HALF_AN_HOUR = 1800;
const slotsOf = (count: number) =>
  Array.from({ length: count }, (_, place): BookingSlot => {
    const start = 1_800_000_000 + place * HALF_AN_HOUR;
    return [start, start + HALF_AN_HOUR];
  });

const press = ([start]: BookingSlot) => ({ onPress: jest.fn(), testID: `slot-${start}` });

function open(count: number, chosen?: number) {
  const slots = slotsOf(count);
  render(
    <DaySlots slots={slots} chosen={chosen === undefined ? undefined : slots[chosen]} pattern="D" press={press} />,
  );
}
const shown = () => screen.getAllByTestId(/^slot-/).length;

it('a day with many times shows them all after a press, and at once where a late one is chosen', () => {
  open(8);
  expect(shown()).toBe(8);
  open(20);
  expect(shown()).toBe(7);
  fireEvent.press(screen.getByTestId('more-slots'));
  expect(shown()).toBe(20);
  open(20, 12);
  expect(shown()).toBe(20);
});

it('a day of which others have taken most times leads to no more', () => {
  open(9);
  screen.rerender(<DaySlots slots={slotsOf(6)} pattern="D" press={press} />);
  expect(shown()).toBe(6);
  expect(screen.queryByTestId('more-slots')).toBeNull();
});

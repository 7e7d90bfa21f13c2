/*
 * Draws a small page whose sections appear one after the other, and asks for the last one while it
 * is still missing. `goTo` then only remembers the name, and `goAgain`, handed to `useOneByOne`,
 * leads there later.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { ScrollView, Text, View } from 'react-native';
import { useOneByOne } from '../lists/useOneByOne';
import { useAnchors } from './useAnchors';

const mockScrollTo = jest.fn();
const names = ['first', 'second', 'third'];

function Report() {
  const { page, section, goTo, goAgain } = useAnchors<string>();
  const drawn = useOneByOne(names.length, 1, goAgain);
  return (
    <ScrollView
      ref={(view) => {
        // Nothing is laid out in a test
        page.current = view && Object.assign(view, { getInnerViewRef: () => ({}), scrollTo: mockScrollTo });
      }}
    >
      <Text onPress={() => goTo('third')}>To the third</Text>
      {names.slice(0, drawn).map((name, index) => (
        <View
          key={name}
          ref={(view) => {
            // Places the sections 500 apart, so the third stands at 1000.
            const measureLayout = (_page: unknown, found: (x: number, top: number) => void) => found(0, 500 * index);
            section(name)(view && Object.assign(view, { measureLayout }));
          }}
        />
      ))}
    </ScrollView>
  );
}

it('leads to a part that was asked for before it was drawn', async () => {
  render(<Report />);
  fireEvent.press(screen.getByText('To the third'));
  expect(mockScrollTo).not.toHaveBeenCalled();
  await waitFor(() => expect(mockScrollTo).toHaveBeenCalledTimes(1));
  // The page stops `scale(12)` above the heading, so a little less than 1000 is expected; a
  // precision of -2 allows a difference of up to 50.
  expect(mockScrollTo.mock.lastCall[0].y).toBeCloseTo(1000, -2);
});

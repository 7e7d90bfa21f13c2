/*
 * Plays the keyboard's arrival by laying out the scroll view twice, the second time lower, and
 * checks where it scrolls for the focused field.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { type HostInstance, ScrollView, TextInput } from 'react-native';
import LayerScroll from './LayerScroll';

// The first case: 250 + 100 + 12 of room - 200 seen = 162 hidden, so it scrolls to 162. Scrolled
// by 200, the third gives -38 and nothing moves. In the last 512 is hidden, but the field's top,
// 300, is the limit.
test.each<[string, { top: number; height: number; scrolled?: number }, number | undefined]>([
  ['a field below the room that is left comes into view', { top: 250, height: 100 }, 162],
  ['so does one further down, from where the reader was', { top: 450, height: 100, scrolled: 200 }, 362],
  ['one that can be seen stays where it is', { top: 250, height: 100, scrolled: 200 }, undefined],
  ['of a field that is too high its beginning shows', { top: 300, height: 400 }, 300],
])('%s', (_, { top, height, scrolled = 0 }, shown) => {
  const scrollTo = jest.spyOn(ScrollView.prototype as unknown as ScrollView, 'scrollTo').mockReset();
  jest
    .spyOn(ScrollView.prototype as unknown as { getInnerViewRef: () => unknown }, 'getInnerViewRef')
    .mockReturnValue({});
  const measureLayout = (_page: unknown, found: (...place: number[]) => void) => found(0, top, 300, height);
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue({ measureLayout } as unknown as HostInstance);

  render(<LayerScroll testID="content" />);
  const view = screen.getByTestId('content');
  const lay = (room: number) => fireEvent(view, 'layout', { nativeEvent: { layout: { height: room } } });
  // The first layout only sets the height; growing from 0 must not scroll.
  lay(500);
  fireEvent.scroll(view, { nativeEvent: { contentOffset: { y: scrolled } } });
  expect(scrollTo).not.toHaveBeenCalled();
  lay(200);
  expect(scrollTo.mock.calls.map(([to]) => (to as { y: number }).y)).toEqual(shown === undefined ? [] : [shown]);
});

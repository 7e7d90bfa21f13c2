/*
 * Renders bars and checks what leaving does: the arrow and the Back key run the same action, quick
 * presses count once, and a bar whose screen isn't focused leaves the key alone. It also checks
 * which items replace others. Going back is mocked, so the tests count calls and nothing
 * navigates.
 */
import { NavigationContext } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ContextType } from 'react';
import { View } from 'react-native';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { pressBack } from '../../platform/back/listeners';
import NavBar from './NavBar';

const goBack = jest.spyOn(NavigationHelper, 'goBack').mockImplementation(() => undefined);
const pressArrow = () => {
  // The time of the last press outlives a test. Without this second, a press could be taken for
  // the double of an earlier one.
  jest.advanceTimersByTime(1000);
  fireEvent.press(screen.getByTestId('button-back'));
};

const onScreen = (isFocused: boolean) =>
  ({ isFocused: () => isFocused, addListener: () => undefined }) as unknown as NonNullable<
    ContextType<typeof NavigationContext>
  >;

beforeAll(() => void jest.useFakeTimers());
// Clears the recorded calls only: the empty implementation of `goBack` stays.
beforeEach(() => jest.clearAllMocks());

test('arrow and Back key do the same, always with the latest action', () => {
  const onCallBack = jest.fn();
  const first = jest.fn();
  const second = jest.fn();
  render(<NavBar title="Profile" onCallBack={onCallBack} />);
  pressArrow();
  pressBack();
  expect(goBack).toHaveBeenCalledTimes(2);
  expect(onCallBack).toHaveBeenCalledTimes(2);

  screen.rerender(<NavBar title="Profile" onCallBack={onCallBack} customBackAction={first} />);
  // Two renders in a row: a key handler that kept an earlier action would call `first`.
  screen.rerender(<NavBar title="Profile" onCallBack={onCallBack} customBackAction={second} />);
  pressArrow();
  pressBack();
  expect(second).toHaveBeenCalledTimes(2);
  expect(first).not.toHaveBeenCalled();
  // Still 2, from the presses before: a custom action replaces going back and the callback after
  // it.
  expect(onCallBack).toHaveBeenCalledTimes(2);
});

test('two quick presses on arrows that follow each other go back once', () => {
  const page = (title: string) => (
    <View>
      <NavBar key={title} title={title} />
    </View>
  );
  render(page('Second'));
  pressArrow();
  screen.rerender(page('First'));
  jest.advanceTimersByTime(100);
  fireEvent.press(screen.getByTestId('button-back'));
  expect(goBack).toHaveBeenCalledTimes(1);
});

test('only the bar of the screen in front answers the key', () => {
  const front = jest.fn();
  const hidden = jest.fn();
  render(
    <>
      <NavigationContext value={onScreen(true)}>
        <NavBar hideBackButton customBackAction={front} />
      </NavigationContext>
      <NavigationContext value={onScreen(false)}>
        <NavBar customBackAction={hidden} />
      </NavigationContext>
    </>,
  );
  pressBack();
  expect(front).toHaveBeenCalledTimes(1);
  expect(hidden).not.toHaveBeenCalled();
});

test('items take the places of the arrow and of each other', () => {
  const save = jest.fn();
  // An empty list is truthy, so it removes the arrow.
  render(<NavBar leftItems={[]} rightItems={[{ key: 1, title: 'Save', onPress: save, enableTouch: false }]} />);
  expect(screen.queryByTestId('button-back')).toBeNull();
  fireEvent.press(screen.getByText('Save'));
  expect(save).not.toHaveBeenCalled();

  screen.rerender(<NavBar rightItems={[{ key: 1, title: 'Save' }]} rightItemComponent={() => null} />);
  expect(screen.getByTestId('button-back')).toBeTruthy();
  expect(screen.queryByText('Save')).toBeNull();
});

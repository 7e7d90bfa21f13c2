/*
 * Mounts and removes loading parts under fake timers and counts what reaches the mocked
 * `announce`. Parts that overlap share one announcement, and only after all are gone can another
 * follow.
 */
import { render } from '@testing-library/react-native';
import { View } from 'react-native';
import { announce } from '../../platform/assistance/announce';
import LoadingComponent from './LoadingComponent';

jest.mock('../../platform/assistance/announce', () => ({ announce: jest.fn() }));

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(announce).mockClear();
});
afterEach(() => jest.useRealTimers());

const pageWith = (...parts: string[]) => (
  <View>
    {parts.map((part) => (
      <LoadingComponent key={part} />
    ))}
  </View>
);

test('a page that loads says so once, however many of its parts do, and again the next time', () => {
  const page = render(pageWith('a', 'b'));
  // One part stays, so the shared count falls from 2 to 1 and the timer that is running survives.
  page.rerender(pageWith('b'));
  jest.advanceTimersByTime(1000);
  expect(jest.mocked(announce).mock.calls).toEqual([['Loading']]);

  page.rerender(pageWith());
  page.rerender(pageWith('a'));
  jest.advanceTimersByTime(1000);
  expect(announce).toHaveBeenCalledTimes(2);
});

test('what is there at once needs no words', () => {
  const page = render(pageWith('a'));
  // Shorter than the 400 milliseconds of patience: unmounting the last part clears the timer.
  jest.advanceTimersByTime(200);
  page.unmount();
  jest.advanceTimersByTime(1000);
  expect(announce).not.toHaveBeenCalled();
});

/*
 * Runs the countdown on a faked clock, both second by second and with jumps in which no timer
 * fires.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useSecondsUntil } from './useSecondsUntil';

/**
 * Seventy seconds before midnight, so a countdown of 120 seconds ends on the next day.
 */
const START = new Date(2026, 2, 1, 23, 58, 50).getTime();

beforeEach(() => jest.useFakeTimers({ now: START }));
afterEach(() => jest.useRealTimers());

const wait = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));

/** The system stops the client's timers, while the clock goes on. */
function sleep(seconds: number) {
  // Moves the clock without firing timers; the second after it lets the waiting timer fire, and
  // the hook reads the clock again.
  jest.setSystemTime(Date.now() + seconds * 1000);
  wait(1);
}

it('counts whole seconds down to 0', () => {
  const { result } = renderHook(() => useSecondsUntil(START + 120_000));
  expect(result.current).toBe(120);
  wait(1);
  expect(result.current).toBe(119);
  wait(60);
  expect(result.current).toBe(59);
  wait(100);
  expect(result.current).toBe(0);
  expect(jest.getTimerCount()).toBe(0);
});

// The first row: 120 less 20 awake, 29 asleep and the 1 after waking leaves 70. The second adds up
// to 170, past the end, and stays at 0.
it.each([
  [29, 70],
  [149, 0],
])('%i s in the background count too, midnight or not', (seconds, left) => {
  const { result } = renderHook(() => useSecondsUntil(START + 120_000));
  wait(20);
  sleep(seconds);
  expect(result.current).toBe(left);
});

it('starts again for a new moment', () => {
  const { result, rerender } = renderHook(useSecondsUntil, { initialProps: START + 1000 });
  wait(30);
  expect(result.current).toBe(0);
  rerender(Date.now() + 120_000);
  expect(result.current).toBe(120);
  wait(2);
  expect(result.current).toBe(118);
});

/*
 * Moves a faked clock over two midnights under a mounted row, to see its wording follow `useNow`
 * without any new props.
 */
import { act, render, screen } from '@testing-library/react-native';
import NotificationItem from './rows/NotificationItem';
import { useNow } from './useNow';

afterEach(() => jest.useRealTimers());

/**
 * Made once, outside `Row`: `useNow` looks at the clock again whenever this object is another one,
 * so a new one at each drawing would never come to rest.
 */
const item = { id: 1, created_at: new Date(2026, 2, 12, 12, 8).toISOString() };
const Row = () => <NotificationItem item={item} index={0} onClickItem={jest.fn()} now={useNow(item)} />;

it('under an open page the news of one day become those of yesterday when the day is over', () => {
  jest.useFakeTimers({ now: new Date(2026, 2, 12, 18) });
  render(<Row />);
  screen.getByText('12:08 PM');
  // From 18:00 six hours lead exactly to midnight.
  act(() => jest.advanceTimersByTime(6 * 3_600_000));
  screen.getByText('Yesterday at 12:08 PM');
  act(() => jest.advanceTimersByTime(24 * 3_600_000));
  screen.getByText('Thu at 12:08 PM');
});

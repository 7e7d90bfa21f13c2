import { act, renderHook } from '@testing-library/react-native';
import { registerPopupHost } from '../../foundation/popup';
import { type IsWanted, useOneAtATime } from './useOneAtATime';

/** A request that ends when the test says so. */
function slow() {
  const asked: { isWanted: IsWanted; end: () => void; fail: (error: unknown) => void }[] = [];
  const task = (isWanted: IsWanted) =>
    new Promise<void>((end, fail) => {
      asked.push({ isWanted, end, fail });
    });
  return { asked, task };
}

test('presses do nothing until the first one has ended, however it ended', async () => {
  const show = jest.fn();
  const leave = registerPopupHost({ show, dismiss: jest.fn() });
  const { result } = renderHook(useOneAtATime);
  const { asked, task } = slow();
  const press = () => act(() => void result.current.run(task));
  press();
  press();
  expect(asked).toHaveLength(1);
  expect(result.current.isBusy).toBe(true);

  await act(async () => asked[0]?.fail({ message: 'Card refused' }));
  expect(result.current.isBusy).toBe(false);
  expect(show.mock.lastCall?.[0]).toMatchObject({ message: 'Card refused' });
  leave();
  press();
  expect(asked).toHaveLength(2);
});

test('a task knows when nobody waits for it any more', () => {
  const { result, unmount } = renderHook(useOneAtATime);
  const { asked, task } = slow();
  act(() => void result.current.run(task));
  expect(asked[0]?.isWanted()).toBe(true);
  act(() => result.current.giveUp());
  act(() => void result.current.run(task));
  expect(asked.map(({ isWanted }) => isWanted())).toEqual([false, true]);
  unmount();
  expect(asked[1]?.isWanted()).toBe(false);
});

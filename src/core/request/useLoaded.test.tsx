import { act, renderHook } from '@testing-library/react-native';
import { useLoaded } from './useLoaded';

it('never shows one record in the place of another, and keeps what it has while it asks anew', async () => {
  const answers: Record<string, (content?: string) => void> = {};
  const load = (id: string) =>
    new Promise<string | undefined>((resolve) => {
      answers[id] = resolve;
    });
  const answer = (id: string, content?: string) => act(async () => answers[id]?.(content));
  const { result, rerender } = renderHook((id: string) => useLoaded(id, () => load(id)), { initialProps: 'a' });

  const { a: late } = answers;
  rerender('b');
  await answer('b', 'B');
  await act(async () => late?.('A'));
  expect(result.current).toMatchObject({ content: 'B', isLoading: false });
  rerender('c');
  expect(result.current).toMatchObject({ content: undefined, isLoading: true });
  await answer('c');
  expect(result.current).toMatchObject({ isLoading: false, hasFailed: true });

  act(() => result.current.reload());
  expect(result.current).toMatchObject({ isLoading: true, hasFailed: false });
  await answer('c', 'C');
  act(() => result.current.reload());
  expect(result.current).toMatchObject({ content: 'C', isLoading: false, hasReloadFailed: false });
  await answer('c');
  expect(result.current).toMatchObject({ content: 'C', hasFailed: false, hasReloadFailed: true });
});

it('waits for its key, asks anew when a page is pulled down, and tells apart what is gone and what nobody knows', async () => {
  let [end, fail]: [(content: string) => void, (error: object) => void] = [jest.fn(), jest.fn()];
  const load = jest.fn(
    (_id: number) =>
      new Promise<string>((resolve, reject) => {
        [end, fail] = [resolve, reject];
      }),
  );
  const { result, rerender } = renderHook((id: number | undefined) => useLoaded(id, load), {
    initialProps: undefined as number | undefined,
  });
  await act(async () => result.current.reload());
  expect(result.current).toMatchObject({ isLoading: true, hasFailed: false });
  expect(load).not.toHaveBeenCalled();
  rerender(5);
  expect(load).toHaveBeenCalledWith(5);
  await act(async () => end('A'));

  act(() => result.current.refresh());
  expect(result.current).toMatchObject({ content: 'A', isRefreshing: true });
  await act(async () => end('B'));
  expect(result.current).toMatchObject({ content: 'B', isRefreshing: false });

  const read = async (answer: () => void) => {
    let came: unknown = 'nothing yet';
    await act(async () => {
      const reading = result.current.read();
      await Promise.resolve();
      answer();
      came = await reading;
    });
    return came;
  };
  expect(await read(() => end('C'))).toBe('C');
  expect(await read(() => fail({ statusCode: 404 }))).toBeNull();
  expect(await read(() => fail({ type: -1 }))).toBeUndefined();
});

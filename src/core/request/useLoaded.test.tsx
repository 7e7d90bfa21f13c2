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
  rerender('a');
  expect(result.current).toMatchObject({ content: undefined, isLoading: true });
  await answer('a');
  expect(result.current).toMatchObject({ isLoading: false, hasFailed: true });

  act(() => result.current.reload());
  expect(result.current).toMatchObject({ isLoading: true, hasFailed: false });
  await answer('a', 'A');
  act(() => result.current.reload());
  expect(result.current).toMatchObject({ content: 'A', isLoading: false });
  await answer('a');
  expect(result.current).toMatchObject({ content: 'A', hasFailed: false });
});

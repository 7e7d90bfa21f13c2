/*
 * Mounts a paged list whose second page always fails, and counts the requests before and after a
 * press on the retry button.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { startClient } from '../../../testing/startClient';
import { settle } from '../../../testing/watchClient';
import { usePagedList } from '../../core/request/usePagedList';
import Text from '../elements/Text';
import PagedList from './PagedList';

const first = { status: 200, headers: {}, data: { results: ['One'], links: { next: '/further' } } };
/**
 * Once it has rejected, PagedList passes no onEndReached, which keeps the count at 1.
 */
const loadNext = jest.fn(() => Promise.reject(new Error('No connection')));

function Page() {
  const list = usePagedList<string>(async () => first, undefined, { loadNext });
  return <PagedList list={list} keyOf={(row) => row} renderRow={(row) => <Text>{row}</Text>} />;
}

it('asks once for a further page that does not come, and again when it is wanted', async () => {
  await startClient();
  render(<Page />);
  // Nothing is laid out in a test, so the end of the list is always near
  await screen.findByTestId('try-again');
  // Leaves time for a wrongly repeated request to show before counting.
  await act(() => settle());
  expect(loadNext).toHaveBeenCalledTimes(1);
  // The press reaches loadMore through ListEnd.
  fireEvent.press(screen.getByTestId('try-again'));
  await act(() => settle());
  expect(loadNext).toHaveBeenCalledTimes(2);
});

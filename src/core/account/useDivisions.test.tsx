import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { Id } from '../../foundation/id';
import type { Reply } from '../request/types';
import type { GeoDivision } from './records';
import { useDivisions } from './useDivisions';

const replied = (...names: string[]): Reply<GeoDivision[]> => ({
  status: 200,
  headers: {},
  data: names.map((name, id) => ({ id, name })),
});
const namesOf = (lists: { list: GeoDivision[] }[]) => lists.map(({ list }) => list.map(({ name }) => name).join());

test('a late list never stands below another province, and one that failed is asked for again', async () => {
  const answers = new Map<Id, (reply?: Reply<GeoDivision[]>) => void>();
  const below = jest.fn((id: Id) => new Promise<Reply<GeoDivision[]> | undefined>((end) => answers.set(id, end)));
  const top = async () => replied('Hà Nội', 'Huế');
  const { result, rerender } = renderHook(({ province }: { province?: Id }) => useDivisions(top, below, [province]), {
    initialProps: {},
  });
  await waitFor(() => expect(namesOf(result.current)).toEqual(['Hà Nội,Huế', '']));
  expect(below).not.toHaveBeenCalled();

  rerender({ province: 1 });
  rerender({ province: 2 });
  await act(async () => answers.get(1)?.(replied('Ba Đình')));
  expect(namesOf(result.current)[1]).toBe('');
  expect(result.current[1]?.isLoading).toBe(true);

  await act(async () => answers.get(2)?.());
  expect(result.current[1]).toMatchObject({ isLoading: false, hasFailed: true });
  await act(async () => result.current[1]?.reload());
  await act(async () => answers.get(2)?.(replied('Phú Xuân')));
  expect(namesOf(result.current)[1]).toBe('Phú Xuân');
  expect(below).toHaveBeenCalledTimes(3);
});

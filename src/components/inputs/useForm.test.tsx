import { act, renderHook } from '@testing-library/react-native';
import { type Faults, useForm } from './useForm';

interface Values {
  name: string;
  address: string;
  tests: { id: number }[];
}

const stored: Values = { name: '', address: '', tests: [{ id: 1 }] };
const check = ({ name }: Values): Faults<Values> => (name ? {} : { name: 'full_name_is_required' });

function open() {
  const { result, rerender } = renderHook(({ initial }: { initial: Values }) => useForm(initial, check), {
    initialProps: { initial: stored },
  });
  return {
    form: () => result.current,
    type: (field: keyof Values, value: unknown) => act(() => result.current.setFieldValue(field, value)),
    store: (changes: Partial<Values>) => rerender({ initial: { ...stored, ...changes } }),
  };
}

test('a profile that arrives late fills what nobody has typed into, and nothing else', () => {
  const { form, type, store } = open();
  type('name', 'Lan');
  act(() => form().submit(jest.fn()));
  store({ name: 'Minh', address: '12 Lý Tự Trọng' });
  expect(form().values).toEqual({ ...stored, name: 'Lan', address: '12 Lý Tự Trọng' });
  expect(form().isChanged).toBe(true);

  act(() => form().reset());
  expect(form().values.name).toBe('Minh');
  expect(form().isChanged).toBe(false);
});

test('a list that is built anew with the same content changes nothing', () => {
  const { form, type, store } = open();
  store({ tests: [{ id: 1 }] });
  expect(form().isChanged).toBe(false);
  type('tests', [{ id: 1 }]);
  expect(form().isChanged).toBe(false);
  type('tests', [{ id: 1 }, { id: 2 }]);
  store({ tests: [{ id: 3 }] });
  expect(form().values.tests).toEqual([{ id: 1 }, { id: 2 }]);
});

test('once it is saved a field follows what is stored again', () => {
  const { form, type, store } = open();
  type('name', 'Lan');
  store({ name: 'Lan' });
  expect(form().isChanged).toBe(false);
  store({ name: 'Lan Anh' });
  expect(form().values.name).toBe('Lan Anh');
});

test('values with a fault are not sent, and every message may show', () => {
  const { form, type } = open();
  const send = jest.fn();
  act(() => form().submit(send));
  expect(send).not.toHaveBeenCalled();
  expect(form().touched).toEqual({ name: true, address: true, tests: true });
  type('name', 'Lan');
  act(() => form().submit(send));
  expect(send).toHaveBeenCalledWith({ ...stored, name: 'Lan' });
});

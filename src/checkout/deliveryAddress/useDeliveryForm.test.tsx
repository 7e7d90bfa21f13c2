import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { watchClient } from '../../../testing/watchClient';
import { useDeliveryForm } from './useDeliveryForm';

test.each([
  ['fills an empty form', undefined, { address: '1 Example Street', delivery_ward: { name: 'Phường Ví Dụ' } }],
  ['leaves an address that has been begun', '9 New Street', { address: '9 New Street', delivery_ward: null }],
])('the last delivery, should it come late, %s', async (_, typed, expected) => {
  const { store, service, signIn } = await watchClient();
  signIn('big');
  service.world.rules.push({ path: '/api/v1/payment-request/last-delivery-information/', delay: 300 });
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result } = renderHook(() => useDeliveryForm(true), { wrapper });
  if (typed) act(() => result.current.form.setFieldValue('address', typed));
  await waitFor(() => expect(result.current.form.values.delivery_country).toMatchObject({ code: 'VNM' }));
  expect(result.current.form.values).toMatchObject(expected);
});

import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { openScreen } from '../../../../testing/openScreen';
import { startClient } from '../../../../testing/startClient';
import { profileKept } from '../../../core/account/userProfileSlice';
import type { RouteName } from '../../../core/navigation/routes';
import AdvocateEditBranchScreen from './AdvocateEditBranchScreen';
import AdvocateInformation from './AdvocateInformation';
import BankAccountInfo from './BankAccountInfo';

async function open(route: RouteName, Screen: ComponentType | typeof AdvocateEditBranchScreen) {
  const client = await startClient();
  const account = client.signIn('bank');
  client.store.dispatch(profileKept(structuredClone(account.profile)));
  openScreen(client, route, Screen);
  return { ...client, account, shown: () => client.store.getState().userprofile.userprofile };
}

test('the payout account is saved once it differs from what was saved last', async () => {
  const { store, account, shown, service } = await open('BankAccountInfo', BankAccountInfo);
  const count = () => service.world.requests.filter(({ method }) => method === 'PATCH').length;
  const former = account.profile.affiliator?.bank_number ?? '';
  fireEvent.press(await screen.findByText('Save'));
  expect(count()).toBe(0);

  fireEvent.changeText(screen.getByTestId('input-bank_number'), '0099\n88');
  // Something else changes while the account is typed
  act(() => void store.dispatch(profileKept({ ...shown(), name: 'Another name' })));
  fireEvent.press(screen.getByText('Save'));
  await waitFor(() => expect(account.profile.affiliator?.bank_number).toBe('009988'));
  await waitFor(() => expect(shown()).toMatchObject({ name: 'Another name', affiliator: { bank_number: '009988' } }));

  fireEvent.press(await screen.findByText(/^ok$/i));
  fireEvent.changeText(await screen.findByTestId('input-bank_number'), former);
  fireEvent.press(screen.getByText('Save'));
  await waitFor(() => expect(account.profile.affiliator?.bank_number).toBe(former));
  expect(count()).toBe(2);
});

test('a refused value stays in its sheet; a name can’t be emptied', async () => {
  const { account, service } = await open('AdvocateInformation', AdvocateInformation);
  fireEvent.press(await screen.findByTestId('information-name'));
  fireEvent.changeText(await screen.findByTestId('input-value'), ' ');
  fireEvent.press(screen.getByTestId('save-value'));
  expect(service.world.requests.some(({ method }) => method !== 'GET')).toBe(false);

  fireEvent.press(screen.getByLabelText('Close'));
  fireEvent.press(await screen.findByTestId('information-tax_number'));
  fireEvent.changeText(await screen.findByTestId('input-value'), '0312');
  service.world.rules.push({ path: '/api/v1/affiliator/', status: 500 });
  fireEvent.press(screen.getByTestId('save-value'));
  fireEvent.press(await screen.findByText(/^ok$/i));
  expect((await screen.findByTestId('input-value')).props.value).toBe('0312');
  expect(account.profile.affiliator?.tax_number).not.toBe('0312');
});

test('a branch leads to its departments, and back leads to the branches', async () => {
  await open('AdvocateEditBranchScreen', AdvocateEditBranchScreen);
  fireEvent.press(await screen.findByTestId('unit-81'));
  expect(await screen.findByTestId('unit-8200')).toBeTruthy();
  expect(screen.queryByTestId('unit-81')).toBeNull();
  fireEvent.press(screen.getByTestId('button-back'));
  expect(await screen.findByTestId('unit-81')).toBeTruthy();
  expect(screen.queryByTestId('unit-8200')).toBeNull();
});

test('what was saved without an answer stands on the page; a sheet opened meanwhile stays', async () => {
  const { account, service, shown } = await open('AdvocateInformation', AdvocateInformation);
  const change = async (row: string, text: string) => {
    fireEvent.press(await screen.findByTestId(`information-${row}`));
    fireEvent.changeText(await screen.findByTestId('input-value'), text);
    fireEvent.press(screen.getByTestId('save-value'));
  };
  service.world.rules.push({ path: '/api/v1/affiliator/', losesAnswer: true, times: 1 });
  await change('tax_number', '0312');
  await waitFor(() => expect(shown().affiliator?.tax_number).toBe('0312'));
  expect(screen.queryByText(/internet connection/)).toBeNull();

  service.world.rules.push({ path: '/api/v1/user-profile/', method: 'PATCH', losesAnswer: true, delay: 300, times: 1 });
  await change('name', 'Lan Anh');
  fireEvent.press(screen.getByLabelText('Close'));
  fireEvent.press(await screen.findByTestId('information-id_number'));
  fireEvent.changeText(await screen.findByTestId('input-value'), 'typed');
  await waitFor(() => expect(shown().name).toBe('Lan Anh'));
  expect(account.profile.name).toBe('Lan Anh');
  expect(screen.getByTestId('input-value').props.value).toBe('typed');
});

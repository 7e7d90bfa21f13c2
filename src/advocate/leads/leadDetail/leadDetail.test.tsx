import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { openScreen } from '../../../../testing/openScreen';
import { startClient } from '../../../../testing/startClient';
import { profileKept } from '../../../core/account/userProfileSlice';
import { actionUpdateAdvocateMode } from '../../../core/advocate/advocateSlice';
import { setConnected } from '../../../platform/network/index.node';
import EditLeadScreen from '../leadForm/EditLeadScreen';
import LeadDetail from './LeadDetail';

async function start() {
  const client = await startClient();
  client.store.dispatch(profileKept(structuredClone(client.signIn('adv').profile)));
  client.store.dispatch(actionUpdateAdvocateMode({ affiliateMode: true }));
  return client;
}

test('a lead of whom few members are known is neither shown as empty nor changed before the others are there', async () => {
  const client = await start();
  client.service.world.rules.push({ path: '/api/v1/affiliate-lead/3102/', status: 500, times: 1 });
  openScreen(client, 'LeadDetailScreen', LeadDetail, { leadDetail: { id: 3102, contact_name: 'Trần Văn Khải' } });

  const again = await screen.findByTestId('try-again');
  expect([screen.queryByTestId('edit-lead'), screen.queryByTestId('lead-interests')]).toEqual([null, null]);
  act(() => fireEvent.press(again));
  expect(await screen.findByTestId('edit-lead')).toBeTruthy();
});

test('an order made while the connection was gone is known when it returns, and no second one is offered', async () => {
  const client = await start();
  openScreen(client, 'LeadDetailScreen', LeadDetail, { leadDetail: { id: 3100 } });
  await screen.findByTestId('create-order');
  act(() => setConnected(false));
  const lead = client.service.world.leads.find(({ id }) => id === 3100);
  lead?.orders.push({ id: 1, state: 1, made: new Date().toISOString(), cart: { id: 1, lines: [] } });
  act(() => setConnected(true));
  await waitFor(() => expect(screen.queryAllByTestId('create-order').length).toBe(0));
});

test('what was saved of a lead without an answer is told as saved, and the next form begins with it', async () => {
  const { service } = await start().then((client) => {
    openScreen(client, 'LeadDetailScreen', LeadDetail, { leadDetail: { id: 3102 } }, { EditLeadScreen });
    return client;
  });
  const edit = async (text: string) => {
    fireEvent.press(await screen.findByTestId('edit-lead'));
    fireEvent.changeText(await screen.findByTestId('input-address'), text);
    await act(async () => fireEvent.press(screen.getByTestId('save-lead')));
  };
  service.world.rules.push({ method: 'PUT', path: '/api/v1/affiliate-lead/3102/', losesAnswer: true, times: 1 });
  await edit('1 New Road');
  await screen.findByText('Info updated successfully!');
  fireEvent.press(screen.getByText(/^ok$/i));
  fireEvent.press(await screen.findByTestId('edit-lead'));
  expect((await screen.findByTestId('input-address')).props.value).toBe('1 New Road');
});

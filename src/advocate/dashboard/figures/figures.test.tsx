import { screen, within } from '@testing-library/react-native';
import { openScreen } from '../../../../testing/openScreen';
import { startClient } from '../../../../testing/startClient';
import { profileKept } from '../../../core/account/userProfileSlice';
import { actionUpdateAdvocateMode } from '../../../core/advocate/advocateSlice';
import OrderManagement from '../../orders/orderList/OrderManagement';
import CorporateDataComponent from './CorporateDataComponent';

const BRANCH = '/api/v3/advocate-admin/branches/81/';

async function start(path: string, body: object) {
  const client = await startClient();
  client.store.dispatch(profileKept(structuredClone(client.signIn('boss').profile)));
  client.store.dispatch(actionUpdateAdvocateMode({ affiliateMode: true, managedBranch: { id: 81 } }));
  client.service.world.rules.push({ method: 'GET', path, status: 200, body });
  return client;
}

const Figures = () => <CorporateDataComponent showModalExport={jest.fn()} onPressBranch={jest.fn()} />;

it.each([
  // Of what it leaves out among others there may be none
  ['leads and their stages are not there', { orders_count_data: { 2: 3 } }, ['0 Canceled', '0 Failed', '0 Pending'], 2],
  ['nothing is there, told once for all', {}, [], 1],
])('of the figures of a branch %s', async (_, figures, zeros, failures) => {
  const client = await start(`${BRANCH}dashboard-data/`, figures);
  openScreen(client, 'AdvocateDashBoardScreen', Figures);
  await screen.findByText('Service tracking');
  expect(await screen.findAllByTestId('try-again')).toHaveLength(failures);
  // Counts: of a year or month that has just begun the revenue is 0 đ
  expect(
    screen
      .queryAllByText(/^0 [A-Z]/)
      .map(({ props }) => props.children)
      .sort(),
  ).toEqual(zeros);
});

it('a reply without a list of orders doesn’t tell that there are none', async () => {
  const client = await start(`${BRANCH}orders-pagination/`, { meta: { pagination: { count: 0 } } });
  openScreen(client, 'OderManagement', OrderManagement, { isBranch: true });
  const orders = await screen.findByTestId('orders-0');
  await within(orders).findByTestId('try-again');
  expect(screen.queryByText(/no pending/i)).toBeNull();
});

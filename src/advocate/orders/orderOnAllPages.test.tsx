import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { heldBy } from '../../../service/state/leads';
import { openScreen } from '../../../testing/openScreen';
import { startClient } from '../../../testing/startClient';
import { profileKept } from '../../core/account/userProfileSlice';
import { actionUpdateAdvocateMode } from '../../core/advocate/advocateSlice';
import { navigationRef } from '../../core/navigation/NavigationHelper';
import { setTransport } from '../../core/request/send';
import { ADVOCATE_ORDER_STATE } from '../../foundation/constants/commerce';
import LeadDetail from '../leads/leadDetail/LeadDetail';
import SelectLeadShoppingProfile from '../leads/orderPerson/SelectLeadShoppingProfile';
import EditOrderLead from './orderEditor/EditOrderLead';
import OrderLeadDetail from './orderList/OrderLeadDetail';
import OrderManagement from './orderList/OrderManagement';
import CreateOrderLead from './serviceChoice/CreateOrderLead';

const pages = {
  SelectLeadShoppingProfile,
  CreateOderLead: CreateOrderLead,
  EditOderLead: EditOrderLead,
  OderManagement: OrderManagement,
  OrderLeadDetail,
};
const ORDERS = '/api/v3/advocate/affiliate-orders/';

/** A page below may have one of the same name. */
const press = async (id: string) => {
  const all = await screen.findAllByTestId(id);
  act(() => {
    fireEvent.press(all.at(-1) as never);
  });
};

test('an order that is made, changed twice and cancelled is so on every page at once, though nothing can be read', async () => {
  const client = await startClient();
  const { service, store } = client;
  store.dispatch(profileKept(structuredClone(client.signIn('adv').profile)));
  store.dispatch(actionUpdateAdvocateMode({ affiliateMode: true }));
  const leadDetail = { id: 3100 };
  openScreen(client, 'LeadDetailScreen', LeadDetail, { leadDetail }, pages);
  await screen.findByTestId('create-order');
  act(() => navigationRef.navigate('OderManagement'));
  const before = (await screen.findAllByTestId('order-row')).length;
  act(() => navigationRef.goBack());

  // From then on writes alone get through
  const failReading = () => service.world.rules.push({ method: 'GET', path: '/api/', status: 500 });
  setTransport(async (address, init) => {
    const reply = await service.handle(new Request(new URL(address, 'http://service.test'), init));
    if (address.endsWith(ORDERS)) failReading();
    return reply;
  });
  await press('create-order');
  await press('for-lead');
  await press('service-202');
  await press('services-next');
  await press('submit-order');
  await press('order-ok');
  const idItem = service.world.leads.find(({ id }) => id === leadDetail.id)?.orders[0]?.id ?? 0;
  await screen.findByTestId(`lead-order-${idItem}`);
  expect(screen.queryByTestId('create-order')).toBeNull();
  act(() => navigationRef.navigate('OderManagement'));
  await waitFor(() => expect(screen.getAllByTestId('order-row')).toHaveLength(before + 1));

  service.world.rules.length = 0;
  act(() => navigationRef.navigate('OrderLeadDetail', { idItem }));
  await screen.findByTestId('order-detail');
  failReading();
  const change = async (field: string, text: string) => {
    await press('edit-order');
    fireEvent.changeText(await screen.findByTestId(`input-${field}`), text);
    await press('submit-order');
    await screen.findByText(new RegExp(text));
  };
  await change('delivery_address', '1 New Road');
  await change('payment_note', 'Ring twice');
  const sent = service.world.requests.filter(({ method, path }) => method === 'PUT' && path.startsWith(ORDERS));
  expect(sent.at(-1)?.body).toMatchObject({ delivery_address: '1 New Road', payment_note: 'Ring twice' });

  await press('cancel-order');
  fireEvent.press(await screen.findByText('Yes'));
  await screen.findByText('Canceled');
  expect(screen.queryByTestId('pay-order')).toBeNull();
  act(() => navigationRef.goBack());
  await press('order-tab-1');
  await within(await screen.findByTestId('orders-1')).findByText('Hồ Anh Khoa');
  act(() => navigationRef.navigate('LeadDetailScreen', { leadDetail }));
  await screen.findByText('Canceled');
  expect(screen.getByText(/1 New Road/)).toBeTruthy();
});

test.each([
  ['cancel', async () => fireEvent.press(await screen.findByText('Yes')), () => screen.findByText('Canceled')],
  [
    'delete',
    () => press('confirm-delete'),
    () => waitFor(() => expect(screen.queryByTestId('order-detail')).not.toBeOnTheScreen()),
  ],
  [
    'edit',
    async () => {
      fireEvent.changeText(await screen.findByTestId('input-payment_note'), 'Ring twice');
      await press('submit-order');
    },
    () => screen.findByText(/Ring twice/),
  ],
])('without an answer to "%s" the order itself tells that it has happened', async (step, confirm, happened) => {
  const client = await startClient();
  const { service, store } = client;
  store.dispatch(profileKept(structuredClone(client.signIn('adv').profile)));
  store.dispatch(actionUpdateAdvocateMode({ affiliateMode: true }));
  openScreen(client, 'OrderLeadDetail', OrderLeadDetail, { idItem: 31030 }, pages);
  await screen.findByTestId('order-detail');
  for (const path of ['/api/v1/affiliate-order/', ORDERS]) {
    service.world.rules.push({ path: `${path}31030/`, losesAnswer: true, times: 1 });
  }
  await press(`${step}-order`);
  await confirm();
  await happened();
  expect(screen.queryByText('OK')).toBeNull();
});

test('news about an order that is gone close its page again, with the reason', async () => {
  const client = await startClient();
  client.store.dispatch(profileKept(structuredClone(client.signIn('adv').profile)));
  client.store.dispatch(actionUpdateAdvocateMode({ affiliateMode: true }));
  const { isOpen } = openScreen(client, 'OrderLeadDetail', OrderLeadDetail, { idItem: 99 });
  await screen.findByText('OK');
  expect(isOpen()).toBe(false);
});

test('all orders are asked for once, whatever is typed, and again when the page of one tells that it has been paid', async () => {
  const client = await startClient();
  client.store.dispatch(profileKept(structuredClone(client.signIn('adv').profile)));
  client.store.dispatch(actionUpdateAdvocateMode({ affiliateMode: true }));
  openScreen(client, 'OderManagement', OrderManagement, undefined, pages);
  const before = (await screen.findAllByTestId('order-row')).length;
  const { world } = client.service;
  const order = heldBy(world.leads, 31)
    .flatMap(({ orders }) => orders)
    .find(({ state, payment }) => state === ADVOCATE_ORDER_STATE.PENDING && !payment);
  Object.assign(order ?? {}, { state: ADVOCATE_ORDER_STATE.DONE });
  act(() => navigationRef.navigate('OrderLeadDetail', { idItem: order?.id ?? 0 }));
  await screen.findByTestId('order-detail');
  act(() => navigationRef.goBack());
  await waitFor(() => expect(screen.getAllByTestId('order-row')).toHaveLength(before - 1));

  fireEvent.changeText(screen.getByTestId('search-orders-0'), 'nobody');
  const asked = () => world.requests.filter(({ path }) => path.endsWith('/personal-orders/'));
  await waitFor(() => expect(asked().map(({ query }) => query.q)).toEqual([undefined, undefined, 'nobody']));
});

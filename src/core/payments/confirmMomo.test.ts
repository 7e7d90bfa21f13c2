import { startClient } from '../../../testing/startClient';
import { until } from '../../../testing/until';
import { walletPhone } from '../../platform/walletApps/index.node';
import { reloadProfile } from '../account/profile';
import { paymentCart } from '../cart/endpoints';
import { actionClearData } from '../store/sharedActions';
import { momoStarted } from './confirmMomo';
import { listenToMomo } from './listenToMomo';

jest.mock('../../platform/walletApps', () => jest.requireActual('../../platform/walletApps/index.node'));
beforeAll(listenToMomo);

/** The client while its customer is in MoMo. */
async function pay(name: string) {
  const client = await startClient();
  const account = client.signIn(name);
  await reloadProfile();
  const body = { cart: account.carts.own.id, payment_type: 'MOMO', amount_flight_from_wallet: 0 };
  const orderId = (await paymentCart(body))?.data?.payment_data?.partnerRefId;
  momoStarted(orderId);
  const [payment] = account.payments;
  return { client, payment, tell: () => walletPhone.listeners.onMomoResult({ status: 0, data: 'proof', orderId }) };
}

it('what MoMo tells a client that was ended meanwhile reaches the service', async () => {
  const { client, payment, tell } = await pay('buyer');
  await client.restart();
  tell();
  await until(() => payment?.status === 2);
});

it('what it tells after a sign-out waits for the user who has paid', async () => {
  const { client, payment, tell } = await pay('big');
  client.store.dispatch(actionClearData());
  client.signIn('full');
  await reloadProfile();
  tell();
  client.store.dispatch(actionClearData());
  expect(client.service.world.requests.filter(({ path }) => path.endsWith('/momo-pay/'))).toEqual([]);
  client.signIn('big');
  await reloadProfile();
  await until(() => payment?.status === 2);
});

import { startClient } from '../../../testing/startClient';
import { until } from '../../../testing/until';
import { setInFront } from '../../platform/foreground/index.node';
import { isCartKnown } from '../cart/loads';
import { vouchersGiven } from '../payments/confirmed';
import { outdate } from '../request/loads';
import { countIn, fetchCounts } from './counts';
import { reloadProfile } from './profile';

async function open(name: string) {
  const client = await startClient();
  const account = client.signIn(name);
  await reloadProfile();
  await fetchCounts();
  const count = (kind: 'vouchers' | 'cart_items') => countIn(kind)(client.store.getState());
  const asked = (path: string) => client.service.world.requests.filter((request) => request.path === path).length;
  return { ...client, account, count, asked };
}

it('counts what has been given at once, whether anything can be loaded or not', async () => {
  const { service, count } = await open('rich');
  service.world.rules.push({ path: '/', status: 500 });
  const before = count('vouchers');
  vouchersGiven([{ id: 77 }, { id: 78 }]);
  await fetchCounts();
  expect([before, count('vouchers')]).toEqual([2, 4]);
});

it('the cart is looked at before anybody adds to it, once its number tells of another device', async () => {
  const { account, asked, count } = await open('gate0');
  expect([await isCartKnown(), await isCartKnown(), asked('/api/v1/cart/')]).toEqual([true, true, 1]);

  account.carts.own.lines = [];
  await fetchCounts();
  expect(await isCartKnown()).toBe(true);
  expect([asked('/api/v1/cart/'), count('cart_items')]).toEqual([2, 0]);
});

it('what an earlier visit has counted is counted anew, also when it has changed before anybody asks', async () => {
  const { account, persistor, restart, asked } = await open('rich');
  const path = `/api/v1/user-profile/${account.profile.id}/count-data/`;
  await persistor.flush();
  await restart();
  const before = asked(path);
  outdate('counts');
  await fetchCounts();
  expect(asked(path)).toBe(before + 1);
});

it('badges tell what has arrived while the client lay in the background', async () => {
  const { account, store } = await open('rich');
  const pending = () => countIn('pending_notifications')(store.getState());
  const before = pending();
  for (const notification of account.notifications) notification.is_pending = false;
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 60_000);
  setInFront(false);
  setInFront(true);
  await until(() => pending() !== before);
  now.mockRestore();
  expect(pending()).toBe(0);
});

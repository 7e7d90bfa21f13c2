import { startClient } from '../../../testing/startClient';
import { until } from '../../../testing/until';
import { profileKept } from '../account/userProfileSlice';
import { addToOrder } from './addToOrder';
import { cartLines, preparedOrdersIn } from './carts';
import { reloadPreparedOrders } from './loads';

const ORDER = 31030;

async function lead() {
  const { service, signIn, store } = await startClient();
  const { carts, shoppers, profile } = signIn('lead');
  store.dispatch(profileKept(profile));
  const order = carts.prepared.find(({ id }) => id === ORDER)?.cart ?? { lines: [] };
  const add = async () => (await addToOrder(ORDER, 213, { shopping_profile_id: shoppers[0]?.id })).is;
  const count = () => order.lines.filter(({ product }) => product === 213).length;
  const sent = () => service.world.requests.filter(({ path }) => path.endsWith('/add-item/')).map(({ body }) => body);
  return { add, sent, count, order, store, rules: service.world.rules };
}

test('a test comes into an order once, and again when the advocate has taken it out', async () => {
  const { add, count, order, sent } = await lead();
  // From two pages at once
  expect([...(await Promise.all([add(), add()])), count()]).toEqual(['added', 'present', 1]);
  expect(sent()).toMatchObject([{ test_category_ids: [213], voucher_id: null }]);
  order.lines = order.lines.filter(({ product }) => product !== 213);
  expect([await add(), count()]).toEqual(['added', 1]);
});

test('without an answer nothing is sent again before the order has told what is in it', async () => {
  const { add, count, rules } = await lead();
  const path = `/api/v3/lead/pending-orders/${ORDER}/`;
  rules.push({ path: `${path}add-item/`, losesAnswer: true, returnDelay: 20, times: 1 });
  const first = add();
  await until(() => count() === 1);
  rules.push({ method: 'GET', path, status: 502, times: 2 });
  expect([await first, await add(), await add(), count()]).toEqual(['failed', 'failed', 'present', 1]);
});

test('what has come into an order shows everywhere, also when nothing can be loaded after it', async () => {
  const { add, sent, rules, store } = await lead();
  await reloadPreparedOrders();
  const added = add();
  await until(() => sent().length > 0);
  rules.push({ method: 'GET', path: '/api/v3/lead/pending-orders/', status: 502 });
  expect(await added).toBe('added');
  const order = preparedOrdersIn(store.getState()).find(({ id }) => id === ORDER);
  expect(cartLines(order?.cart).filter(({ test_category }) => test_category?.id === 213)).toHaveLength(1);
});

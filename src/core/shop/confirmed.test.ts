import { startClient } from '../../../testing/startClient';
import { buyType } from '../../foundation/constants/commerce';
import { cartIn, cartKey, cartLines } from '../cart/carts';
import { cartOrdered, cartTold, pricesChanged } from '../cart/confirmed';
import type { Cart } from '../cart/records';
import { loads, tell } from '../request/loads';
import { shopperAdded, shopperChanged, shopperGone } from './confirmed';
import type { LoadedItem, ShoppingProfile } from './records';
import { actionUpdateShopFor } from './shopSlice';

const an = { id: 1, name: 'An' };
const bao = { id: 2, name: 'Bảo' };
const line = (id: number, person: ShoppingProfile) => ({
  id,
  amount: 100,
  test_category: { id: 211 },
  shopping_profile: person,
});
const group = (id: number, person: ShoppingProfile) => ({ ...person, items: [line(id, person)] });
const cart: Cart = { id: 7, shopping_profiles: [group(10, an), group(20, bao)] };

/** All places that name a person, after what has happened. */
async function after(change: () => void) {
  const { store } = await startClient();
  loads.setQueryData(['shoppers'], [an, bao]);
  loads.setQueryData(['product', 'own', 211], { item: { id: 211, shopping_profiles: [an, bao] } });
  tell(cartKey('classic'), cart);
  store.dispatch(actionUpdateShopFor({ select_profile: an }));
  change();
  const state = store.getState();
  const names = (list: readonly ShoppingProfile[] | undefined) => list?.map(({ name }) => name);
  const product = loads.getQueryData<LoadedItem>(['product', 'own', 211])?.item;
  return {
    chosen: state.shop.shoppingProfile.select_profile?.name,
    shoppers: names(loads.getQueryData<ShoppingProfile[]>(['shoppers'])),
    buyers: names(product?.shopping_profiles),
    inCart: names(cartIn(state).shopping_profiles as ShoppingProfile[]),
    bought: product?.shopping_profiles?.map(({ buy_type }) => buy_type),
    amounts: cartLines(cartIn(state)).map(({ amount }) => amount),
  };
}

it.each<[string, () => void, object]>([
  [
    'there is another person',
    () => shopperAdded({ id: 3, name: 'Chi' }),
    { buyers: ['An', 'Bảo', 'Chi'], chosen: 'An' },
  ],
  [
    'a person has another name',
    () => shopperChanged({ id: 1, name: 'Mai' }),
    { chosen: 'Mai', shoppers: ['Mai', 'Bảo'], buyers: ['Mai', 'Bảo'], inCart: ['Mai', 'Bảo'] },
  ],
  [
    'a person is gone',
    () => shopperGone(1),
    { chosen: undefined, shoppers: ['Bảo'], buyers: ['Bảo'], inCart: ['Bảo'], amounts: [100] },
  ],
  [
    'a test is in the cart for one of them',
    () => cartTold('classic', { id: 7, shopping_profiles: [group(20, bao)] }),
    { bought: [undefined, buyType.IN_CART], inCart: ['Bảo'] },
  ],
  [
    'a line costs something else',
    () => pricesChanged({ lineId: 10 }),
    { amounts: [undefined, undefined], inCart: ['An', 'Bảo'] },
  ],
  ['another cart costs something else', () => pricesChanged({ cartId: 8 }), { amounts: [100, 100] }],
  ['the cart has become an order', () => cartOrdered(7), { amounts: [] }],
  ['another cart has become an order', () => cartOrdered(8), { amounts: [100, 100] }],
])('once %s, every place says so before anything is loaded', async (_, change, expected) => {
  expect(await after(change)).toMatchObject(expected);
});

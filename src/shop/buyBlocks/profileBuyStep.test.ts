import { buyType } from '../../foundation/constants/commerce';
import { profileBuyStep } from './profileBuyStep';

type Situation = Parameters<typeof profileBuyStep>[0];
type Item = Situation['item'];

const free: Item = { buy_type: buyType.NOT_BUY, can_buy: true };
const inCart: Item = { buy_type: buyType.IN_CART };
const inOrder: Item = { buy_type: buyType.SELECTED_AFFILIATE_ORDER, selected_affiliate_order_id: 5 };

test.each<[string, Item, Partial<Situation>, string, string]>([
  ['a free item', free, {}, 'add', 'add_to_cart'],
  ['further results', { ...free, best_price: { is_unlock: true } }, {}, 'add', 'unlock'],
  ['in the cart', inCart, {}, 'openCart', 'cart_and_shop.view_cart'],
  ['a full cart', free, { count: 15 }, 'openCart', 'cart_and_shop.view_cart'],
  ['a full cart, for a prepared order', free, { count: 15, isOrder: true }, 'add', 'add_to_cart'],
  ['in an unpaid order', free, { paymentId: 9 }, 'orderAnew', 'add_to_cart'],
  [
    'in an unpaid order and in the cart: nothing is cancelled',
    inCart,
    { paymentId: 9 },
    'openCart',
    'cart_and_shop.view_cart',
  ],
  ['in a prepared order', inOrder, {}, 'openOrder', 'cart_and_shop.view_cart'],
  ['for another age', { buy_type: buyType.BUY_ANNOTHER }, {}, 'forSomeoneElse', 'add_to_cart'],
  [
    'for another age, full cart',
    { buy_type: buyType.BUY_ANNOTHER },
    { count: 15 },
    'openCart',
    'cart_and_shop.view_cart',
  ],
  ['bought', { buy_type: buyType.HAS_BOUGHT }, {}, 'backToShop', 'cart_and_shop.back_to_shop'],
  [
    'part of another test',
    { ...free, included_services: [{ name: 'All' }] },
    {},
    'backToShop',
    'cart_and_shop.back_to_shop',
  ],
])('%s', (_, item, situation, does, title) => {
  expect(profileBuyStep({ item, count: 0, isOrder: false, ...situation })).toMatchObject({ does, title });
});
